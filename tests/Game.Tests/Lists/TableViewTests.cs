namespace Morvesk.Tests;

public sealed class TableViewTests : IDisposable
{
    readonly TestStage test = GameStage.Start();
    readonly Table table;

    public TableViewTests()
    {
        table = new(new("Table", test.Root) { Size = new(600, 400) });
        table.tableData.AddRange(Enumerable.Range(0, 100));
        table.UpdateContents();
    }

    public void Dispose() => test.Dispose();

    // Row 50 is taller than the view.
    [Fact]
    public void The_table_shows_the_right_rows_everywhere_with_only_a_few_cells()
    {
        for (var distance = 0f; distance < table.Height - 400; distance += 97)
        {
            test.ScrollTo(table.Node, distance);
            Assert.Equal(table.GetRowsAt(distance), GetVisibleRows());
        }
        Assert.InRange(table.Node.GetAllInChildren<Cell>().Count(), 1, 10);
    }

    [Fact]
    public void It_opens_at_its_end_and_follows_its_data()
    {
        table.Close();
        table.tableData.Add(100);
        table.Open();
        Assert.Equal(100, GetVisibleRows()[^1]);
        test.RunFrames();
        Assert.Equal(100, GetVisibleRows()[^1]);

        table.tableData.RemoveRange(0, 98);
        table.UpdateContents();
        Assert.Equal([98, 99, 100], table.Node.GetAllInChildren<Cell>().Where(cell => cell.IsActive).Select(cell => cell.ShownRow).Order());
        table.tableData.Clear();
        table.UpdateContents();
        Assert.Empty(GetVisibleRows());
    }

    int[] GetVisibleRows() =>
        [.. from cell in table.Node.GetAllInChildren<Cell>()
            where cell.IsActive && !cell.Node.Bounds.Intersect(table.Node.Bounds).IsEmpty
            orderby cell.ShownRow
            select cell.ShownRow];

    sealed class Table(Node node) : TableViewController<int>(node, list => new Cell(list))
    {
        public float Height => Node.Get<ScrollView>()!.Content.Size.Y;

        /// <summary>The rows that can be seen there, found the slow way.</summary>
        public IEnumerable<int> GetRowsAt(float distance)
        {
            var top = 0f;
            foreach (var row in tableData)
            {
                var bottom = top + CellHeightAtIndex(row);
                if (top < distance + 400 && bottom > distance)
                    yield return row;
                top = bottom + spacingHeight;
            }
        }

        protected override float CellHeightAtIndex(int index) => index == 50 ? 900 : 60 + index % 3 * 15;
    }

    sealed class Cell(Node list) : TableViewCell<int>(new("Cell", list) { Size = new(600, 60) })
    {
        public int ShownRow { get; private set; }

        public override void UpdateContent(int item) => ShownRow = item;
    }
}
