using System.Globalization;
using System.Text.RegularExpressions;

namespace Morvesk.Arena.Scenarios;

/// <summary>One line of a scenario, read word by word. Names with spaces go in quotation marks.</summary>
sealed partial class Line(int number, string text)
{
    readonly string[] words = [.. Words().Matches(text).Select(word => word.Value.Trim('"'))];
    int next;

    public int Number { get; } = number;
    public string Text { get; } = text.Trim();
    public bool IsIndented { get; } = text[0] is ' ' or '\t';
    public bool IsAtEnd => next == words.Length;

    public static IEnumerable<Line> AllOf(string text) => text.Split('\n')
        .Select((line, index) => (Text: line.Split('#')[0].TrimEnd(), Number: index + 1))
        .Where(line => line.Text.Length > 0)
        .Select(line => new Line(line.Number, line.Text));

    public string Take(string what) => IsAtEnd ? throw Fault($"{what} is missing") : words[next++];

    /// <summary>Takes the next word if it matches.</summary>
    public bool Takes(string word)
    {
        if (IsAtEnd || words[next] != word)
            return false;
        next++;
        return true;
    }

    public void Expect(string word)
    {
        if (!Takes(word))
            throw Fault($"'{word}' is missing{(IsAtEnd ? "" : $" before '{words[next]}'")}");
    }

    public void ExpectEnd()
    {
        if (!IsAtEnd)
            throw Fault($"'{words[next]}' means nothing here");
    }

    public int TakeNumber(string what) => ToNumber(Take(what), what);

    public string[] TakeRest()
    {
        var rest = words[next..];
        next = words.Length;
        return rest;
    }

    /// <summary>Takes words as long as <paramref name="read"/> can parse them.</summary>
    public IEnumerable<T> TakeWhile<T>(Func<string, T?> read) where T : struct
    {
        while (!IsAtEnd && read(words[next]) is { } value)
        {
            next++;
            yield return value;
        }
    }

    public (int, int) TakePair(char separator, string what)
    {
        var parts = Take(what).Split(separator);
        return parts.Length == 2 ? (ToNumber(parts[0], what), ToNumber(parts[1], what)) : throw Fault($"{what} needs two numbers with a {separator} between them");
    }

    public FormatException Fault(string what) => new($"line {Number}: {what}");

    public static int? NumberIn(string word) =>
        int.TryParse(word, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : null;

    int ToNumber(string word, string what) => NumberIn(word) ?? throw Fault($"{what} must be a number, not '{word}'");

    [GeneratedRegex("""
        "[^"]*"|[:;]|[^\s:;"]+
        """)]
    private static partial Regex Words();
}
