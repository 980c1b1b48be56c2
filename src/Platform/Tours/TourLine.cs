using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;

namespace Morvesk.Platform;

/// <summary>One line of a tour, read word by word. Texts on the screen are in quotes.</summary>
public sealed partial class TourLine
{
    const float UsualLimit = 10;

    readonly string place;
    readonly string text;
    readonly Queue<string> words;

    /// <param name="place">File and number, for messages.</param>
    internal TourLine(string place, string text)
    {
        (this.place, this.text) = (place, text.Trim());
        words = new(Words().Matches(text).Select(word => word.Value).TakeWhile(word => !word.StartsWith('#')));
        Limit = ReadLimit();
    }

    internal bool IsEmpty => words.Count == 0;

    /// <summary>Real seconds that the step may wait for what it needs.</summary>
    public float Limit { get; }

    public override string ToString() => $"{place}: {text}";

    public string Word(string meaning) => words.TryDequeue(out var word) ? word : throw Error($"{meaning} is missing");

    /// <summary>Skips an optional word. Returns whether it was there.</summary>
    public bool Takes(string word)
    {
        var isThere = words.TryPeek(out var next) && next == word;
        if (isThere)
            words.Dequeue();
        return isThere;
    }

    /// <summary>An element or a text.</summary>
    public TourTarget Target() => new(Word("the name of an element or a \"text\""));

    public TourTarget Element() => Target() is { IsText: false } element ? element : throw Error("only elements can be touched, by their names");

    public string Quoted() => Target() is { IsText: true } quoted ? quoted.Name : throw Error("the text must be in quotes");

    public float Number(string meaning) => Number(Word(meaning), meaning);

    /// <summary>Such as 640x1136.</summary>
    public IEnumerable<Vector2> Sizes()
    {
        do
        {
            var sides = Word("a size").Split('x');
            if (sides.Length != 2)
                throw Error("a size is written 640x1136");
            yield return new(Number(sides[0], "the width"), Number(sides[1], "the height"));
        }
        while (words.Count > 0);
    }

    public string Rest()
    {
        var rest = string.Join(' ', words);
        words.Clear();
        return rest;
    }

    internal void End()
    {
        if (words.Count > 0)
            throw Error($"\"{Rest()}\" is left over");
    }

    public FormatException Error(string message) => new($"{this}\n  {message}");

    float ReadLimit()
    {
        if (words.Count < 2 || words.ElementAt(words.Count - 2) != "within")
            return UsualLimit;
        var all = words.ToArray();
        words.Clear();
        foreach (var word in all[..^2])
            words.Enqueue(word);
        return Number(all[^1], "the limit in seconds");
    }

    float Number(string word, string meaning) =>
        float.TryParse(word, CultureInfo.InvariantCulture, out var number) ? number : throw Error($"{meaning} is not a number: {word}");

    [GeneratedRegex("""
        "[^"]*"|\S+
        """)]
    private static partial Regex Words();
}
