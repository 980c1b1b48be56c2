namespace Morvesk.Content.Story.Script;

/// <summary>A line of a story file, with the lines that are indented under it.</summary>
sealed record Entry(string File, int Line, string Text)
{
    const char Comment = '#';

    public List<Entry> Children { get; } = [];

    /// <summary>The kind of line: "stage", "scene", "battle".</summary>
    public string Keyword => Text.Split(' ')[0];

    /// <summary>Whether somebody says something.</summary>
    public bool IsSpeech => Text.Contains(": ");

    public string Rest => Text[Keyword.Length..].Trim();

    /// <summary>This line and all that is indented under it.</summary>
    public IEnumerable<Entry> DescendantsAndSelf => Children.SelectMany(line => line.DescendantsAndSelf).Prepend(this);

    /// <summary>The lines that are not indented.</summary>
    public static List<Entry> Read(string file, string text)
    {
        var page = new Entry(file, 0, "");
        Stack<(int Indent, Entry Entry)> ancestors = new([(-1, page)]);
        foreach (var (number, line) in text.ReplaceLineEndings("\n").Split('\n').Index())
        {
            var trimmed = line.Trim();
            if (trimmed is "" || trimmed[0] == Comment)
                continue;

            var indent = line.Length - line.TrimStart().Length;
            while (ancestors.Peek().Indent >= indent)
                ancestors.Pop();
            var entry = new Entry(file, number + 1, trimmed);
            ancestors.Peek().Entry.Children.Add(entry);
            ancestors.Push((indent, entry));
        }
        return page.Children;
    }
}
