namespace Morvesk;

/// <summary>Where a game keeps what it has, and the server inside it all players.</summary>
public static class GameFolder
{
    const int TakenOnLinux = 11, TakenOnMac = 35, TakenOnWindows = unchecked((int)0x80070020);

    /// <summary>The folder of a game that is told no other.</summary>
    public static string Usual { get; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "morvesk");

    public static string ServerOf(string game) => Path.Combine(game, "server");

    /// <summary>Keeps a folder for this program alone, until it gives it back or ends, however that happens.</summary>
    /// <returns>None if another program has it.</returns>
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
