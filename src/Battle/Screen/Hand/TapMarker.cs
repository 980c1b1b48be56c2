using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>A pulsing marker over a tapped cell that asks for a second tap.</summary>
sealed class TapMarker : BattlePart
{
    const float Size = 62;

    readonly Image targetCursor;
    readonly Node prompt;
    Vector3 position;
    bool hasSigns;

    public TapMarker(Node parent) : base(new Node("TapCursor", parent) { Active = false })
    {
        targetCursor = new Image(new Node("Mark", Node) { Size = new(Size) }) { TakesInput = false };
        _ = new DoScale(targetCursor.Node) { sizeS = 0.9f, sizeT = 1.1f, looptime = 0.4f, pingpong = true };
        prompt = Node.Box(164, 58, "Words");
        prompt.Position = new(0, Size);
        _ = new Group(prompt) { CatchesPointer = false }; // the player may want to tap the next cell
        prompt.Board().Label(GetGameText("TAP_AGAIN"), 22);
    }

    /// <summary>The cell that was tapped.</summary>
    public Position? Cell { get; private set; }

    /// <param name="type">What the second tap would do.</param>
    public void Show(Position cell, RANGE_TYPE type)
    {
        Cell = cell;
        targetCursor.Show("", type switch
        {
            RANGE_TYPE.ATTACK => "mark-blade",
            RANGE_TYPE.INDIRECT_ATTACK or RANGE_TYPE.MOVE_INDIRECT_ATTACK => "mark-arrow",
            _ => "mark-step",
        });
        // At the far edge, signs on the cell and beyond it say what happens there. In lessons, an arrow would cross words below.
        hasSigns = type == RANGE_TYPE.MOVE && GameManager.selectedunitparam?.qaUnit.IsFarEdge(cell) == true;
        prompt.Position = new(0, hasSigns && !GameManager.IsTutorial() ? -Size : Size);
        position = BattleField.GetBattleFiledPosition(cell);
        Node.Active = true;
        OnUpdate();
    }

    public void Hide()
    {
        Cell = null;
        Node.Active = false;
    }

    protected override void OnUpdate()
    {
        Node.Position = CameraUtil.Get3DTo2DPoint(position); // the view of the board may have changed
        prompt.Active = !CanvasForecastUI.IsVisible; // the forecast asks instead, and the marker would cover its number
        targetCursor.Node.Active = prompt.Active && !hasSigns;
    }
}
