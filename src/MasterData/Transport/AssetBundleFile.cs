using System.IO.Compression;

namespace Morvesk;

/// <summary>A bundle as a file: a zip archive that holds every asset under its name.</summary>
public static class AssetBundleFile
{
    static readonly DateTimeOffset FixedTime = new(1980, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <summary>The same assets always give an identical file, so its hash shows whether anything has changed.</summary>
    public static byte[] Pack(IEnumerable<KeyValuePair<string, byte[]>> assets)
    {
        var file = new MemoryStream();
        using (var archive = new ZipArchive(file, ZipArchiveMode.Create))
        {
            foreach (var (name, data) in assets)
            {
                var entry = archive.CreateEntry(name, CompressionLevel.Fastest);
                entry.LastWriteTime = FixedTime;
                using var content = entry.Open();
                content.Write(data);
            }
        }
        return file.ToArray();
    }

    /// <summary>The names of all assets. Closes the stream.</summary>
    /// <exception cref="InvalidDataException">The file is not a bundle.</exception>
    public static string[] ReadNames(Stream file)
    {
        using var archive = new ZipArchive(file);
        return [.. archive.Entries.Select(entry => entry.FullName)];
    }

    /// <summary>One asset, or null if it isn't in the bundle. Closes the stream.</summary>
    /// <exception cref="InvalidDataException">The file is not a bundle.</exception>
    public static byte[]? Read(Stream file, string name)
    {
        using var archive = new ZipArchive(file);
        if (archive.GetEntry(name) is not { } entry)
            return null;

        var data = new byte[entry.Length];
        using var content = entry.Open();
        content.ReadExactly(data);
        return data;
    }
}
