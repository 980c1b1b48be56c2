using System.Numerics;

namespace Morvesk.Platform.Tests;

public sealed class PlacementTests : IDisposable
{
    readonly TestStage test = new();

    public void Dispose() => test.Dispose();

    [Theory]
    [InlineData(640, 1136, 640, 1136)]
    [InlineData(360, 640, 640, 1137.8)]
    [InlineData(1280, 800, 852, 1136)]
    [InlineData(500, 2000, 640, 1386)]
    [InlineData(900, 1136, 852, 1136)]
    public void The_canvas_grows_with_the_window_up_to_its_limits(int width, int height, double canvasWidth, double canvasHeight)
    {
        test.Stage.Inputs.Add(Input.Resize(new(width, height)));
        test.RunFrames();

        var window = test.Stage.Window;
        Assert.Equal(canvasWidth, window.Canvas.Width, 0.1);
        Assert.Equal(canvasHeight, window.Canvas.Height, 0.1);
        // Whole and in the middle: both corners lie in the window, equally far from its edges.
        var (low, high) = (window.ToPixels(window.Canvas.Min), window.ToPixels(window.Canvas.Max));
        Assert.True(low.X > -0.1f && low.Y > -0.1f);
        Assert.True(Vector2.Distance(low, window.PixelSize - high) < 0.1f);
        Assert.True(Vector2.Distance(new(100, 50), window.ToCanvas(window.ToPixels(new(100, 50)))) < 0.01f);
    }

    public static TheoryData<string, Anchor, Vector2, Vector2, Vector2, Rect> Placements => new()
    {
        { "middle", Anchor.Middle, new(0.5f, 0.5f), new(10, 20), new(40, 60), new(-10, -10, 40, 60) },
        { "corner", Anchor.TopLeft, new(0, 1), new(10, -10), new(40, 60), new(-90, -20, 40, 60) },
        { "across", Anchor.StretchBottom, new(0.5f, 0), Vector2.Zero, new(-20, 30), new(-90, -50, 180, 30) },
        { "all", Anchor.StretchAll, new(0.5f, 0.5f), Vector2.Zero, new(-10, -10), new(-95, -45, 190, 90) },
    };

    [Theory]
    [MemberData(nameof(Placements))]
    public void Anchors_hold_a_node_in_its_parent(string name, Anchor anchor, Vector2 pivot, Vector2 position, Vector2 size, Rect bounds)
    {
        var parent = new Node("Parent", test.Root) { Size = new(100, 100) };
        var node = new Node(name, parent) { Anchor = anchor, Pivot = pivot, Position = position, SizeDelta = size };
        // Asked before the parent grows, so that an old answer would show.
        _ = node.Bounds;
        parent.Size = new(200, 100);

        Assert.Equal(bounds, node.Bounds);
    }

    [Fact]
    public void A_card_gets_narrower_as_it_turns_and_its_angle_is_read_from_0_to_360()
    {
        var card = new Node("Card", test.Root) { Size = new(100, 140), Rotation = new(0, 60, 0) };
        Assert.Equal((50, 140), (MathF.Round(card.Bounds.Width), MathF.Round(card.Bounds.Height)));
        Assert.True(card.Contains(new(20, 0)));
        Assert.False(card.Contains(new(30, 0)));

        card.Rotation = new(0, -90, 725);
        Assert.Equal(new(0, 270, 5), card.Rotation);
        card.Angle = -1e-6f;
        Assert.Equal(0, card.Angle);
    }

    [Fact]
    public void Rotations_follow_the_board_x_right_y_up_z_away()
    {
        var camera = new Node("Camera", test.Root);
        var ahead = new Node("Ahead", camera) { Depth = 1 };

        camera.Rotation = new(0, 90, 0);
        Assert.True(Vector3.Distance(Vector3.UnitX, ahead.WorldPosition) < 1e-5f, "a turn about y looks right");
        camera.Rotation = new(90, 0, 0);
        Assert.True(Vector3.Distance(-Vector3.UnitY, ahead.WorldPosition) < 1e-5f, "a turn about x looks down");
    }
}
