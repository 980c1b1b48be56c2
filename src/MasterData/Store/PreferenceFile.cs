using Lib;

namespace Morvesk;

/// <summary>
/// Keys and values, one pair per line in a single file. Keys hold no spaces, values no line breaks. Damaged entries are restored from a
/// copy beside the file.
/// </summary>
sealed class PreferenceFile
{
    /// <summary>Marks the first line, which holds a checksum of the others.</summary>
    const string ChecksumPrefix = "SEAL ";

    readonly string path, backupPath;
    readonly SortedDictionary<string, string> entries = new(StringComparer.Ordinal);
    bool isChanged;

    /// <param name="path">The file may be missing.</param>
    /// <param name="isReadable">Whether a value is usable.</param>
    public PreferenceFile(string path, Predicate<string> isReadable)
    {
        (this.path, backupPath) = (path, path + ".copy");
        IsDamaged = !Read(path, (name, text) => entries[name] = text) && (File.Exists(path) || File.Exists(backupPath));
        if (!IsDamaged)
            return;

        isChanged = true;
        Read(backupPath, (name, text) =>
        {
            if (this[name] is not { } own || !isReadable(own))
                entries[name] = text;
        });
    }

    /// <summary>Whether the file was lost or its checksum was wrong, as it also is after developers have edited the file by hand.</summary>
    public bool IsDamaged { get; }

    public string? this[string name]
    {
        get => entries.GetValueOrDefault(name);
        set
        {
            if (value == this[name])
                return;

            isChanged = true;
            if (value is null)
                entries.Remove(name);
            else
                entries[name] = value;
        }
    }

    public void Save()
    {
        if (!isChanged) // screens often set the same value again, and writing to disk is slow
            return;

        var text = string.Concat(entries.Select(entry => $"{entry.Key} {entry.Value}\n"));
        text = $"{ChecksumPrefix}{text.MD5()}\n{text}";
        SafeFile.Replace(path, text);
        SafeFile.Replace(backupPath, text);
        isChanged = false;
    }

    /// <returns>Whether the checksum is right.</returns>
    static bool Read(string path, Action<string, string> add)
    {
        var text = File.Exists(path) ? File.ReadAllText(path) : "";
        var lines = text.Split('\n');
        foreach (var line in lines)
            if (!line.StartsWith(ChecksumPrefix, StringComparison.Ordinal) && line.Split(' ', 2) is [var name, var value])
                add(name, value);
        return lines[0] == ChecksumPrefix + text[Math.Min(text.Length, lines[0].Length + 1)..].MD5();
    }
}
