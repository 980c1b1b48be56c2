using System.Numerics;

namespace Morvesk;

/// <summary>
/// A pane in front of the whole battle that catches all touches. A gesture begun earlier can only end once the pane is gone, and a tap or a
/// drag that came a moment too early is repeated then.
/// </summary>
sealed class GameLock : BattlePart, IGameLock
{
    const float Patience = 2;

    readonly Node pane;
    readonly Zone zone;
    Touch? early;

    /// <summary>The player's turn in which the pane appeared.</summary>
    int? interrupted;

    public GameLock(Node node) : base(node)
    {
        Stage.Put<IGameLock>(this);
        Stage.Put(this);
        pane = new Node("GameLock", node) { Active = false }.Fill();
        zone = new(pane);
        _ = new Finger(pane, this);
    }

    int? OwnTurn => BattleData.turnPlayer == BattleData.myActor && BattleData.isTurnEnd ? BattleData.currentturn : null;

    public void SetMask()
    {
        if (!pane.Active)
            (Stage.Pointer.IsKept, interrupted) = (Stage.Pointer.IsDown, OwnTurn);
        pane.Active = true;
    }

    public void ReleaseMask()
    {
        pane.Active = Stage.Pointer.IsKept = false;
        if (early is not null)
            _ = Run(MakeUp);
    }

    /// <summary>Cancels a touch that came too early.</summary>
    /// <returns>Whether the finger is still down, so that nothing else is cancelled.</returns>
    public bool TakeBack()
    {
        var isHeld = early is not null && Stage.Pointer.IsDown;
        early = null;
        return isHeld;
    }

    protected override void OnUpdate()
    {
        if (Stage.Pointer.WasPressed && !Stage.Pointer.Holds(pane))
            early = null; // a new touch replaces it
    }

    protected override void OnDestroy()
    {
        Stage.Pointer.IsKept = false;
        base.OnDestroy();
    }

    async Task MakeUp()
    {
        await NextFrame;
        // If the pane has reappeared at once, wait for its next release.
        if (pane.Active || early is not { } touch)
            return;
        early = null;
        if (Stage.Clock.RealNow > touch.Until || GameManager.CheckFinishGame() || EndsAnotherTurn(touch)
            || PlaceOf(touch.From) is not { } from || (touch.To is { } end ? PlaceOf(end) : Stage.Pointer.Position) is not { } to)
            return;
        // In one frame, so that no other touch gets in between. A finger still down carries on by itself.
        Stage.Inputs.Add(Input.Press(from));
        Stage.Inputs.Add(touch.To is null ? Input.Move(to) : Input.Release(to));
    }

    /// <summary>Ending a turn can't be undone, so the tap counts only in its own turn.</summary>
    bool EndsAnotherTurn(Touch touch) => touch.From.Element?.Name == "Button_TurnEnd" && (touch.Turn is null || touch.Turn != OwnTurn);

    Spot SpotAt(Vector2 place) => Behind(place) is { } element ? new(element, place - CentreOf(element)) : default;

    /// <returns>None if something else is there by now, such as a dialog.</returns>
    Vector2? PlaceOf(Spot spot) =>
        spot.Element.Alive() is { } element && CentreOf(element) + spot.FromCentre is var place && Behind(place) == element ? place : null;

    Vector2 CentreOf(Node element) => Stage.Window.ToPixels(element.Bounds.Center);

    /// <summary>The element that would be touched there without the pane.</summary>
    Node? Behind(Vector2 place)
    {
        zone.TakesInput = false;
        var visual = Stage.Painting.Hit(Stage.Window.ToCanvas(place));
        zone.TakesInput = true;
        return visual?.Node;
    }

    /// <summary>A place on an element. It moves along when a hand makes room for a new card.</summary>
    readonly record struct Spot(Node? Element, Vector2 FromCentre);

    /// <param name="To">Where the finger was lifted; none while it is down.</param>
    /// <param name="Turn">The player's turn that was shown at that time.</param>
    readonly record struct Touch(Spot From, Spot? To, double Until, int? Turn);

    sealed class Finger(Node pane, GameLock owner) : Component(pane), IPress
    {
        public void OnPress(Pointer pointer) =>
            owner.early = new(owner.SpotAt(pointer.Position), null, double.PositiveInfinity, owner.interrupted);

        public void OnRelease(Pointer pointer) => owner.early = pointer.WasReleased && owner.early is { } touch
            ? touch with { To = owner.SpotAt(pointer.Position), Until = Stage.Clock.RealNow + Patience } : null;
    }
}
