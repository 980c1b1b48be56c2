namespace Morvesk;

/// <summary>The folder for all data of a game, including the players of its built-in server.</summary>
public static class GameFolder
{
    const int LockedOnLinux = 11, LockedOnMac = 35, LockedOnWindows = unchecked((int)0x80070020);

    /// <summary>The default folder.</summary>
    public static string Default { get; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "morvesk");

    public static string GetServerFolder(string gameFolder) => Path.Combine(gameFolder, "server");

    /// <summary>Locks a folder for this program until it is released or the program ends, even by a crash.</summary>
    /// <returns>Null if another program has locked it.</returns>
    public static IDisposable? TryLock(string folder)
    {
        Directory.CreateDirectory(folder);
        try
        {
            return SafeFile.Open(Path.Combine(folder, "in-use"), FileMode.OpenOrCreate);
        }
        catch (IOException error) when (error.HResult is LockedOnLinux or LockedOnMac or LockedOnWindows)
        {
            return null;
        }
    }
}
