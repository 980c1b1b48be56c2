using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

// Cards and units that follow the finger.
sealed partial class BattleInput
{
    /// <summary>Below it a card is still in the hand.</summary>
    const float HandEdge = -250;

    /// <summary>A finger trembles. So far it must move before a unit is dragged and not only tapped.</summary>
    public const float Trembling = 50;

    bool isDragged;

    public void OnBeginDrag(Node element, Pointer pointer)
    {
        (isHeld, isDragged, pointedAt) = (true, false, null);
        TargetUI.OnBeginDrag(element);
        if (pressed is not { } unit || !CanAct || TargetUI.TapActive)
            return;
        DraggingUnit.Take(unit);
        OnDrag(pointer);
    }

    public void OnDrag(Pointer pointer)
    {
        TargetUI.OnDrag(pointer);
        if (DraggingUnit.GetUnitParams is not { } unit)
            return;
        var isCard = unit.qaUnit.status == UNIT_STATUS.HAND;
        DraggingUnit.Follow(pointer.Point);
        if (isCard)
            DraggingUnit.SetCardView(pointer.Point.Y > HandEdge);
        if (!isDragged && (isCard ? pointer.Point.Y > HandEdge : Vector2.Distance(pointer.Point, pointer.PressPoint) > Trembling))
        {
            isDragged = true;
            UnitStatus.Reset();
        }
        if (isDragged)
            Hover(unit, pointer.Over is { } element && finger.Touches(element) ? finger.Target : null);
    }

    public void OnDrop(Node element)
    {
        if (!isDragged || DraggingUnit.GetUnitParams is not { } unit)
            return;
        // Whoever was seen there may have gone on since.
        var cell = finger.Touches(element) ? pointedAt ?? finger.Target : null;
        if (TargetUI.TapActive)
            DropOnTarget(cell);
        else if (cell is { } place)
        {
            var obstacle = CanAct && !BattleField.CheckMove(place) ? Obstacle.Between(unit, place) : "";
            SetOperationOnAccept(unit, place);
            if (obstacle.Length > 0)
                DraggingUnit.Refuse(obstacle);
        }
    }

    public void OnEndDrag()
    {
        TargetUI.OnEndDrag();
        if (isDragged)
            Reset();
        else if (DraggingUnit.GetUnitParams is not null)
            DraggingUnit.Release(); // the finger has only trembled, and what it has tapped stays as it is
        isHeld = isDragged = false;
    }

    /// <summary>What would come of letting go there.</summary>
    void Hover(UnitParams unit, Position? place)
    {
        if (place == pointedAt)
            return;
        pointedAt = place;
        if (TargetUI.TapActive || unit.IsSpell && unit.CanBePlayed() && place is not null && AskForTargets(unit))
        {
            TargetUI.Hover(place);
            return;
        }
        if (place is not { } cell)
        {
            BattleField.ReleaseCursor();
            return;
        }
        if (unit.qaUnit.status == UNIT_STATUS.HAND && BattleField.HasTargets)
        {
            LightTargets(unit);
            BattleField.RenderAbilityPosition(cell, unit);
        }
        BattleField.UpdateCursorPosition(cell, unit);
    }

    /// <summary>A treasure shows its targets as soon as it is over the board, and stays in the fingers.</summary>
    bool AskForTargets(UnitParams treasure)
    {
        if (!TargetUI.OpenTargetUI(treasure, Position.Default))
            return false;
        DraggingUnit.Take(treasure);
        DraggingUnit.SetCardView(true);
        DraggingUnit.Follow(Stage.Pointer.Point);
        return true;
    }

    /// <summary>Beside the board the player thinks better of it.</summary>
    void DropOnTarget(Position? cell)
    {
        if (cell is { } target)
            TargetUI.Drop(target);
        else
            TargetUI.CloseTargetUI();
    }
}
