using System.Collections.Concurrent;
using System.Security.Cryptography;

namespace Morvesk.Server;

/// <summary>
/// Keeps on disk what was costly to make. A file is named after two hashes: of what it was made from, by which it is found, and of
/// what is in it, by which a damaged one is known.
/// </summary>
sealed class ContentCache
{
    readonly string folder;
    readonly ConcurrentDictionary<string, Lazy<Task<string>>> files = [];

    /// <param name="folder">All in it that is not wanted any more is deleted.</param>
    /// <param name="hashes">Of all that may be asked for.</param>
    public ContentCache(string folder, IEnumerable<string> hashes)
    {
        this.folder = folder;
        var wanted = hashes.ToHashSet();
        foreach (var file in Directory.CreateDirectory(folder).EnumerateFiles())
            if (!wanted.Contains(Path.GetFileNameWithoutExtension(file.Name)))
                file.Delete();
    }

    /// <summary>However many ask at once, it is made once.</summary>
    /// <returns>The file that holds it.</returns>
    public async Task<string> Get(string hash, Func<byte[]> make)
    {
        var file = files.GetOrAdd(hash, hash => new(() => Task.Run(() => Find(hash) ?? Make(hash, make))));
        try
        {
            return await file.Value;
        }
        catch
        {
            files.TryRemove(new(hash, file)); // the next one to ask tries again
            throw;
        }
    }

    string? Find(string hash)
    {
        foreach (var file in Directory.GetFiles(folder, $"{hash}.*"))
        {
            using (var data = File.OpenRead(file))
                if (file == PathOf(hash, SHA256.HashData(data)))
                    return file;
            File.Delete(file);
        }
        return null;
    }

    string Make(string hash, Func<byte[]> make)
    {
        var data = make();
        var file = PathOf(hash, SHA256.HashData(data));
        SafeFile.Replace(file, data);
        return file;
    }

    string PathOf(string hash, byte[] digest) => Path.Combine(folder, $"{hash}.{Convert.ToHexStringLower(digest)}");
}
