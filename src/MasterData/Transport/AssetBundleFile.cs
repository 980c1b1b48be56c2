using System.IO.Compression;

namespace Morvesk;

/// <summary>A bundle as a file: a zip archive that holds every asset under its name.</summary>
public static class AssetBundleFile
{
    public static byte[] Pack(IEnumerable<KeyValuePair<string, byte[]>> assets)
    {
        var file = new MemoryStream();
        using (var archive = new ZipArchive(file, ZipArchiveMode.Create))
        {
            foreach (var (name, data) in assets)
            {
                using var entry = archive.CreateEntry(name, CompressionLevel.Fastest).Open();
                entry.Write(data);
            }
        }
        return file.ToArray();
    }

    /// <exception cref="InvalidDataException">The file is no bundle.</exception>
    public static string[] Names(Stream file)
    {
        using var archive = new ZipArchive(file);
        return [.. archive.Entries.Select(entry => entry.FullName)];
    }

    /// <summary>One asset, or none if the bundle has none of that name.</summary>
    /// <exception cref="InvalidDataException">The file is no bundle.</exception>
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
