using Lib;

namespace Morvesk.Server;

/// <summary>
/// The data folder of a server. Rooms only exist in memory, so players on two servers could never meet: only one server at a time can use the folder.
/// It stores its address there for games on this machine.
/// </summary>
public sealed class ServerFolder : IDisposable
{
    readonly string wayIn;
    readonly IDisposable claim;

    /// <exception cref="FolderInUseException">Another server is using it.</exception>
    internal ServerFolder(string folder)
    {
        claim = GameFolder.Claim(folder) ?? throw new FolderInUseException(folder);
        wayIn = WayInto(folder);
        File.Delete(wayIn);
    }

    /// <summary>The address of the server that uses the folder, or used it last; null while it is starting.</summary>
    public static ServerLine? FindServer(string folder) => File.Exists(WayInto(folder)) ? ServerLine.Read(File.ReadAllText(WayInto(folder))) : null;

    internal void Tell(ServerLine line) => SafeFile.Replace(wayIn, line.ToString());

    public void Dispose() => claim.Dispose();

    static string WayInto(string folder) => Path.Combine(folder, "address");
}
