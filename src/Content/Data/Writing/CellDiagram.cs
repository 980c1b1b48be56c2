namespace Morvesk.Content.Data.Writing;

/// <summary>
/// Reads cells around a unit that faces up the page: <c>o</c> is the unit, <c>x</c> a cell that counts, <c>@</c> both,
/// anything else is empty.
/// </summary>
public static class CellDiagram
{
    /// <summary>Offsets from the unit; forward is y = -1. Its own cell comes first if it counts, the others in reading order.</summary>
    public static (int X, int Y)[] Parse(params string[] rows)
    {
        var unitY = Array.FindIndex(rows, row => row.IndexOfAny(['o', '@']) >= 0);
        var unitX = rows[unitY].IndexOfAny(['o', '@']);
        List<(int, int)> cells = rows[unitY][unitX] == '@' ? [(0, 0)] : [];
        for (var y = 0; y < rows.Length; y++)
            for (var x = 0; x < rows[y].Length; x++)
                if (rows[y][x] == 'x')
                    cells.Add((x - unitX, y - unitY));
        return [.. cells];
    }
}
