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
    const float Seconds = 0.2f, Rest = 0.35f;

    const float TelopHeight = 424, TelopReach = 130, HandReach = 475;

    /// <summary>Seconds before a tap can end a speech. Three quick taps skip only one.</summary>
    const float ShortestSpeech = 0.4f;

    readonly Group veil, pointers;
    readonly TutorialGuideArrow guideArrow;
    readonly DoTutorialTap tapCursor;
    readonly TutorialTelop telop;
    readonly TutorialSpeech speech;
    readonly Node emoteMask;

    /// <summary>Actions that return lifted elements to the dark.</summary>
    readonly List<Action> lit = [];

    Func<Vector2>? start, goal;
    (Vector2, Vector2) way;
    bool isDark, isAboutBelow;
    double lastDark = double.NegativeInfinity, spokenAt;

    public TutorialCursor(Node parent) : base(new Node("TutorialCursor", parent).Fill())
    {
        Stage.Put<ITutorialCursor>(this);
        Stage.Put(this);
        veil = new(new Node("Veil", Node) { Size = WindowArea.LargestCanvas }) { Opacity = 0, BlocksInput = false };
        _ = new Canvas(veil.Node) { Order = ChoiceScreen.Dark };
        _ = new Image(new Node("Dark", veil.Node).Fill()) { Tint = Colours.Lacquer with { A = ChoiceScreen.Darkness }, TakesInput = false };
        pointers = new(new Node("Pointers", Node).Fill()) { BlocksInput = false };
        guideArrow = TutorialManager.GetTutorialGuide(pointers.Node);
        tapCursor = TutorialManager.GetTutorialTap(pointers.Node);
        tapCursor.Node.Angle = 180; // it comes from below, like the player's own hand
        telop = new(Node.Place(0, 0, "Telop"));
        _ = new Group(telop.Node) { BlocksInput = false };
        _ = new Canvas(telop.Cords) { Order = ChoiceScreen.Dark }; // keeps the hand in front of the cords
        emoteMask = new Node("EmoteMask", Node) { Size = WindowArea.LargestCanvas, Active = false };
        _ = new Zone(emoteMask);
        emoteMask.OnTap(GoOn);
        speech = new(Node);
        ResetPoint();
    }

    /// <summary>The gesture that the hand shows: a tap, or a drag between two points. None while there is nothing to do.</summary>
    public (Vector2 From, Vector2? To)? Gesture => start is null ? null : (start(), goal?.Invoke());

    /// <summary>Whether a speech is open and waits for a tap.</summary>
    public bool IsSpeaking => emoteMask.Active;

    /// <summary>Whether the player may do as they like.</summary>
    public bool IsFree => GameManager.TutorialFree();

    /// <summary>All text currently shown.</summary>
    public string Words => IsSpeaking ? speech.Words : telop.Node.Active ? telop.Words : "";

    public void SetPoint(string opeType, Position? cell, UnitParams? unit)
    {
        switch (opeType)
        {
            case RowType.END_BUTTON:
                Tap(CanvasEndButton.Place, CanvasEndButton.Place);
                break;
            case RowType.FORMATION_BUTTON:
                Tap(FormationWindow.OpenPlace, FormationWindow.OpenPlace);
                break;
            case RowType.FORMATION_ACTIVATE:
                Tap(FormationWindow.CallPlace, FormationWindow.Panel);
                break;
            case RowType.TARGET_SELECT when cell is { } target: // the choice has already lit it
                start = () => PlaceOf(target);
                break;
            case RowType.TAP_FIELD when cell is { } target:
                Light([target]);
                start = () => PlaceOf(target);
                break;
            case RowType.TAP_CARD when unit is not null:
                LightWay(unit, null);
                start = () => PlaceOf(unit);
                break;
            case not (RowType.TAP_FIELD or RowType.TAP_CARD or RowType.TARGET_SELECT) when cell is { } target && unit is not null:
                LightWay(unit, target);
                (start, goal) = (() => PlaceOf(unit), () => PlaceOf(target));
                break;
        }
        tapCursor.Node.Active = start is not null && goal is null;
        // If the target is up there itself, the sheet moves below it and the hand.
        telop.Node.Position = new(0, start is not null && start().Y is var height and > TelopHeight - TelopReach ? height - HandReach : TelopHeight);
        OnUpdate();
    }

    public void ResetPoint()
    {
        (start, goal, way, isDark) = (null, null, default, false);
        guideArrow.Stop();
        tapCursor.Node.Active = telop.Node.Active = false;
        foreach (var putBack in lit)
            putBack();
        lit.Clear();
    }

    public void ViewTelop(string text)
    {
        telop.Node.Active = true;
        telop.SetText(text);
    }

    public void Light(IReadOnlyCollection<Position> cells)
    {
        (isDark, isAboutBelow) = (true, cells.Contains(GameManager.GetMyLeader().GetCurrentPosition()));
        foreach (var cell in cells)
            Lift(BattleField.GetField(cell)!.Node);
        LiftUnits(unit => cells.Contains(unit.GetCurrentPosition()));
    }

    public void ViewEmote(DialogTips dialog)
    {
        (isDark, spokenAt, emoteMask.Active) = (true, Stage.Clock.Now, true);
        speech.Say(dialog, isAboutBelow);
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
        if (isDark)
            lastDark = Stage.Clock.Now;
        var wanted = BattleCommandManager.EndCommand() && Stage.Clock.Now - lastDark < Rest ? 1 : 0;
        veil.Opacity += Math.Clamp(wanted - veil.Opacity, -Stage.Clock.Delta / Seconds, Stage.Clock.Delta / Seconds);
        // Hints make way for the player's finger.
        pointers.Opacity = Stage.Pointer.IsDown ? 0 : 1;
        if (Gesture is not { } gesture)
            return;
        if (gesture.To is not { } end)
            tapCursor.Node.Position = gesture.From;
        else if (way != (gesture.From, end))
        {
            way = (gesture.From, end);
            guideArrow.UpdatePosition(gesture.From, end, viewarrow: true);
            guideArrow.Play(viewarrow: true);
        }
    }

    protected override void OnDestroy()
    {
        lit.Clear(); // destroyed with the screen
        base.OnDestroy();
    }

    void GoOn()
    {
        if (!BattleCommandManager.EndCommand() || Stage.Clock.Now - spokenAt < ShortestSpeech)
            return;
        SoundManager.PlaySE(SE.Accept);
        GameManager.Tutorial!.EmoteEnd();
    }

    void Tap(Node button, Node whole)
    {
        isDark = true;
        Lift(whole);
        start = () => button.Bounds.Center;
    }

    void LightWay(UnitParams unit, Position? target)
    {
        isDark = true;
        if (target is { } cell)
        {
            var light = new TargetLight(BattleField.GetField(cell)!) { IsPointedAt = true };
            lit.Add(light.Destroy);
        }
        if (unit.GetUnitStatus() == UNIT_STATUS.HAND)
            Lift(unit.Look().Node);
        LiftUnits(other => other == unit || other.GetCurrentPosition() == target);
    }

    /// <summary>Lifts all units, since others may cover those that are meant, but leaves the others dark.</summary>
    void LiftUnits(Func<UnitParams, bool> isMeant)
    {
        foreach (var unit in GameManager.UnitsOnField())
            lit.Add(new LiftedUnit(unit, FieldUnitCursor.StandOf(unit), isMeant(unit)).Return);
    }

    void Lift(Node node) => lit.Add(new Canvas(node) { Order = ChoiceScreen.Lit }.Destroy);

    Vector2 PlaceOf(UnitParams unit) => unit.GetUnitStatus() == UNIT_STATUS.HAND ? unit.Look().Node.Bounds.Center : PlaceOf(unit.GetCurrentPosition());

    Vector2 PlaceOf(Position cell) => BattleField.GetField(cell)!.Node.Bounds.Center;
}
