using Lib;

namespace Morvesk.Server;

/// <summary>
/// The data folder of a server. Rooms only exist in memory, so players on two servers could never meet: only one server at a time can use the folder.
/// It stores its address there for games on this machine.
/// </summary>
public sealed class ServerFolder : IDisposable
{
    readonly string addressFile;
    readonly IDisposable folderLock;

    /// <exception cref="FolderInUseException">Another server is using it.</exception>
    internal ServerFolder(string folder)
    {
        folderLock = GameFolder.TryLock(folder) ?? throw new FolderInUseException(folder);
        addressFile = GetAddressFile(folder);
        File.Delete(addressFile);
    }

    /// <summary>The address of the server that uses the folder, or used it last; null while it is starting.</summary>
    public static ServerLine? FindSavedAddress(string folder) =>
        File.Exists(GetAddressFile(folder)) ? ServerLine.Parse(File.ReadAllText(GetAddressFile(folder))) : null;

    internal void SaveAddress(ServerLine line) => SafeFile.Replace(addressFile, line.ToString());

    public void Dispose() => folderLock.Dispose();

    static string GetAddressFile(string folder) => Path.Combine(folder, "address");
}
