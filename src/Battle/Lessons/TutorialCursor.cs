using System.Numerics;
using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>
/// Guides the player through a lesson. Whatever doesn't matter now is darkened; a hand demonstrates the gesture, a sheet above the board says it
/// in words, and the leader speaks below.
/// </summary>
sealed class TutorialCursor : BattlePart, ITutorialCursor
{
    /// <summary>Seconds to darken the screen, and to keep it dark between two rows.</summary>
    const float FadeSeconds = 0.2f, HoldSeconds = 0.35f;

    const float TelopY = 424, TelopMargin = 130, HandOffset = 475;

    /// <summary>Seconds before a tap can end a speech. Three quick taps skip only one.</summary>
    const float MinSpeechSeconds = 0.4f;

    readonly Group veil, pointers;
    readonly TutorialGuideArrow guideArrow;
    readonly DoTutorialTap tapCursor;
    readonly TutorialTelop telop;
    readonly TutorialSpeech speech;
    readonly Node emoteMask;

    /// <summary>Actions that return lifted elements to the dark.</summary>
    readonly List<Action> lit = [];

    Func<Vector2>? start, goal;
    (Vector2, Vector2) arrowPath;
    bool isDimmed, isAboutLowerHalf;
    double lastDimmedTime = double.NegativeInfinity, speechStartTime;

    public TutorialCursor(Node parent) : base(new Node("TutorialCursor", parent).Fill())
    {
        Stage.Register<ITutorialCursor>(this);
        Stage.Register(this);
        veil = new(new Node("Veil", Node) { Size = WindowArea.MaxCanvasSize }) { Opacity = 0, CatchesPointer = false };
        _ = new Canvas(veil.Node) { Order = ChoiceScreen.VeilOrder };
        _ = new Image(new Node("Dark", veil.Node).Fill()) { Tint = Colours.Lacquer with { A = ChoiceScreen.VeilOpacity }, TakesInput = false };
        pointers = new(new Node("Pointers", Node).Fill()) { CatchesPointer = false };
        guideArrow = TutorialManager.GetTutorialGuide(pointers.Node);
        tapCursor = TutorialManager.GetTutorialTap(pointers.Node);
        tapCursor.Node.Angle = 180; // it comes from below, like the player's own hand
        telop = new(Node.Box(0, 0, "Telop"));
        _ = new Group(telop.Node) { CatchesPointer = false };
        _ = new Canvas(telop.Cords) { Order = ChoiceScreen.VeilOrder }; // keeps the hand in front of the cords
        emoteMask = new Node("EmoteMask", Node) { Size = WindowArea.MaxCanvasSize, Active = false };
        _ = new HitArea(emoteMask);
        emoteMask.OnTap(Continue);
        speech = new(Node);
        ResetPoint();
    }

    /// <summary>The gesture that the hand shows: a tap, or a drag between two points. None while there is nothing to do.</summary>
    public (Vector2 From, Vector2? To)? Gesture => start is null ? null : (start(), goal?.Invoke());

    /// <summary>Whether a speech is open and waits for a tap.</summary>
    public bool IsSpeechOpen => emoteMask.Active;

    /// <summary>Whether the player may do as they like.</summary>
    public bool IsFreePlay => GameManager.TutorialFree();

    /// <summary>All text currently shown.</summary>
    public string VisibleText => IsSpeechOpen ? speech.Message : telop.Node.Active ? telop.Text : "";

    public void SetPoint(string opeType, Position? cell, UnitParams? unit)
    {
        switch (opeType)
        {
            case TutorialRowType.END_BUTTON:
                PointAt(CanvasEndButton.Container, CanvasEndButton.Container);
                break;
            case TutorialRowType.FORMATION_BUTTON:
                PointAt(FormationWindow.OpenButton, FormationWindow.OpenButton);
                break;
            case TutorialRowType.FORMATION_ACTIVATE:
                PointAt(FormationWindow.CallButton, FormationWindow.Panel);
                break;
            case TutorialRowType.TARGET_SELECT when cell is { } target: // the choice has already lit it
                start = () => GetCenter(target);
                break;
            case TutorialRowType.TAP_FIELD when cell is { } target:
                Highlight([target]);
                start = () => GetCenter(target);
                break;
            case TutorialRowType.TAP_CARD when unit is not null:
                HighlightUnit(unit, null);
                start = () => GetCenter(unit);
                break;
            case not (TutorialRowType.TAP_FIELD or TutorialRowType.TAP_CARD or TutorialRowType.TARGET_SELECT) when cell is { } target && unit is not null:
                HighlightUnit(unit, target);
                (start, goal) = (() => GetCenter(unit), () => GetCenter(target));
                break;
        }
        tapCursor.Node.Active = start is not null && goal is null;
        // If the target is up there itself, the sheet moves below it and the hand.
        telop.Node.Position = new(0, start is not null && start().Y is var height and > TelopY - TelopMargin ? height - HandOffset : TelopY);
        OnUpdate();
    }

    public void ResetPoint()
    {
        (start, goal, arrowPath, isDimmed) = (null, null, default, false);
        guideArrow.Stop();
        tapCursor.Node.Active = telop.Node.Active = false;
        foreach (var restore in lit)
            restore();
        lit.Clear();
    }

    public void ViewTelop(string text)
    {
        telop.Node.Active = true;
        telop.SetText(text);
    }

    public void Highlight(IReadOnlyCollection<Position> cells)
    {
        (isDimmed, isAboutLowerHalf) = (true, cells.Contains(GameManager.GetMyLeader().GetCurrentPosition()));
        foreach (var cell in cells)
            Lift(BattleField.GetField(cell)!.Node);
        LiftUnits(unit => cells.Contains(unit.GetCurrentPosition()));
    }

    public void ViewEmote(DialogTips dialog)
    {
        (isDimmed, speechStartTime, emoteMask.Active) = (true, Stage.Clock.Now, true);
        speech.Show(dialog, isAboutLowerHalf);
    }

    public void ReleaseEmote()
    {
        emoteMask.Active = false;
        speech.Close();
    }

    /// <summary>Follows the cards and the window, which can move. Hides all hints while the battle shows something.</summary>
    protected override void OnUpdate()
    {
        if (!BattleCommandManager.EndCommand() && start is not null)
            ResetPoint();
        if (isDimmed)
            lastDimmedTime = Stage.Clock.Now;
        var targetOpacity = BattleCommandManager.EndCommand() && Stage.Clock.Now - lastDimmedTime < HoldSeconds ? 1 : 0;
        veil.Opacity += Math.Clamp(targetOpacity - veil.Opacity, -Stage.Clock.Delta / FadeSeconds, Stage.Clock.Delta / FadeSeconds);
        // Hints make way for the player's finger.
        pointers.Opacity = Stage.Pointer.IsDown ? 0 : 1;
        if (Gesture is not { } gesture)
            return;
        if (gesture.To is not { } end)
            tapCursor.Node.Position = gesture.From;
        else if (arrowPath != (gesture.From, end))
        {
            arrowPath = (gesture.From, end);
            guideArrow.UpdatePosition(gesture.From, end, viewarrow: true);
            guideArrow.Play(viewarrow: true);
        }
    }

    protected override void OnDestroy()
    {
        lit.Clear(); // destroyed with the screen
        base.OnDestroy();
    }

    void Continue()
    {
        if (!BattleCommandManager.EndCommand() || Stage.Clock.Now - speechStartTime < MinSpeechSeconds)
            return;
        SoundManager.PlaySE(SE.Accept);
        GameManager.Tutorial!.EmoteEnd();
    }

    void PointAt(Node button, Node panel)
    {
        isDimmed = true;
        Lift(panel);
        start = () => button.Bounds.Center;
    }

    void HighlightUnit(UnitParams unit, Position? target)
    {
        isDimmed = true;
        if (target is { } cell)
        {
            var highlight = new TargetHighlight(BattleField.GetField(cell)!) { IsHovered = true };
            lit.Add(highlight.Destroy);
        }
        if (unit.GetUnitStatus() == UNIT_STATUS.HAND)
            Lift(unit.GetView().Node);
        LiftUnits(other => other == unit || other.GetCurrentPosition() == target);
    }

    /// <summary>Lifts all units, since others may cover those that are meant, but leaves the others dark.</summary>
    void LiftUnits(Func<UnitParams, bool> isHighlighted)
    {
        foreach (var unit in GameManager.GetUnitsOnField())
            lit.Add(new LiftedUnit(unit, FieldUnitCursor.FindStand(unit), isHighlighted(unit)).Restore);
    }

    void Lift(Node node) => lit.Add(new Canvas(node) { Order = ChoiceScreen.LiftedOrder }.Destroy);

    Vector2 GetCenter(UnitParams unit) => unit.GetUnitStatus() == UNIT_STATUS.HAND ? unit.GetView().Node.Bounds.Center : GetCenter(unit.GetCurrentPosition());

    Vector2 GetCenter(Position cell) => BattleField.GetField(cell)!.Node.Bounds.Center;
}
