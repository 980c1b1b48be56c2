using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;

namespace Morvesk.Platform;

/// <summary>One line of a tour, read word by word. Texts on the screen are in quotes.</summary>
public sealed partial class TourLine
{
    const float DefaultTimeout = 30; // a machine without a graphics card may be slow

    readonly string location;
    readonly string text;
    readonly Queue<string> words;

    /// <param name="location">File and number, for messages.</param>
    internal TourLine(string location, string text)
    {
        (this.location, this.text) = (location, text.Trim());
        words = new(Words().Matches(text).Select(word => word.Value).TakeWhile(word => !word.StartsWith('#')));
        Timeout = ReadTimeout();
    }

    internal bool IsEmpty => words.Count == 0;

    /// <summary>Seconds that the step may wait for what it needs, on a machine that draws at least 30 frames in each.</summary>
    public float Timeout { get; }

    public override string ToString() => $"{location}: {text}";

    public string ReadWord(string description) => words.TryDequeue(out var word) ? word : throw CreateError($"{description} is missing");

    /// <summary>Skips an optional word. Returns whether it was there.</summary>
    public bool TrySkip(string word)
    {
        var isNext = words.TryPeek(out var next) && next == word;
        if (isNext)
            words.Dequeue();
        return isNext;
    }

    /// <summary>An element or a text.</summary>
    public TourTarget ReadElementOrText() => new(ReadWord("the name of an element or a \"text\""));

    public TourTarget ReadElement() => ReadElementOrText() is { IsText: false } element ? element : throw CreateError("only elements can be touched, by their names");

    public string ReadQuoted() => ReadElementOrText() is { IsText: true } quoted ? quoted.Name : throw CreateError("the text must be in quotes");

    public float ReadNumber(string meaning) => ParseNumber(ReadWord(meaning), meaning);

    /// <summary>Such as 640x1136.</summary>
    public IEnumerable<Vector2> ReadSizes()
    {
        do
        {
            var sides = ReadWord("a size").Split('x');
            if (sides.Length != 2)
                throw CreateError("a size is written 640x1136");
            yield return new(ParseNumber(sides[0], "the width"), ParseNumber(sides[1], "the height"));
        }
        while (words.Count > 0);
    }

    public string ReadRest()
    {
        var rest = string.Join(' ', words);
        words.Clear();
        return rest;
    }

    internal void ExpectEnd()
    {
        if (words.Count > 0)
            throw CreateError($"\"{ReadRest()}\" is left over");
    }

    public FormatException CreateError(string message) => new($"{this}\n  {message}");

    float ReadTimeout()
    {
        if (words.Count < 2 || words.ElementAt(words.Count - 2) != "within")
            return DefaultTimeout;
        var all = words.ToArray();
        words.Clear();
        foreach (var word in all[..^2])
            words.Enqueue(word);
        return ParseNumber(all[^1], "the limit in seconds");
    }

    float ParseNumber(string word, string meaning) =>
        float.TryParse(word, CultureInfo.InvariantCulture, out var number) ? number : throw CreateError($"{meaning} is not a number: {word}");

    [GeneratedRegex("""
        "[^"]*"|\S+
        """)]
    private static partial Regex Words();
}
