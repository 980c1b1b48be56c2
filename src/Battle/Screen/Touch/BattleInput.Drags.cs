using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

// Drags cards and units with the finger.
sealed partial class BattleInput
{
    /// <summary>Below this height a card is still in the hand.</summary>
    const float HandEdge = -250;

    /// <summary>Fingers tremble. A shorter movement is a tap, not a drag.</summary>
    public const float DragThreshold = 50;

    bool isDragging;

    public void OnBeginDrag(Node element, Pointer pointer)
    {
        (hasDragBegun, isDragging, dropCell) = (true, false, null);
        TargetUI.OnBeginDrag(element);
        if (lastPressed is not { } unit || !CanAct || TargetUI.TapActive)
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
        if (!isDragging && (isCard ? pointer.Point.Y > HandEdge : Vector2.Distance(pointer.Point, pointer.PressPoint) > DragThreshold))
        {
            isDragging = true;
            UnitStatus.Reset();
        }
        if (isDragging)
            Hover(unit, pointer.TouchedNode is { } element && finger.IsBoardElement(element) ? finger.Target : null);
    }

    public void OnDrop(Node element)
    {
        if (!isDragging || DraggingUnit.GetUnitParams is not { } unit)
            return;
        // The unit under the finger may have moved since.
        var cell = finger.IsBoardElement(element) ? dropCell ?? finger.Target : null;
        if (TargetUI.TapActive)
            DropOnTarget(cell);
        else if (cell is { } position)
        {
            var obstacle = CanAct && !BattleField.CheckMove(position) ? Obstacle.GetReasonId(unit, position) : "";
            SetOperationOnAccept(unit, position);
            if (obstacle.Length > 0)
                DraggingUnit.ShowRefusal(obstacle);
        }
    }

    public void OnEndDrag()
    {
        TargetUI.OnEndDrag();
        if (isDragging)
            Reset();
        else if (DraggingUnit.GetUnitParams is not null)
            DraggingUnit.Release(); // the finger has only trembled, so whatever it tapped stays selected
        hasDragBegun = isDragging = false;
    }

    /// <summary>Shows what would happen on letting go there.</summary>
    void Hover(UnitParams unit, Position? position)
    {
        if (position == dropCell)
            return;
        dropCell = position;
        if (TargetUI.TapActive || unit.IsSpell && unit.CanBePlayed() && position is not null && AskForTargets(unit))
        {
            TargetUI.Hover(position);
            return;
        }
        if (position is not { } cell)
        {
            BattleField.ReleaseCursor();
            return;
        }
        if (unit.qaUnit.status == UNIT_STATUS.HAND && BattleField.HasTargets)
        {
            HighlightTargets(unit);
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
