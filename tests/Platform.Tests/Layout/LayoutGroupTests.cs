using System.Numerics;

namespace Morvesk.Platform.Tests;

public sealed class LayoutGroupTests : IDisposable
{
    readonly TestStage test = new();
    readonly Node panel;

    public LayoutGroupTests() => panel = new("panel", test.Root) { Size = new(200, 100) };

    public void Dispose() => test.Dispose();

    // The panel reaches from -100 to 100 and from -50 to 50; the children are 40 × 20 and 60 × 10.
    public static TheoryData<string, Func<Node, LayoutGroup>, Rect, Rect> Groups => new()
    {
        { "column", node => new Column(node) { Spacing = 5, Padding = new(10, 8, 10, 0) }, new(-20, 22, 40, 20), new(-30, 7, 60, 10) },
        { "column in a corner", node => new Column(node) { Align = Vector2.Zero }, new(-100, -40, 40, 20), new(-100, -50, 60, 10) },
        { "wide column", node => new Column(node) { StretchesChildren = true }, new(-100, 30, 200, 20), new(-100, 20, 200, 10) },
        { "row", node => new Row(node) { Spacing = 20, Align = new(0.5f) }, new(-60, -10, 40, 20), new(0, -5, 60, 10) },
        { "high row", node => new Row(node) { StretchesChildren = true, Align = new(1) }, new(0, -50, 40, 100), new(40, -50, 60, 100) },
        { "grid of one column", node => new Grid(node) { CellSize = new(50, 30), Columns = 1, Spacing = new(0, 4) }, new(-25, 20, 50, 30), new(-25, -14, 50, 30) },
        { "grid as wide as it can be", node => new Grid(node) { CellSize = new(98, 30), Spacing = new(4) }, new(-100, 20, 98, 30), new(2, 20, 98, 30) },
    };

    [Theory]
    [MemberData(nameof(Groups))]
    public void Groups_place_what_is_shown(string name, Func<Node, LayoutGroup> createGroup, Rect first, Rect second)
    {
        var a = new Node("a", panel) { Size = new(40, 20), Pivot = Vector2.Zero };
        new Node("hidden", panel) { Size = new(500, 500) }.Hide();
        var b = new Node("b", panel) { Size = new(60, 10), Anchor = Anchor.TopRight };
        createGroup(panel);
        test.RunFrames();
        Assert.True(first == a.Bounds && second == b.Bounds, $"{name}: {a.Bounds} and {b.Bounds}");
    }

    [Fact]
    public void A_panel_grows_with_the_text_in_it()
    {
        _ = new Image(panel);
        _ = new Column(panel) { StretchesChildren = true, Padding = new(10), Spacing = 6 };
        _ = new FitContent(panel) { Width = false };
        var text = new Words(new Node("text", panel)) { Count = 3 };
        _ = new FitContent(text.Node);
        var button = new Node("button", panel) { Size = new(80, 30) };

        test.RunFrames();
        Assert.Equal((180, 20), (text.Node.Size.X, text.Node.Size.Y));
        Assert.Equal(10 + 20 + 6 + 30 + 10, panel.Size.Y);

        text.Count = 10;
        test.RunFrames();
        Assert.Equal(10 + 80 + 6 + 30 + 10, panel.Size.Y);
        Assert.Equal(panel.Bounds.Bottom + 10, button.Bounds.Bottom);
    }

    [Fact]
    public void A_group_can_be_laid_out_at_once_and_while_hidden()
    {
        panel.Hide();
        _ = new FitContent(panel);
        var column = new Column(panel);
        var inner = new Node("inner", panel);
        _ = new FitContent(inner);
        _ = new Row(inner);
        _ = new Node("a", inner) { Size = new(30, 30) };
        var b = new Node("b", inner) { Size = new(50, 20) };

        column.LayOut();
        Assert.Equal(new(80, 30), panel.Size);
        Assert.Equal(new(-10, -5, 50, 20), b.Bounds);
    }

    [Fact]
    public void Tiles_make_room_while_one_grows()
    {
        _ = new Row(panel) { Align = new(0, 0) };
        var tile = new Node("new", panel) { Size = new(1, 50) };
        var next = new Node("next", panel) { Size = new(50, 50) };
        tile.Index = 0;
        foreach (var width in new[] { 1, 60, 120 })
        {
            tile.Size = new(width, 50);
            test.RunFrames();
            Assert.Equal(-100 + width, next.Bounds.Left);
        }
    }

    [Fact]
    public void Laying_out_again_allocates_nothing()
    {
        _ = new Column(panel);
        _ = new FitContent(panel);
        for (var i = 0; i < 20; i++)
            _ = new Row(new("row", panel) { Size = new(10, 10) });
        test.RunFrames(3);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 10; i++)
            test.Stage.Step();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    /// <summary>Words of 60 × 20 units that wrap.</summary>
    sealed class Words(Node node) : Component(node), IMeasured
    {
        public int Count { get; set; }

        public float PreferredWidth => Count * 60;

        public float GetPreferredHeight(float width) => MathF.Ceiling(Count / MathF.Floor(width / 60)) * 20;
    }
}
