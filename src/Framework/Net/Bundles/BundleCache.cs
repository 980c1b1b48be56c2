using System.Collections.Concurrent;
using Lib;
using Morvesk;

namespace AssetBundles;

/// <summary>The bundles on this device, a file for each version. Thread-safe.</summary>
sealed class BundleCache(string folder)
{
    /// <summary>Bytes on the disk. The game's own bundles take a twentieth of it; a bad server could fill the disk, and then no game would start.</summary>
    const long MaxBytes = 256_000_000;

    readonly ConcurrentDictionary<string, Lazy<string>> pendingFetches = [];
    readonly Lock writeLock = new(); // otherwise clearing would delete the temporary files too

    public bool Has(AssetBundleVersion bundle) => File.Exists(GetPath(bundle));

    /// <summary>Opens a bundle. A missing one is fetched first, and only once, however many callers want it at the same time.</summary>
    public Stream Open(AssetBundleVersion bundle, Func<byte[]> fetch)
    {
        var path = GetPath(bundle);
        if (!File.Exists(path))
        {
            var pendingFetch = pendingFetches.GetOrAdd(path, path => new(() =>
            {
                Save(bundle, fetch());
                return path;
            }));
            try
            {
                path = pendingFetch.Value;
            }
            finally
            {
                // After a failure the next caller tries again.
                pendingFetches.TryRemove(new(path, pendingFetch));
            }
        }
        return File.OpenRead(path);
    }

    /// <exception cref="WebRequestErrorException">The file is not a bundle.</exception>
    /// <exception cref="Failure">The bundle can't be stored, usually for lack of room.</exception>
    public void Save(AssetBundleVersion bundle, byte[] file)
    {
        try
        {
            _ = AssetBundleFile.ReadNames(new MemoryStream(file));
            lock (writeLock)
            {
                if (Directory.CreateDirectory(folder).EnumerateFiles().Sum(static known => known.Length) + file.Length > MaxBytes)
                    throw new IOException("The bundles would take too much room.");
                // Nobody may ever find half a file here.
                var tempPath = Path.Combine(folder, Path.GetRandomFileName());
                File.WriteAllBytes(tempPath, file);
                SafeFile.Move(tempPath, GetPath(bundle));
            }
        }
        catch (InvalidDataException error)
        {
            throw new WebRequestErrorException($"{bundle.name} is not a valid asset bundle.", cause: error);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            throw new Failure($"{bundle.name} cannot be kept: {error.Message}", error);
        }
    }

    public void Delete(AssetBundleVersion bundle) => Delete(GetPath(bundle));

    /// <summary>Deletes all other bundles.</summary>
    public void KeepOnly(IEnumerable<AssetBundleVersion> bundles)
    {
        if (!Directory.Exists(folder))
            return;
        lock (writeLock)
        {
            foreach (var file in Directory.GetFiles(folder).Except(bundles.Select(GetPath)))
                Delete(file);
        }
    }

    static void Delete(string file)
    {
        try
        {
            File.Delete(file);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // The file is being read, and goes next time; or it belongs to another user.
        }
    }

    /// <summary>Names and hashes come from a server, so they cannot serve as file names.</summary>
    string GetPath(AssetBundleVersion bundle) => Path.Combine(folder, $"{bundle.name} {bundle.hash}".MD5());
}
