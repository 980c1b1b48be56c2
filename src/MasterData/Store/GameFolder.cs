namespace Morvesk;

/// <summary>The folder for all data of a game, including the players of its built-in server.</summary>
public static class GameFolder
{
    const int TakenOnLinux = 11, TakenOnMac = 35, TakenOnWindows = unchecked((int)0x80070020);

    /// <summary>The default folder.</summary>
    public static string Usual { get; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "morvesk");

    public static string ServerOf(string game) => Path.Combine(game, "server");

    /// <summary>Locks a folder for this program until it is released or the program ends, even by a crash.</summary>
    /// <returns>Null if another program has locked it.</returns>
    public static IDisposable? Claim(string folder)
    {
        Directory.CreateDirectory(folder);
        try
        {
            return SafeFile.Open(Path.Combine(folder, "in-use"), FileMode.OpenOrCreate);
        }
        catch (IOException taken) when (taken.HResult is TakenOnLinux or TakenOnMac or TakenOnWindows)
        {
            return null;
        }
    }
}
