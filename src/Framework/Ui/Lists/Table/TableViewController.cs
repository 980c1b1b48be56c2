using R3;

namespace Morvesk;

/// <summary>
/// A table of rows whose heights are known beforehand. It has only as many cells as can be seen. Change <see cref="tableData"/>,
/// then call <see cref="UpdateContents"/>.
/// </summary>
public abstract class TableViewController<T> : GameComponent
{
    readonly Func<Node, TableViewCell<T>> cellTemplate;
    readonly ScrollView scrollRect;

    /// <summary>Each row of the data always gets the same cell: its index modulo the number of cells.</summary>
    readonly List<TableViewCell<T>> cells = [];

    /// <summary>How far below the beginning each row starts.</summary>
    readonly List<float> tops = [];

    protected TableViewController(Node node, Func<Node, TableViewCell<T>> cellTemplate) : base(node)
    {
        this.cellTemplate = cellTemplate;
        scrollRect = new(node);
        _ = new ScrollShadows(scrollRect);
        scrollRect.Scrolled.Subscribe(_ => FillVisibleRectWithCells()).DisposeWith(this);
    }

    public List<T> tableData { get; } = [];

    /// <summary>Free space around the rows.</summary>
    public Border padding { get; init; }

    public float spacingHeight { get; init; } = 4;

    /// <summary>How far beyond the view rows are kept ready.</summary>
    public Border visibleRectPadding { get; init; }

    /// <summary>Shows the table, scrolled to its end.</summary>
    public void Open()
    {
        Node.Show();
        UpdateContents();
        scrollRect.FractionFromBottom = 0;
        FillVisibleRectWithCells();
    }

    public void Close() => Node.Hide();

    /// <summary>Applies changes to <see cref="tableData"/>. The table stays where the player left it.</summary>
    public void UpdateContents()
    {
        UpdateContentSize();
        foreach (var cell in cells)
            cell.DataIndex = TableViewCell<T>.None;
        FillVisibleRectWithCells();
        foreach (var cell in cells)
            cell.Node.Active = cell.DataIndex != TableViewCell<T>.None;
    }

    protected abstract float CellHeightAtIndex(int index);

    void UpdateContentSize()
    {
        tops.Clear();
        var top = padding.Top;
        for (var i = 0; i < tableData.Count; i++)
        {
            tops.Add(top);
            top += CellHeightAtIndex(i) + spacingHeight;
        }
        var height = top - (tableData.Count > 0 ? spacingHeight : 0) + padding.Bottom;
        scrollRect.Content.Size = scrollRect.Content.Size with { Y = height };
        scrollRect.ClampPosition();
    }

    void FillVisibleRectWithCells()
    {
        scrollRect.Vertical = scrollRect.Content.Size.Y > Node.Size.Y;
        if (tops.Count == 0)
            return;
        var distance = scrollRect.Content.Position.Y;
        var first = GetRowAt(distance - visibleRectPadding.Top);
        var last = GetRowAt(distance + Node.Size.Y + visibleRectPadding.Bottom);
        while (cells.Count <= last - first)
            AddCell();
        for (var row = first; row <= last; row++)
        {
            if (cells[row % cells.Count] is var cell && cell.DataIndex != row)
                UpdateCellForIndex(cell, row);
        }
    }

    int GetRowAt(float distance)
    {
        var found = tops.BinarySearch(distance);
        return Math.Max(0, found >= 0 ? found : ~found - 1);
    }

    void AddCell()
    {
        cells.Add(cellTemplate(scrollRect.Content));
        // Now every row belongs to another cell.
        foreach (var cell in cells)
            cell.DataIndex = TableViewCell<T>.None;
    }

    void UpdateCellForIndex(TableViewCell<T> cell, int index)
    {
        cell.DataIndex = index;
        cell.Node.Show();
        cell.Node.SetTopOffset(tops[index]);
        cell.Node.Size = cell.Node.Size with { Y = CellHeightAtIndex(index) };
        cell.UpdateContent(tableData[index]);
    }
}
