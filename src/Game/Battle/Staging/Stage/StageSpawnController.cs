using System.Numerics;

namespace Morvesk;

/// <summary>The scenery of a battle: the field behind the board, and the lacquered table on which its cells lie.</summary>
sealed class StageSpawnController : BattlePart
{
    /// <summary>Units of its pictures in one of the world.</summary>
    const float Density = 100;

    /// <summary>How thick the table is.</summary>
    const float Thickness = 0.9f;

    /// <summary>What those see who want a calm picture, and the same in snow.</summary>
    const int PlainField = 111010, PlainSnow = 111020, Snow = 30;

    readonly Image field;
    readonly Node top, front;

    public StageSpawnController(Node node) : base(node)
    {
        Stage.Put(this);
        field = new(new("Field", Layers.Ground) { Size = new(852, 1386) }) { TakesInput = false };

        front = new("TableFront", CameraUtil.World) { Scale = new(1 / Density) };
        _ = new Image(front) { Tint = Colours.Lacquer, TakesInput = false };
        top = new("Table", CameraUtil.World) { Scale = new(1 / Density), Rotation = new(90, 0, 0) };
        new Image(top) { TakesInput = false }.Show("", "board");
    }

    public async Task StageSetAsync(staticdata.Stage stage)
    {
        if (LocalStore.GetSimpleStage())
            stage = Stage.SD.sd_Stage.First(other => other.ID == (stage.weather == Snow ? PlainSnow : PlainField));
        await field.Load(stage.AssetBundle(), stage.asset_name);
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
