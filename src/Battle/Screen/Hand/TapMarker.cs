using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>A pulsing marker over a tapped cell that asks for a second tap.</summary>
sealed class TapMarker : BattlePart
{
    const float Size = 62;

    readonly Image targetCursor;
    readonly Node words;
    Vector3 place;

    public TapMarker(Node parent) : base(new Node("TapCursor", parent) { Active = false })
    {
        targetCursor = new Image(new Node("Mark", Node) { Size = new(Size) }) { TakesInput = false };
        _ = new DoScale(targetCursor.Node) { sizeS = 0.9f, sizeT = 1.1f, looptime = 0.4f, pingpong = true };
        words = Node.Place(164, 58, "Words");
        words.Position = new(0, Size);
        _ = new Group(words) { BlocksInput = false }; // the player may want to tap the next cell
        words.Board().Label(Game("TAP_AGAIN"), 22);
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
        // Beyond the far edge is the sign that says what happens there.
        words.Position = new(0, GameManager.selectedunitparam?.qaUnit.IsFarEdge(cell) == true ? -Size : Size);
        place = BattleField.GetBattleFiledPosition(cell);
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
        Node.Position = CameraUtil.Get3DTo2DPoint(place); // the view of the board may have changed
        targetCursor.Node.Active = words.Active = !CanvasForecastUI.IsAsking; // the forecast asks instead, and the marker would cover its number
    }
}
