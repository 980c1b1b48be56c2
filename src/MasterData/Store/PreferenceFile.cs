using Lib;

namespace Morvesk;

/// <summary>
/// Texts under names, a line for each in one file. Names hold no spaces, texts no line breaks. What is damaged there is taken from a
/// copy beside the file.
/// </summary>
sealed class PreferenceFile
{
    /// <summary>Begins the first line, which tells whether the others are as they were written.</summary>
    const string Seal = "SEAL ";

    readonly string path, copy;
    readonly SortedDictionary<string, string> entries = new(StringComparer.Ordinal);
    bool isChanged;

    /// <param name="path">The file may be missing.</param>
    /// <param name="isReadable">Whether a text makes sense to those who use it.</param>
    public PreferenceFile(string path, Predicate<string> isReadable)
    {
        (this.path, copy) = (path, path + ".copy");
        IsDamaged = !Read(path, (name, text) => entries[name] = text) && (File.Exists(path) || File.Exists(copy));
        if (!IsDamaged)
            return;

        isChanged = true;
        Read(copy, (name, text) =>
        {
            if (this[name] is not { } own || !isReadable(own))
                entries[name] = text;
        });
    }

    /// <summary>Whether the file was not as it had been written. Developers change it by hand, too.</summary>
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
        if (!isChanged) // screens set the same again and again, and a write waits for the disk
            return;

        var text = string.Concat(entries.Select(entry => $"{entry.Key} {entry.Value}\n"));
        text = $"{Seal}{text.MD5()}\n{text}";
        SafeFile.Replace(path, text);
        SafeFile.Replace(copy, text);
        isChanged = false;
    }

    /// <returns>Whether the seal fits.</returns>
    static bool Read(string path, Action<string, string> add)
    {
        var text = File.Exists(path) ? File.ReadAllText(path) : "";
        var lines = text.Split('\n');
        foreach (var line in lines)
            if (!line.StartsWith(Seal, StringComparison.Ordinal) && line.Split(' ', 2) is [var name, var value])
                add(name, value);
        return lines[0] == Seal + text[Math.Min(text.Length, lines[0].Length + 1)..].MD5();
    }
}
