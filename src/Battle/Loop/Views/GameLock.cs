using System.Numerics;

namespace Morvesk;

/// <summary>
/// A pane in front of the whole battle that catches all touches. A gesture begun earlier can only end once the pane is gone, and a tap or a
/// drag that came a moment too early is repeated then.
/// </summary>
sealed class GameLock : BattlePart, IGameLock
{
    const float ReplayTimeout = 2;

    readonly Node pane;
    readonly HitArea hitArea;
    Touch? pendingTouch;

    /// <summary>
    /// The frame in which the pane last caught a press. The pointer can't tell: on a slow machine the finger is lifted within the same frame.
    /// </summary>
    long lastCaughtFrame;

    /// <summary>The player's turn in which the pane appeared.</summary>
    int? lockedTurn;

    public GameLock(Node node) : base(node)
    {
        Stage.Register<IGameLock>(this);
        Stage.Register(this);
        pane = new Node("GameLock", node) { Active = false }.Fill();
        hitArea = new(pane);
        _ = new TouchRecorder(pane, this);
    }

    int? OwnTurn => BattleData.turnPlayer == BattleData.myActor && BattleData.isTurnEnd ? BattleData.currentturn : null;

    public void SetMask()
    {
        if (!pane.Active)
            (Stage.Pointer.ShouldDelayRelease, lockedTurn) = (Stage.Pointer.IsDown, OwnTurn);
        pane.Active = true;
    }

    public void ReleaseMask()
    {
        pane.Active = Stage.Pointer.ShouldDelayRelease = false;
        if (pendingTouch is not null)
            _ = Run(ReplayTouch);
    }

    /// <summary>Cancels a touch that came too early.</summary>
    /// <returns>Whether the finger is still down, so that nothing else is cancelled.</returns>
    public bool CancelPendingTouch()
    {
        var isFingerDown = pendingTouch is not null && Stage.Pointer.IsDown;
        pendingTouch = null;
        return isFingerDown;
    }

    protected override void OnUpdate()
    {
        if (Stage.Pointer.WasPressed && lastCaughtFrame != Stage.Clock.Frame)
            pendingTouch = null; // a new touch replaces it
    }

    protected override void OnDestroy()
    {
        Stage.Pointer.ShouldDelayRelease = false;
        base.OnDestroy();
    }

    async Task ReplayTouch()
    {
        await NextFrame;
        // If the pane has reappeared at once, wait for its next release.
        if (pane.Active || pendingTouch is not { } touch)
            return;
        pendingTouch = null;
        if (Stage.Clock.RealNow > touch.ExpiryTime || GameManager.CheckFinishGame() || EndsAnotherTurn(touch)
            || FindPosition(touch.From) is not { } from || (touch.To is { } end ? FindPosition(end) : Stage.Pointer.PixelPosition) is not { } to)
            return;
        // In one frame, so that no other touch gets in between. A finger still down carries on by itself.
        Stage.Inputs.Add(Input.Press(from));
        Stage.Inputs.Add(touch.To is null ? Input.Move(to) : Input.Release(to));
    }

    /// <summary>Ending a turn can't be undone, so the tap counts only in its own turn.</summary>
    bool EndsAnotherTurn(Touch touch) => touch.From.Element?.Name == "Button_TurnEnd" && (touch.Turn is null || touch.Turn != OwnTurn);

    TouchPoint GetTouchPoint(Vector2 position) => FindElementBehind(position) is { } element ? new(element, position - GetPixelCenter(element)) : default;

    /// <returns>None if something else is there by now, such as a dialog.</returns>
    Vector2? FindPosition(TouchPoint point) =>
        point.Element.Alive() is { } element && GetPixelCenter(element) + point.Offset is var position && FindElementBehind(position) == element
            ? position : null;

    Vector2 GetPixelCenter(Node element) => Stage.Window.ToPixels(element.Bounds.Center);

    /// <summary>The element that would be touched there without the pane.</summary>
    Node? FindElementBehind(Vector2 position)
    {
        hitArea.TakesInput = false;
        var visual = Stage.PaintOrder.HitTest(Stage.Window.ToCanvas(position));
        hitArea.TakesInput = true;
        return visual?.Node;
    }

    /// <summary>A place on an element. It moves along when a hand makes room for a new card.</summary>
    readonly record struct TouchPoint(Node? Element, Vector2 Offset);

    /// <param name="To">Where the finger was lifted; none while it is down.</param>
    /// <param name="Turn">The player's turn that was shown at that time, if any.</param>
    readonly record struct Touch(TouchPoint From, TouchPoint? To, double ExpiryTime, int? Turn);

    sealed class TouchRecorder(Node pane, GameLock owner) : Component(pane), IPressHandler
    {
        public void OnPress(Pointer pointer)
        {
            owner.lastCaughtFrame = Stage.Clock.Frame;
            var point = owner.GetTouchPoint(pointer.PixelPosition);
            // Ending a turn can't be undone, so it replaces no tap on anything else: quick players may mean a button that the first one opens there.
            if (point.Element?.Name == "Button_TurnEnd"
                && (pointer.IsStray || owner.pendingTouch is { } earlier && earlier.From.Element != point.Element && earlier.ExpiryTime > Stage.Clock.RealNow))
                return;
            owner.pendingTouch = new(point, null, double.PositiveInfinity, owner.lockedTurn);
        }

        public void OnPressEnd(Pointer pointer)
        {
            if (owner.pendingTouch is { To: null } touch)
                owner.pendingTouch = pointer.WasReleased ? touch with { To = owner.GetTouchPoint(pointer.PixelPosition), ExpiryTime = Stage.Clock.RealNow + ReplayTimeout } : null;
        }
    }
}
