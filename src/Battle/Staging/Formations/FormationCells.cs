using System.Numerics;

namespace Morvesk;

/// <summary>The cells of a formation's members, seen at an angle: distant ones are smaller and higher.</summary>
sealed class FormationCells
{
    public const int MaxMembers = 4;

    const float ColumnWidth = 218, RowHeight = 176, FrontY = -404, ShrinkPerRow = 0.1f;

    /// <summary>How far each row is shifted sideways, so that nobody hides the one behind.</summary>
    const float Slant = 54;

    readonly Vector2[] cells;
    readonly Vector2 middle;
    readonly float columns, rows, scale;

    /// <param name="cutscene">The name of the formation's cut-scene.</param>
    public FormationCells(DATAPOOL data, string cutscene)
    {
        var formation = Array.Find(data.sd_Formation, row => row.cutscene == cutscene);
        Count = Math.Min(formation?.fpos_c.Length ?? 0, MaxMembers);
        var shape = Array.Find(data.sd_FormationPos, row => row.fposID == formation?.fposID);
        cells = [.. (shape?.pos ?? []).Take(Count).Select(static cell => new Vector2(cell.x, cell.y))];
        if (cells.Length == 0)
            return;
        var (min, max) = (cells.Aggregate(Vector2.Min), cells.Aggregate(Vector2.Max));
        middle = new((min.X + max.X) / 2, max.Y);
        (columns, rows) = (max.X - min.X, max.Y - min.Y);
        scale = columns switch { < 1 => 1.15f, < 2 => 1.1f, _ => 1 };
    }

    /// <summary>The number of members.</summary>
    public int Count { get; }

    /// <summary>The free cells around the members, which make the shape visible.</summary>
    public IEnumerable<(Vector2 Position, float Scale)> FreeCells =>
        from x in Enumerable.Range(-1, (int)columns + 3)
        from y in Enumerable.Range(-1, (int)rows + 2)
        let cell = new Vector2(middle.X - columns / 2 + x, middle.Y - rows + y)
        where !cells.Contains(cell)
        select (GetCellPosition(cell), GetCellScale(cell));

    /// <summary>1 in the nearest row of a wide formation, more in narrow ones.</summary>
    public float GetMemberScale(int member) => member < cells.Length ? GetCellScale(cells[member]) : 1;

    /// <summary>Centre of a member's cell, from the middle of the canvas.</summary>
    public Vector2 GetMemberPosition(int member) => member < cells.Length ? GetCellPosition(cells[member]) : new(0, FrontY);

    float GetCellScale(Vector2 cell) => scale * (1 - ShrinkPerRow * GetDepth(cell));

    Vector2 GetCellPosition(Vector2 cell) =>
        new((cell.X - middle.X) * ColumnWidth * GetCellScale(cell) + (GetDepth(cell) - rows / 2) * Slant * scale, FrontY + GetDepth(cell) * RowHeight * scale);

    float GetDepth(Vector2 cell) => middle.Y - cell.Y;
}
