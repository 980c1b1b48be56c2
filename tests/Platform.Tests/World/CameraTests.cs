using System.Numerics;

namespace Morvesk.Platform.Tests;

/// <summary>A board of cells, 2 units each, seen from high above.</summary>
public sealed class CameraTests : IDisposable
{
    static readonly Rect Place = Rect.Between(new(-316, -262), new(316, 262));

    readonly TestStage test = new();

    public void Dispose() => test.Dispose();

    [Theory]
    [InlineData(4, 1.23f, -24, "101 × 90", "115 × 118", "Field_0_3: 89, 712; Field_4_0: 521, 402")]
    [InlineData(5, 1.17f, -11, "93 × 82", "112 × 118", "Field_0_4: 96, 751; Field_4_0: 507, 358")]
    [InlineData(6, 0.98f, 2, "77 × 66", "96 × 104", "Field_0_5: 128, 760; Field_4_0: 473, 348")]
    public void A_board_of_any_size_fits_its_place(int rows, float zoom, float shift, string far, string near, string middles)
    {
        var camera = Board(rows);
        Assert.Equal((zoom, shift), (MathF.Round(camera.Zoom, 2), MathF.Round(camera.Shift.Y)));
        Assert.Equal((far, near), (SizeOf(0), SizeOf(rows - 1)));
        Assert.Equal(middles, $"{MiddleOf($"Field_0_{rows - 1}")}; {MiddleOf("Field_4_0")}");

        // Cells get wider towards the player; this is the width half-way.
        string SizeOf(int row) => $"{Seen($"Field_3_{row}").X - Seen($"Field_2_{row}").X:0} × {test.Find($"Field_2_{row}").Bounds.Height:0}";

        // In pixels from the upper left corner.
        string MiddleOf(string cell) => $"{cell}: {320 + Seen(cell).X:0}, {568 - Seen(cell).Y:0}";

        Vector2 Seen(string cell) => camera.ToCanvas(test.Find(cell).WorldPosition);
    }

    Camera Board(int rows)
    {
        var world = new Node("World", test.Root);
        var camera = new Camera(world) { Tilt = 0.22f };
        (camera.Eye.LocalPosition, camera.Eye.Rotation) = (new(0, 34.15f, -8.75f), new(77, 0, 0));
        for (var y = 0; y < rows; y++)
        {
            for (var x = 0; x < 5; x++)
                _ = new Image(new Node($"Field_{x}_{y}", world) { Size = new(2), Rotation = new(90, 0, 0), LocalPosition = new(x * 2 - 4, 0, rows - 1 - y * 2) });
        }
        camera.Fit(Rect.Around(new Vector2(10, rows * 2)).Grow(0.3f), Place);
        return camera;
    }
}
