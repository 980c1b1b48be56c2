using System.Collections.Concurrent;
using System.Security.Cryptography;

namespace Morvesk.Server;

/// <summary>
/// Stores generated files on disk. Each is named after two hashes: that of its source, to find it, and that of its content, to detect damage.
/// </summary>
sealed class ContentCache
{
    readonly string folder;
    readonly ConcurrentDictionary<string, Lazy<Task<string>>> files = [];

    /// <param name="folder">Anything in it that is no longer wanted is deleted.</param>
    /// <param name="hashes">The hashes of all files that may be requested.</param>
    public ContentCache(string folder, IEnumerable<string> hashes)
    {
        this.folder = folder;
        var wanted = hashes.ToHashSet();
        foreach (var file in Directory.CreateDirectory(folder).EnumerateFiles())
            if (!wanted.Contains(Path.GetFileNameWithoutExtension(file.Name)))
                file.Delete();
    }

    /// <summary>Generates the file only once, however many callers ask for it.</summary>
    /// <returns>The path of the file.</returns>
    public async Task<string> GetOrCreateFile(string hash, Func<byte[]> make)
    {
        var file = files.GetOrAdd(hash, hash => new(() => Task.Run(() => Find(hash) ?? Make(hash, make))));
        try
        {
            return await file.Value;
        }
        catch
        {
            files.TryRemove(new(hash, file)); // so that the next request tries again
            throw;
        }
    }

    string? Find(string hash)
    {
        foreach (var file in Directory.GetFiles(folder, $"{hash}.*"))
        {
            using (var data = File.OpenRead(file))
                if (file == GetPath(hash, SHA256.HashData(data)))
                    return file;
            File.Delete(file);
        }
        return null;
    }

    string Make(string hash, Func<byte[]> make)
    {
        var data = make();
        var file = GetPath(hash, SHA256.HashData(data));
        SafeFile.Replace(file, data);
        return file;
    }

    string GetPath(string hash, byte[] digest) => Path.Combine(folder, $"{hash}.{Convert.ToHexStringLower(digest)}");
}
