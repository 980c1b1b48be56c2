using System.Numerics;

namespace Morvesk.Platform.Tests;

public sealed class DrawingTests : IDisposable
{
    readonly TestStage test = new();
    readonly List<string> drawn = [];

    public void Dispose() => test.Dispose();

    [Fact]
    public void Canvases_are_drawn_by_order_then_by_place_in_the_tree_and_hit_in_reverse()
    {
        var dialog = Add("dialog", test.Root);
        _ = new Canvas(dialog) { Order = 2000 };
        Add("button", dialog);
        var screen = Add("screen", test.Root);
        Add("first", screen);
        Add("second", screen);
        var ground = Add("ground", screen);
        _ = new Canvas(ground) { Order = -100 };
        Add("hidden", test.Root).Hide();

        Assert.Equal("ground screen first second dialog button", Draw());

        var hits = new List<string>();
        while (test.Stage.PaintOrder.HitTest(Vector2.Zero) is { } hit)
        {
            hits.Add(hit.Node.Name);
            hit.TakesInput = false;
        }
        Assert.Equal("button dialog second first screen ground", string.Join(' ', hits));

        screen.Find("first")!.MoveToFront();
        ground.Get<Canvas>()!.Order = 3000;
        Assert.Equal("screen second first dialog button ground", Draw());
    }

    // A full-screen mask blocks while it is transparent; a hidden row lets the pointer through whatever is seen of it.
    [Theory]
    [InlineData(0, true, true, "front", true)]
    [InlineData(1, true, false, "back", true)]
    [InlineData(1, false, true, "front", false)]
    public void Opacity_and_input_of_a_group_are_separate(float opacity, bool interactable, bool catchesPointer, string hit, bool reacts)
    {
        Add("back", test.Root);
        var front = new Node("group", test.Root);
        _ = new Group(front) { Opacity = opacity, Interactable = interactable, CatchesPointer = catchesPointer };
        var inner = Add("front", front);

        Assert.Equal(opacity > 0 ? "back front" : "back", Draw());
        Assert.Equal(hit, test.Stage.PaintOrder.HitTest(Vector2.Zero)!.Node.Name);
        Assert.Equal(reacts, Group.AllowsInteraction(inner));
    }

    [Fact]
    public void Opacity_multiplies_down_until_a_group_ignores_its_parents()
    {
        var outer = new Node("outer", test.Root);
        _ = new Group(outer) { Opacity = 0.5f };
        var inner = new Node("inner", outer);
        var group = new Group(inner) { Opacity = 0.5f };
        _ = new Image(inner);

        Assert.Equal(0x40404040u, GetColour());
        group.IgnoresParents = true;
        Assert.Equal(0x80808080u, GetColour());

        uint GetColour()
        {
            test.RunFrames();
            return test.Stage.DrawList.Vertices[0].Color;
        }
    }

    [Fact]
    public void What_a_clip_cuts_off_is_neither_drawn_nor_hit()
    {
        var list = new Node("list", test.Root) { Size = new(200, 100) };
        _ = new Clip(list);
        Add("row", list).Position = new(0, 60);

        test.RunFrames();
        Assert.Equal(new(-100, -50, 200, 100), test.Stage.DrawList.Batches[0].Clip);
        Assert.NotNull(test.Stage.PaintOrder.HitTest(new(0, 40)));
        Assert.Null(test.Stage.PaintOrder.HitTest(new(0, 70)));
    }

    [Fact]
    public void Masks_close_before_anything_outside_them_is_drawn()
    {
        var outer = Add("outer", test.Root);
        _ = new Mask(outer);
        var inner = Add("inner", outer);
        _ = new Mask(inner);
        var lifted = Add("lifted", inner);
        _ = new Canvas(lifted) { Order = 5 };
        Add("free", test.Root);

        Assert.Equal("outer inner free lifted", Draw());
        Assert.Equal(
            "Open0 Inside1 Open1 Inside2 Close2 Close1 Inside0 Open0 Open1 Inside2 Close2 Close1",
            string.Join(' ', test.Stage.DrawList.Batches.ToArray().Select(batch => $"{batch.Stencil.Use}{batch.Stencil.Level}")));
    }

    [Fact]
    public void Borders_keep_their_size_and_are_mirrored_with_their_picture()
    {
        using var picture = Picture.Paint(30, 30, _ => { });
        var node = new Node("panel", test.Root) { Size = new(100, 50) };
        var image = new Image(node) { Sprite = new(picture) { Border = new(10) } };
        test.RunFrames();
        var corners = test.Stage.DrawList.Vertices;
        Assert.Equal(9 * 4, corners.Length);
        Assert.Contains(new Vertex(new(-40, 15, 0), uint.MaxValue, new(1 / 3f, 1 / 3f)), corners.ToArray());

        image.Sprite = new Sprite(picture) { Border = new(12, 0, 3, 0) }.Mirrored;
        test.RunFrames();
        Assert.Equal(new Vertex(new(-50, 25, 0), uint.MaxValue, new(1, 0)), test.Stage.DrawList.Vertices[0]);
        Assert.Equal([-50, -47, 38, 50], test.Stage.DrawList.Vertices.ToArray().Select(corner => corner.Position.X).Distinct());
    }

    [Fact]
    public void Settled_dust_is_not_drawn()
    {
        _ = new Dust(new("dust", test.Root));
        test.RunFrames();
        Assert.True(test.Stage.DrawList.Batches.IsEmpty);
    }

    [Fact]
    public void A_still_picture_allocates_nothing()
    {
        for (var i = 0; i < 50; i++)
            _ = new Image(Add("node", test.Root));
        test.RunFrames(3);

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 10; i++)
            test.Stage.Step();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    Node Add(string name, Node parent)
    {
        var node = new Node(name, parent) { Size = new(80, 80) };
        _ = new Recorder(node, drawn);
        return node;
    }

    string Draw()
    {
        drawn.Clear();
        test.RunFrames();
        return string.Join(' ', drawn);
    }

    sealed class Dust(Node node) : Visual(node)
    {
        protected override void Draw(DrawList list) => list.AddMesh(null, [], [], Tint);
    }

    sealed class Recorder(Node node, List<string> drawn) : Visual(node)
    {
        protected override void Draw(DrawList list)
        {
            list.AddQuad(null, Node.Rect, default, Tint);
            if (drawn.Count < 50)
                drawn.Add(Node.Name);
        }
    }
}
