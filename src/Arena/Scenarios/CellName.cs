using System.Globalization;
using QaGameLib.BattleCore;

namespace Morvesk.Arena.Scenarios;

/// <summary>Cells as players name them: a letter for the column, a number for the row, a1 in the far left corner.</summary>
static class CellName
{
    public static string Of(Position cell) => $"{(char)('a' + cell.x)}{cell.y + 1}";

    public static Position? Parse(string word) =>
        word.Length >= 2 && word[0] is >= 'a' and <= 'z' && int.TryParse(word.AsSpan(1), NumberStyles.None, CultureInfo.InvariantCulture, out var row)
            ? new(word[0] - 'a', row - 1)
            : null;
}
