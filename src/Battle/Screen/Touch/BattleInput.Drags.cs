using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

// Drags cards and units with the finger.
sealed partial class BattleInput
{
    /// <summary>Below this height a card is still in the hand.</summary>
    const float HandEdge = -250;

    /// <summary>Fingers tremble. A shorter movement is a tap, not a drag.</summary>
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
        // The unit under the finger may have moved since.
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
            DraggingUnit.Release(); // the finger has only trembled, so whatever it tapped stays selected
        isHeld = isDragged = false;
    }

    /// <summary>Shows what would happen on letting go there.</summary>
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

    /// <summary>Shows a treasure's targets as soon as it is over the board, and keeps it at the finger.</summary>
    bool AskForTargets(UnitParams treasure)
    {
        if (!TargetUI.OpenTargetUI(treasure, Position.Default))
            return false;
        DraggingUnit.Take(treasure);
        DraggingUnit.SetCardView(true);
        DraggingUnit.Follow(Stage.Pointer.Point);
        return true;
    }

    /// <summary>Dropping the card beside the board cancels the choice.</summary>
    void DropOnTarget(Position? cell)
    {
        if (cell is { } target)
            TargetUI.Drop(target);
        else
            TargetUI.CloseTargetUI();
    }
}
