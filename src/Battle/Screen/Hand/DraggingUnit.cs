using System.Numerics;
using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>The dragged card or unit, and the cursors on the board: the player's own, and one that follows what the battle is showing.</summary>
sealed class DraggingUnit : BattlePart, IDraggingUnit
{
    const float NoteOffset = 66;

    readonly BoardCursor cursor, battleCursor;
    readonly TapMarker tapMarker;
    readonly DraggedCard dragged;
    readonly RefusalNote refusal;
    readonly CenterCardData tapCard;
    (UnitParams? Card, Vector2 Point, double Time) dropped;

    public DraggingUnit(Node node) : base(node)
    {
        Stage.Register<IDraggingUnit>(this);
        Stage.Register(this);
        battleCursor = new(CameraUtil.World);
        cursor = new(CameraUtil.World);
        tapMarker = new(node);
        dragged = new(node);
        refusal = new(node);
        tapCard = new(node);
    }

    /// <summary>Where the player has just dropped a card. If it is played, its animation starts there.</summary>
    public Vector2? FindRecentDropPoint(UnitParams card) => dropped.Card == card && Stage.Clock.RealNow - dropped.Time < 1 ? dropped.Point : null;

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
        get => battleCursor.Active;
        set => battleCursor.Active = value;
    }

    void IDraggingUnit.CursorColor(bool green) => battleCursor.SetColor(green);

    void IDraggingUnit.UpdateCursorPos(UnitParams unit) => MoveBattleCursor(unit.previousPos);

    async Task IDraggingUnit.MoveCursorPos(IReadOnlyList<Position> route, bool battle)
    {
        for (var i = 0; i < route.Count; i++)
        {
            battleCursor.SetColor(!battle || i < route.Count - 1);
            await MoveCursorPos(route[i]);
        }
        if (route.Count <= 1)
            await Seconds(0.75f);
    }

    public async Task MoveCursorPos(Position cell)
    {
        MoveBattleCursor(cell);
        await Seconds(0.2f);
    }

    /// <summary>Picks up a card or unit.</summary>
    public void Take(UnitParams unit)
    {
        Release();
        refusal.SetVisible(false);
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
        var isPlayable = refusal.CheckPlayable(card);
        refusal.SetVisible(show && !isPlayable);
        dragged.SetVisible(show && isPlayable);
        card.GetView().SetCardFaded(show && isPlayable);
    }

    /// <summary>If a tapped card cannot be played, shows the reason at the finger.</summary>
    public void WarnIfUnplayable(UnitParams card, Vector2 point)
    {
        if (refusal.CheckPlayable(card))
            return;
        refusal.Follow(point + new Vector2(0, NoteOffset));
        refusal.ShowBriefly();
    }

    /// <summary>Explains why something cannot go where it was dropped.</summary>
    /// <param name="reasonId">The id of a text.</param>
    public void ShowRefusal(string reasonId) => refusal.Show(GetGameText(reasonId));

    /// <summary>Explains the terrain of a tapped cell, at the finger.</summary>
    public void ExplainTerrain(BoardObject ground, Vector2 point)
    {
        refusal.Follow(point);
        refusal.Show($"{ground.name}: {ground.description}");
    }

    public void Release()
    {
        if (dragged.Node.Active && GetUnitParams is { } card)
        {
            dropped = (card, dragged.Center, Stage.Clock.RealNow);
            _ = Run(() => ReturnToHand(card));
        }
        GetUnitParams = null;
        refusal.HideAfterReading();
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
        refusal.SetVisible(false);
        if (GameManager.IsAvailable(BattleExtras.CardDetail))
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
        BattleField.ReleaseCursor(); // with the forecast that asks for the second tap
        refusal.SetVisible(false);
    }

    void MoveBattleCursor(Position cell) => battleCursor.MoveTo(BattleField.GetBattleFiledPosition(cell));

    /// <summary>Returns the card to the hand, unless it is played now.</summary>
    async Task ReturnToHand(UnitParams card)
    {
        await NextFrame;
        // The card stays where it was dropped until the room has answered.
        await Until(() => !BattleOperationCore.WaitOperation);
        if (GetUnitParams is null && card.qaUnit.status == UNIT_STATUS.HAND)
            await dragged.FlyBack(ToVector2(card.GetView().Node.WorldPosition));
        // The player may have picked it up again.
        if (GetUnitParams != card)
            card.GetView().SetCardFaded(false);
        if (GetUnitParams is null)
            dragged.SetVisible(false);

        static Vector2 ToVector2(Vector3 position) => new(position.X, position.Y);
    }
}
