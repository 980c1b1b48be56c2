using System.Globalization;

namespace Morvesk.Content.Story.Battles;

/// <summary>A cell of the board as the player sees it: a1 is the far left corner.</summary>
public readonly record struct Cell(int X, int Y)
{
    public static Cell? Parse(string word) =>
        word.Length >= 2 && word[0] is >= 'a' and <= 'z' && int.TryParse(word.AsSpan(1), NumberStyles.None, CultureInfo.InvariantCulture, out var row)
            ? new(word[0] - 'a', row - 1)
            : null;
}
