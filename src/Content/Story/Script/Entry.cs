namespace Morvesk.Content.Story.Script;

/// <summary>A line of a story file, with the lines that are indented under it.</summary>
sealed record Entry(string File, int Line, string Text)
{
    const char Comment = '#';

    public List<Entry> Under { get; } = [];

    /// <summary>The kind of line: "stage", "scene", "battle".</summary>
    public string Word => Text.Split(' ')[0];

    /// <summary>Whether somebody says something.</summary>
    public bool IsSpeech => Text.Contains(": ");

    public string Rest => Text[Word.Length..].Trim();

    /// <summary>This line and all that is indented under it.</summary>
    public IEnumerable<Entry> AndBelow => Under.SelectMany(line => line.AndBelow).Prepend(this);

    /// <summary>The lines that are not indented.</summary>
    public static List<Entry> Read(string file, string text)
    {
        var page = new Entry(file, 0, "");
        Stack<(int Indent, Entry Entry)> above = new([(-1, page)]);
        foreach (var (number, line) in text.ReplaceLineEndings("\n").Split('\n').Index())
        {
            var words = line.Trim();
            if (words is "" || words[0] == Comment)
                continue;

            var indent = line.Length - line.TrimStart().Length;
            while (above.Peek().Indent >= indent)
                above.Pop();
            var entry = new Entry(file, number + 1, words);
            above.Peek().Entry.Under.Add(entry);
            above.Push((indent, entry));
        }
        return page.Under;
    }
}
