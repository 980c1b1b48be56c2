using System.Numerics;

namespace Morvesk;

/// <summary>The scenery of a battle: the field behind the board, and the lacquered table on which its cells lie.</summary>
sealed class StageSpawnController : BattlePart
{
    /// <summary>Units of its pictures in one of the world.</summary>
    const float Density = 100;

    /// <summary>How thick the table is.</summary>
    const float Thickness = 0.9f;

    readonly Node top, front;

    public StageSpawnController(Node node) : base(node)
    {
        Stage.Put(this);
        var ground = Layers.Ground;
        ground.Picture("ground-camp", 852, 1386);
        ground.Picture("shadow-up", 852, 640).Node.Position = new(0, -373);

        front = new("TableFront", CameraUtil.World) { Scale = new(1 / Density) };
        _ = new Image(front) { Tint = Colours.Lacquer, TakesInput = false };
        top = new("Table", CameraUtil.World) { Scale = new(1 / Density), Rotation = new(90, 0, 0) };
        new Image(top) { TakesInput = false }.Show("", "board");
    }

    /// <param name="table">In x and z of the world.</param>
    public void FrameSet(Rect table)
    {
        top.LocalPosition = new(table.Center.X, 0, table.Center.Y);
        top.Size = table.Size * Density;
        front.LocalPosition = new(table.Center.X, -Thickness / 2, table.Bottom);
        front.Size = new Vector2(table.Width, Thickness) * Density;
    }
}
