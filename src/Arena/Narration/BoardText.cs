using System.Text;
using QaGameLib.BattleCore;

namespace Morvesk.Arena.Narration;

/// <summary>The board as text: names, attack and health; the second side's units are in brackets.</summary>
static class BoardText
{
    const int CellWidth = 21;
    const int MaxNameLength = 13;

    public static string Draw(ManageData data)
    {
        var text = new StringBuilder();
        var size = data.board.boardSize;
        for (var y = 0; y < size.y; y++)
        {
            text.Append($"  {y + 1} ");
            for (var x = 0; x < size.x; x++)
                text.Append('|').Append(FormatCell(data, x, y).PadRight(CellWidth));
            text.AppendLine("|");
        }
        text.Append("    ");
        for (var x = 0; x < size.x; x++)
            text.Append(' ').Append(((char)('a' + x)).ToString().PadRight(CellWidth));
        return text.ToString();
    }

    public static string Name(Position cell) => $"{(char)('a' + cell.x)}{cell.y + 1}";

    static string FormatCell(ManageData data, int x, int y)
    {
        if (data.FindCard(x, y) is not { } unit)
            return data.board.Index(x, y)!.sdata is { ID: not 0 } ground ? $" ~{Shorten(ground.name)}" : "";
        var numbers = $"{unit.ATK()}/{unit.HP()}";
        var name = Shorten(unit.sdata.name);
        return unit.owner == Actor.PLAYER ? $" {name} {numbers}" : $"[{name} {numbers}]";
    }

    static string Shorten(string name) => name.Length <= MaxNameLength ? name : $"{name[..(MaxNameLength - 1)].TrimEnd()}.";
}
