using System.Numerics;
using staticdata;

namespace Morvesk;

/// <summary>
/// The figure of a unit outside battles. It can be rotated by dragging, or rotates by itself. Being flat, it gets narrower, and is
/// mirrored when seen from behind.
/// </summary>
public sealed class ModelViewer(Node node) : GameComponent(node), IDragHandler
{
    /// <summary>Quarter turns for a drag across the whole canvas.</summary>
    const float rate = 2;

    const float vMin = 1, vMax = 3;

    readonly Node unitBase = new("Unit", node);
    PuppetAnimator? unitAnimator;
    Vector2 sPos;
    float sRot, turn, v = 1;

    /// <summary>1 for a figure 400 units high.</summary>
    public float unitScale { get; init; } = 1;

    public bool isHorizontal { get; init; }
    public bool autoRotate { get; init; }

    /// <summary>Degrees per second.</summary>
    public float autoRotateSpeed { get; init; } = 10;

    /// <summary>Whether it has the player's colours or the opponent's.</summary>
    public bool isPlayer { get; init; } = true;

    public Model? selectModel { get; private set; }

    public Task ChangeModel(int model_id) => ChangeModel(Array.Find(SD.sd_Model, model => model.ID == model_id));

    public async Task ChangeModel(Model? modeldata)
    {
        selectModel = modeldata;
        unitBase.Clear();
        unitAnimator = null;
        if (modeldata is null)
            return;
        var loading = new Puppet(new Node("Puppet", unitBase) { Scale = new(modeldata.scale / 100f) }) { TakesInput = false };
        if (!await loading.Load(modeldata.AssetBundle(), isPlayer ? modeldata.player_unit : modeldata.enemy_unit) || selectModel != modeldata)
            return;
        unitAnimator = new(loading);
        Show();
    }

    /// <summary>Plays an animation: "idle", "charge", "combat", "skill", "damage", "death".</summary>
    public void SetTrigger(string animation) => unitAnimator?.Trigger(animation);

    /// <summary>Sets its rotation, in degrees, and its scale.</summary>
    public void SetUnitTransform(float rotate_y, float scale)
    {
        (turn, v) = (rotate_y, Math.Clamp(scale, vMin, vMax));
        Show();
    }

    public void RotateReset() => SetUnitTransform(0, v);

    public void OnPotentialDrag(Pointer pointer) => (sPos, sRot) = (pointer.Point, turn);

    public void OnDragStart(Pointer pointer) { }

    public void OnDrag(Pointer pointer)
    {
        if (!isHorizontal)
            return;
        turn = sRot - rate * 90 * (pointer.Point.X - sPos.X) / WindowArea.MinCanvasSize.X;
        Show();
    }

    public void OnDragEnd(Pointer pointer) { }

    protected override void OnUpdate()
    {
        if (!autoRotate)
            return;
        turn += autoRotateSpeed * Stage.Clock.Delta;
        Show();
    }

    void Show() => unitBase.Scale = new(MathF.Cos(float.DegreesToRadians(turn)) * unitScale * v, unitScale * v, 1);
}
