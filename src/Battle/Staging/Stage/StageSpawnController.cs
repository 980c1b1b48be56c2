using System.Numerics;

namespace Morvesk;

/// <summary>The scenery of a battle: the field behind the board, and the lacquered table on which its cells lie.</summary>
sealed class StageSpawnController : BattlePart
{
    /// <summary>The field for players who want it plain, and the same in snow.</summary>
    const int PlainField = 111010, PlainSnow = 111020, Snow = 30;

    /// <summary>Picture units per world unit.</summary>
    const float PixelsPerUnit = 100;

    /// <summary>The thickness of the table.</summary>
    const float Thickness = 0.9f;

    readonly Image field, top;
    readonly Node front;

    public StageSpawnController(Node node) : base(node)
    {
        Stage.Register(this);
        field = Layers.Background.Picture(852, 1386);
        front = new("TableFront", CameraUtil.World) { Scale = new(1 / PixelsPerUnit) };
        _ = new Image(front) { Tint = Colours.Lacquer, TakesInput = false };
        top = new(new Node("Table", CameraUtil.World) { Scale = new(1 / PixelsPerUnit), Rotation = new(90, 0, 0) }) { TakesInput = false };
    }

    public async Task StageSetAsync(staticdata.Stage stage)
    {
        if (LocalStore.GetSimpleStage())
            stage = Array.Find(Stage.SD.sd_Stage, other => other.ID == (stage.weather == Snow ? PlainSnow : PlainField)) ?? stage;
        if (!await field.Load(stage.AssetBundle(), stage.asset_name))
            await field.Load("", "ground-camp");
    }

    public void ActiveStage(bool active) => field.Node.Active = active;

    /// <param name="table">Its area, in x and z of the world.</param>
    public void SetFrame(Rect table)
    {
        top.Show("stage-bundle@v0", BattleSettings.boardType switch { 1 or 5 => "frame_56", 2 or 4 => "frame_55", _ => "frame_54" });
        top.Node.LocalPosition = new(table.Center.X, 0, table.Center.Y);
        top.Node.Size = table.Size * PixelsPerUnit;
        front.LocalPosition = new(table.Center.X, -Thickness / 2, table.Bottom);
        front.Size = new Vector2(table.Width, Thickness) * PixelsPerUnit;
    }
}
