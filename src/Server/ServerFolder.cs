using Lib;

namespace Morvesk.Server;

/// <summary>
/// The data folder of a server. Rooms live in memory, so two servers with the same players would keep them apart: one at a time has
/// the folder, and leaves word there for the games of this machine.
/// </summary>
public sealed class ServerFolder : IDisposable
{
    readonly string wayIn;
    readonly IDisposable claim;

    /// <exception cref="FolderInUseException">Another server has it.</exception>
    internal ServerFolder(string folder)
    {
        claim = GameFolder.Claim(folder) ?? throw new FolderInUseException(folder);
        wayIn = WayInto(folder);
        File.Delete(wayIn);
    }

    /// <summary>How games on this machine reach the server that has the folder, or had it last. None while it is still starting.</summary>
    public static ServerLine? FindServer(string folder) => File.Exists(WayInto(folder)) ? ServerLine.Read(File.ReadAllText(WayInto(folder))) : null;

    internal void Tell(ServerLine line) => SafeFile.Replace(wayIn, line.ToString());

    public void Dispose() => claim.Dispose();

    static string WayInto(string folder) => Path.Combine(folder, "address");
}
