namespace Morvesk.Gallery;

/// <summary>Rows, columns and grids, and a sheet that grows with its text.</summary>
static class LayoutPage
{
    public static void Build(Node page)
    {
        var column = page.Column(24);
        var row = column.Row();
        for (var i = 1; i <= 4; i++)
            AddCell(row, 50 + 20 * i, 70, $"{i}");
        var grid = column.Grid(120, 60, columns: 4);
        for (var i = 1; i <= 7; i++)
            AddCell(grid, 120, 60, $"{i}");

        var sheet = new Node("Sheet", column) { Size = new(560, 100) };
        new Image(sheet).Show("", "panel-sheet");
        _ = new Column(sheet) { Padding = new(20) };
        _ = new FitContent(sheet) { Width = false };
        var text = new Text(new("Words", sheet) { Size = new(500, 30) }) { Wraps = true, Size = 24, Tint = Colours.Ink };
        _ = new FitContent(text.Node) { Width = false };
        page.Run(async () =>
        {
            for (var count = 1; ; count = count % 24 + 1)
            {
                text.Value = string.Join(' ', Enumerable.Repeat("growing", count));
                await Seconds(0.3f);
            }
        });
    }

    static void AddCell(Node parent, float width, float height, string text) => parent.Box(width, height).Board().Label(text);
}
