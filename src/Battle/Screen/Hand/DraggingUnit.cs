using System.Numerics;
using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>The dragged card or unit, and the cursors on the board: the player's own, and one that follows what the battle is showing.</summary>
sealed class DraggingUnit : BattlePart, IDraggingUnit
{
    const float AboveCard = 66;

    readonly BoardCursor cursor, guide;
    readonly TapMarker tapMarker;
    readonly DraggedCard dragged;
    readonly RefusalNote refusal;
    readonly CenterCardData tapCard;
    (UnitParams? Card, Vector2 Point, double Time) dropped;

    public DraggingUnit(Node node) : base(node)
    {
        Stage.Put<IDraggingUnit>(this);
        Stage.Put(this);
        guide = new(CameraUtil.World);
        cursor = new(CameraUtil.World);
        tapMarker = new(node);
        dragged = new(node);
        refusal = new(node);
        tapCard = new(node);
    }

    /// <summary>Where the player has just dropped a card. If it is played, its animation starts there.</summary>
    public Vector2? DropPoint(UnitParams card) => dropped.Card == card && Stage.Clock.RealNow - dropped.Time < 1 ? dropped.Point : null;

    /// <summary>The unit or card being dragged.</summary>
    public UnitParams? GetUnitParams { get; private set; }

    public bool ActiveCursor
    {
        get => cursor.Active;
        set => cursor.Active = value;
    }

    public void CursorColor(bool green) => cursor.SetColor(green);

    public void UpdateCursorPos(Position cell) => cursor.MoveTo(BattleField.GetBattleFiledPosition(cell));

    bool IDraggingUnit.ActiveCursor
    {
        get => guide.Active;
        set => guide.Active = value;
    }

    void IDraggingUnit.CursorColor(bool green) => guide.SetColor(green);

    void IDraggingUnit.UpdateCursorPos(UnitParams unit) => Guide(unit.previousPos);

    async Task IDraggingUnit.MoveCursorPos(IReadOnlyList<Position> route, bool battle)
    {
        for (var i = 0; i < route.Count; i++)
        {
            guide.SetColor(!battle || i < route.Count - 1);
            await MoveCursorPos(route[i]);
        }
        if (route.Count <= 1)
            await Seconds(0.75f);
    }

    public async Task MoveCursorPos(Position cell)
    {
        Guide(cell);
        await Seconds(0.2f);
    }

    /// <summary>Picks up a card or unit.</summary>
    public void Take(UnitParams unit)
    {
        Release();
        refusal.SetView(false);
        GetUnitParams = unit;
        if (unit.GetUnitStatus() == UNIT_STATUS.HAND)
            dragged.SetCard(unit);
    }

    public void Follow(Vector2 point)
    {
        dragged.Follow(point);
        refusal.Follow(point);
    }

    /// <summary>Shows the card at the finger, or puts it back into the hand. If it cannot be played, shows only the reason.</summary>
    public void SetCardView(bool show)
    {
        if (GetUnitParams is not { } card)
            return;
        var isPlayable = refusal.Explain(card);
        refusal.SetView(show && !isPlayable);
        dragged.SetView(show && isPlayable);
        card.Look().SetCardTaken(show && isPlayable);
    }

    /// <summary>If a tapped card cannot be played, shows the reason at the finger.</summary>
    public void Refuse(UnitParams card, Vector2 point)
    {
        if (refusal.Explain(card))
            return;
        refusal.Follow(point + new Vector2(0, AboveCard));
        refusal.ShowAWhile();
    }

    /// <summary>Explains why something cannot go where it was dropped.</summary>
    /// <param name="reason">The id of a text.</param>
    public void Refuse(string reason) => refusal.Say(Game(reason));

    /// <summary>Explains the terrain of a tapped cell, at the finger.</summary>
    public void Explain(BoardObject ground, Vector2 point)
    {
        refusal.Follow(point);
        refusal.Say($"{ground.name}: {ground.description}");
    }

    public void Release()
    {
        if (dragged.Node.Active && GetUnitParams is { } card)
        {
            dropped = (card, dragged.Middle, Stage.Clock.RealNow);
            _ = Run(() => LetGo(card));
        }
        GetUnitParams = null;
        refusal.GoSoon();
        TapCursorRelease();
    }

    /// <summary>Whether a cell is waiting for a second tap.</summary>
    public bool TapCursorActive => tapMarker.Cell is not null;

    /// <summary>Asks for a second tap on a cell.</summary>
    public void TapCursor(Position cell) => tapMarker.Show(cell, TargetUI.TapActive ? RANGE_TYPE.ATTACK : BattleField.CheckRange(cell).type);

    public bool CheckTapPoint(Position cell) => tapMarker.Cell == cell;

    public void TapCursorRelease() => tapMarker.Hide();

    /// <summary>Shows a card large, with its abilities and the button that plays it.</summary>
    public void TapViewCard(UnitParams card)
    {
        refusal.SetView(false);
        if (GameManager.Shows(BattleExtras.CardDetail))
            tapCard.SetData(card);
    }

    /// <summary>The large card, if one is open.</summary>
    public CenterCardData? LargeCard => tapCard.Card is null ? null : tapCard;

    public void ReleaseTapCard() => tapCard.ResetCard();

    public void TapMode(bool on)
    {
        if (on)
            return;
        TapCursorRelease();
        refusal.SetView(false);
    }

    void Guide(Position cell) => guide.MoveTo(BattleField.GetBattleFiledPosition(cell));

    /// <summary>Returns the card to the hand, unless it is played now.</summary>
    async Task LetGo(UnitParams card)
    {
        await NextFrame;
        // The card stays where it was dropped until the room has answered.
        await Until(() => !BattleOperationCore.WaitOperation);
        if (GetUnitParams is null && card.qaUnit.status == UNIT_STATUS.HAND)
            await dragged.FlyBack(Flat(card.Look().Node.WorldPosition));
        // The player may have picked it up again.
        if (GetUnitParams != card)
            card.Look().SetCardTaken(false);
        if (GetUnitParams is null)
            dragged.SetView(false);

        static Vector2 Flat(Vector3 place) => new(place.X, place.Y);
    }
}
