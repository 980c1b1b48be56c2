using System.Globalization;
using System.Text.RegularExpressions;

namespace Morvesk.Arena.Scenarios;

/// <summary>One line of a scenario, read word by word. Names with spaces go in quotation marks.</summary>
sealed partial class Line(int number, string text)
{
    readonly string[] words = [.. WordPattern().Matches(text).Select(word => word.Value.Trim('"'))];
    int next;

    public int Number { get; } = number;
    public string Text { get; } = text.Trim();
    public bool IsIndented { get; } = text[0] is ' ' or '\t';
    public bool IsAtEnd => next == words.Length;

    public static IEnumerable<Line> ParseAll(string text) => text.Split('\n')
        .Select((line, index) => (Text: line.Split('#')[0].TrimEnd(), Number: index + 1))
        .Where(line => line.Text.Length > 0)
        .Select(line => new Line(line.Number, line.Text));

    public string Take(string what) => IsAtEnd ? throw CreateError($"{what} is missing") : words[next++];

    public bool TryTake(string word)
    {
        if (IsAtEnd || words[next] != word)
            return false;
        next++;
        return true;
    }

    public void Expect(string word)
    {
        if (!TryTake(word))
            throw CreateError($"'{word}' is missing{(IsAtEnd ? "" : $" before '{words[next]}'")}");
    }

    public void ExpectEnd()
    {
        if (!IsAtEnd)
            throw CreateError($"'{words[next]}' means nothing here");
    }

    public int TakeNumber(string what) => ToNumber(Take(what), what);

    public string[] TakeRest()
    {
        var rest = words[next..];
        next = words.Length;
        return rest;
    }

    /// <summary>Takes words as long as <paramref name="parse"/> can parse them, but only while the result is enumerated.</summary>
    public IEnumerable<T> TakeWhile<T>(Func<string, T?> parse) where T : struct
    {
        while (!IsAtEnd && parse(words[next]) is { } value)
        {
            next++;
            yield return value;
        }
    }

    public (int, int) TakePair(char separator, string what)
    {
        var parts = Take(what).Split(separator);
        return parts.Length == 2 ? (ToNumber(parts[0], what), ToNumber(parts[1], what)) : throw CreateError($"{what} needs two numbers with a {separator} between them");
    }

    public FormatException CreateError(string what) => new($"line {Number}: {what}");

    public static int? ParseNumber(string word) =>
        int.TryParse(word, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number) ? number : null;

    int ToNumber(string word, string what) => ParseNumber(word) ?? throw CreateError($"{what} must be a number, not '{word}'");

    [GeneratedRegex("""
        "[^"]*"|[:;]|[^\s:;"]+
        """)]
    private static partial Regex WordPattern();
}
