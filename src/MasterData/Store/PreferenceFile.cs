namespace Morvesk;

/// <summary>Texts under names, a line for each in one file. Names hold no spaces, texts no line breaks.</summary>
sealed class PreferenceFile
{
    readonly string path;
    readonly SortedDictionary<string, string> entries = new(StringComparer.Ordinal);
    bool isChanged;

    public PreferenceFile(string path)
    {
        this.path = path;
        if (!File.Exists(path))
            return;

        foreach (var line in File.ReadLines(path))
            if (line.Split(' ', 2) is [var name, var text])
                entries[name] = text;
    }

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

        SafeFile.Replace(path, string.Concat(entries.Select(entry => $"{entry.Key} {entry.Value}\n")));
        isChanged = false;
    }
}
