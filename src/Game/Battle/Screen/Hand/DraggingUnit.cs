using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>What the player has in his fingers, and the cursor on the board.</summary>
sealed class DraggingUnit : BattlePart, IDraggingUnit
{
    readonly Image cursor;
    readonly Image dragged;
    Position? tapPoint;

    public DraggingUnit(Node node) : base(node)
    {
        Stage.Put<IDraggingUnit>(this);
        Stage.Put(this);
        cursor = new Image(new Node("BoardCursor", Stage.One<CameraUtil>().World) { Size = new(2.2f), Rotation = new(90, 0, 0), Active = false }) { TakesInput = false };
        cursor.Show("", "cursor");
        dragged = new Image(new Node("Dragged", node) { Size = CardView.Size * 1.4f, Active = false }) { TakesInput = false };
    }

    /// <summary>The unit or card that is dragged.</summary>
    public UnitParams? GetUnitParams { get; private set; }

    public bool ActiveCursor
    {
        get => cursor.Node.Active;
        set => cursor.Node.Active = value;
    }

    public void CursorColor(bool green) => cursor.Tint = green ? Color.White : Colours.Vermilion;

    public void UpdateCursorPos(Position cell) => cursor.Node.WorldPosition = BattleField.GetBattleFiledPosition(cell) + new Vector3(0, 0.05f, 0);

    public void UpdateCursorPos(UnitParams unit) => UpdateCursorPos(unit.GetCurrentPosition());

    public async Task MoveCursorPos(IReadOnlyList<Position> route, bool battle)
    {
        CursorColor(true);
        for (var i = 0; i < route.Count; i++)
        {
            CursorColor(!battle || i < route.Count - 1);
            UpdateCursorPos(route[i]);
            await Seconds(0.2f);
        }
        if (route.Count == 1)
            await Seconds(0.75f);
    }

    public Task MoveCursorPos(Position cell) => MoveCursorPos([cell], false);

    /// <summary>Takes a card or unit into the fingers. Of a card its picture follows them.</summary>
    public void Take(UnitParams unit)
    {
        GetUnitParams = unit;
        if (unit.GetUnitStatus() != UNIT_STATUS.HAND)
            return;
        dragged.Show(unit.GetCardData().AssetBundleCard(), $"{unit.GetCardData().AssetCard()}_small");
    }

    public void Follow(Vector2 point) => dragged.Node.Position = point + new Vector2(0, 40);

    public void Release()
    {
        GetUnitParams = null;
        dragged.Node.Active = false;
    }

    /// <summary>Whether a cell asks for the second tap.</summary>
    public bool TapCursorActive => tapPoint is not null;

    /// <summary>Asks for the second tap on a cell.</summary>
    public void TapCursor(Position cell) => tapPoint = cell;

    public bool CheckTapPoint(Position cell) => tapPoint == cell;

    public void TapCursorRelease() => tapPoint = null;

    /// <summary>The card leaves the hand, or comes back into it. Of one that cannot be played only the reason is shown.</summary>
    public void SetCardView(bool show) => dragged.Node.Active = show;

    /// <summary>Shows a card large, with what it can do and the button that plays it.</summary>
    public void TapViewCard(UnitParams card)
    {
    }

    public void ReleaseTapCard()
    {
    }

    public void TapMode(bool on)
    {
    }
}
