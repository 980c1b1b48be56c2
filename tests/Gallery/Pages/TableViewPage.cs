namespace Morvesk.Gallery;

/// <summary>A log that grows and keeps its last 50 lines. It opens at its end.</summary>
static class TableViewPage
{
    public static void Build(Node page) => _ = new LogTable(page.Board());

    sealed class LogTable(Node node) : TableViewController<string>(node, list => new LogCell(list))
    {
        protected override float CellHeightAtIndex(int index) => 68;

        protected override void OnStart() => Run(async () =>
        {
            tableData.AddRange(Enumerable.Range(1, 30).Select(DescribeTurn));
            Open();
            for (var turn = 31; ; turn++)
            {
                await Seconds(1);
                tableData.Add(DescribeTurn(turn));
                if (tableData.Count > 50)
                    tableData.RemoveAt(0);
                UpdateContents();
            }
        });

        static string DescribeTurn(int turn) => $"Turn {turn}: the spears take {turn * 7 % 5 + 1} damage";
    }

    sealed class LogCell : TableViewCell<string>
    {
        readonly Text text;

        public LogCell(Node list) : base(list.Box(540, 68, "Line")) => text = Node.ListRow(540, 68).Label("", 22).At(Anchor.Left);

        public override void UpdateContent(string item) => text.Value = item;
    }
}
