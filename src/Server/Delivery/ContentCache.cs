using System.Collections.Concurrent;

namespace Morvesk.Server;

/// <summary>Keeps on disk what was costly to make, under the hash of what it was made from.</summary>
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
        foreach (var file in Directory.CreateDirectory(folder).EnumerateFiles().Where(file => !wanted.Contains(file.Name)))
            file.Delete();
    }

    /// <summary>However many ask at once, it is made once.</summary>
    /// <returns>The file that holds it.</returns>
    public async Task<string> Get(string hash, Func<byte[]> make)
    {
        var file = files.GetOrAdd(hash, hash => new(() => Task.Run(() => Fill(Path.Combine(folder, hash), make))));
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

    static string Fill(string file, Func<byte[]> make)
    {
        if (!File.Exists(file))
            SafeFile.Replace(file, make());
        return file;
    }
}
