using System.Numerics;

namespace Morvesk.Platform;

/// <summary>Arranges children in cells of one size, row by row from the upper left corner.</summary>
public sealed class Grid(Node node) : LayoutGroup(node)
{
    public Vector2 CellSize { get; set; } = new(100);

    public Vector2 Spacing { get; set; }

    /// <summary>Cells in a row; 0 for as many as fit.</summary>
    public int Columns { get; set; }

    protected override Vector2 Measure(float? width)
    {
        var count = Count();
        var columns = GetColumnCount(width, count);
        var rows = (count + columns - 1) / columns;
        return Vector2.Max(Vector2.Zero, new Vector2(columns, rows) * (CellSize + Spacing) - Spacing);
    }

    protected override void PlaceChildren(Rect area)
    {
        var size = Measure(area.Width);
        var columns = GetColumnCount(area.Width, Count());
        var corner = area.Min + (area.Size - size) * Align + new Vector2(0, size.Y);
        var index = 0;
        foreach (var child in Node.ChildList)
        {
            if (!child.Active)
                continue;
            var (row, column) = Math.DivRem(index++, columns);
            var step = new Vector2(column, -row) * (CellSize + Spacing);
            PlaceChild(child, corner + step - new Vector2(0, CellSize.Y), CellSize);
        }
    }

    int GetColumnCount(float? width, int count)
    {
        var maxColumns = Columns > 0 ? Columns : width is { } given ? (int)((given + Spacing.X) / (CellSize.X + Spacing.X)) : count;
        return Math.Clamp(maxColumns, 1, Math.Max(1, count));
    }

    int Count()
    {
        var count = 0;
        foreach (var child in Node.ChildList)
            count += child.Active ? 1 : 0;
        return count;
    }
}
