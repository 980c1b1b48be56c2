using System.Numerics;

namespace Morvesk.Platform.Tests;

/// <summary>A board of cells, 2 units each, seen from high above.</summary>
public sealed class CameraTests : IDisposable
{
    static readonly Rect ViewArea = Rect.Between(new(-316, -262), new(316, 262));

    readonly TestStage test = new();
    readonly List<string> drawn = [];
    readonly Node world;
    readonly Camera camera;

    public CameraTests()
    {
        world = new("World", test.Root);
        camera = new(world) { PictureTilt = 0.22f };
        SetEye(new(0, 34.15f, -8.75f), 77);
    }

    public void Dispose() => test.Dispose();

    [Theory]
    [InlineData(4, 1.23f, -24, "101 × 90", "115 × 118", "Field_0_3: 89, 712; Field_4_0: 521, 402")]
    [InlineData(5, 1.17f, -11, "93 × 82", "112 × 118", "Field_0_4: 96, 751; Field_4_0: 507, 358")]
    [InlineData(6, 0.98f, 2, "77 × 66", "96 × 104", "Field_0_5: 128, 760; Field_4_0: 473, 348")]
    public void A_board_of_any_size_fits_its_place(int rows, float zoom, float shift, string far, string near, string centers)
    {
        BuildBoard(rows);
        Assert.Equal((zoom, shift), (MathF.Round(camera.Zoom, 2), MathF.Round(camera.Shift.Y)));
        Assert.Equal((far, near), (GetCellSize(0), GetCellSize(rows - 1)));
        Assert.Equal(centers, $"{GetCellCenter($"Field_0_{rows - 1}")}; {GetCellCenter("Field_4_0")}");

        // Cells get wider towards the player; this is the width half-way.
        string GetCellSize(int row) =>
            $"{GetCanvasPosition($"Field_3_{row}").X - GetCanvasPosition($"Field_2_{row}").X:0} × {test.Find($"Field_2_{row}").Bounds.Height:0}";

        // In pixels from the upper left corner.
        string GetCellCenter(string cell) => $"{cell}: {320 + GetCanvasPosition(cell).X:0}, {568 - GetCanvasPosition(cell).Y:0}";
    }

    [Theory]
    [InlineData(34.15f, -8.75f, 77, 0.22f)]
    [InlineData(26, -18.6f, 58, 0.14f)]
    [InlineData(18, -25, 38, 0)]
    public void A_tap_presses_the_cell_that_is_seen_there(float height, float depth, float angle, float tilt)
    {
        SetEye(new(0, height, depth), angle);
        camera.PictureTilt = tilt;
        BuildBoard(rows: 6);
        test.Send(Input.Resize(new(700, 900)));
        world.Position = new(15, -10); // the finished picture moves along
        string? tapped = null;
        foreach (var cell in world.Children.Where(node => node.Name.StartsWith("Field")))
            new Button(cell).Clicked += () => tapped = cell.Name;

        foreach (var cell in world.Children.Where(node => node.Name.StartsWith("Field")))
        {
            test.Tap(cell.Name);
            Assert.Equal(cell.Name, tapped);
            var ground = camera.ToWorld(camera.ToCanvas(cell.WorldPosition));
            Assert.True(Vector3.Distance(cell.WorldPosition, ground!.Value) < 0.001f, $"{cell.Name} at {cell.WorldPosition} comes back as {ground}");
        }
        Assert.Null(camera.ToWorld(new(0, 5000)));
    }

    [Theory]
    [InlineData(77, 0.22f)]
    [InlineData(45, 0.06f)]
    public void An_upright_figure_faces_the_player_and_shrinks_with_distance(float angle, float tilt)
    {
        var figure = AddFigure("Figure", new(4, 0, 5));
        var hand = new Node("Hand", figure) { Anchor = Anchor.Bottom, Position = new(30, 100), Size = new(20, 10) };
        _ = hand.Bounds;
        camera.Eye.Rotation = new(angle, 0, 0);
        camera.PictureTilt = tilt;
        figure.Rotation = new(0, 70, 0); // its heading does not change its looks

        var foot = camera.ToCanvas(figure.WorldPosition);
        var unit = (camera.ToCanvas(figure.WorldPosition + Vector3.UnitX) - foot).X * figure.Scale.X;
        var expected = new Rect(foot.X + 20 * unit, foot.Y + 95 * unit, 20 * unit, 10 * unit);
        Assert.True(Vector2.Distance(expected.Min, hand.Bounds.Min) + Vector2.Distance(expected.Max, hand.Bounds.Max) < 0.01f,
            $"{expected}, but {hand.Bounds}");
    }

    [Fact]
    public void Near_figures_cover_far_ones_and_all_cover_the_ground()
    {
        var near = AddFigure("Near", new(0, 0, -1));
        var far = AddFigure("Far", new(0, 0, 1));
        _ = new Sketch(new Node("Ground", world) { Rotation = new(90, 0, 0) }, drawn);
        _ = new Sketch(new Node("Panel", test.Root), drawn);
        Assert.Equal("Ground Far Near Panel", Draw());

        // A figure that jumps does not come nearer.
        far.LocalPosition = new(0, 3, 1);
        Assert.Equal("Ground Far Near Panel", Draw());
        near.LocalPosition = new(0, 0, 3);
        Assert.Equal("Ground Near Far Panel", Draw());

        // A canvas of its own lifts one of them over all others.
        _ = new Canvas(near) { Order = 2 };
        Assert.Equal("Ground Far Panel Near", Draw());
        camera.Enabled = false;
        Assert.Equal("Panel", Draw());
    }

    string Draw()
    {
        drawn.Clear();
        test.RunFrames();
        return string.Join(' ', drawn);
    }

    Node AddFigure(string name, Vector3 position)
    {
        var figure = new Node(name, world) { Size = new(80, 150), Pivot = new(0.5f, 0), Scale = new(0.01f), LocalPosition = position };
        _ = new Billboard(figure);
        _ = new Sketch(figure, drawn);
        return figure;
    }

    Vector2 GetCanvasPosition(string name) => camera.ToCanvas(test.Find(name).WorldPosition);

    void SetEye(Vector3 position, float angle) => (camera.Eye.LocalPosition, camera.Eye.Rotation) = (position, new(angle, 0, 0));

    void BuildBoard(int rows)
    {
        for (var y = 0; y < rows; y++)
        {
            for (var x = 0; x < 5; x++)
                _ = new Image(new Node($"Field_{x}_{y}", world) { Size = new(2), Rotation = new(90, 0, 0), LocalPosition = new(x * 2 - 4, 0, rows - 1 - y * 2) });
        }
        camera.Fit(Rect.Centered(new Vector2(10, rows * 2)).Grow(0.3f), ViewArea);
    }

    sealed class Sketch(Node node, List<string> drawn) : Visual(node)
    {
        protected override void Draw(DrawList list) => drawn.Add(Node.Name);
    }
}
