using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

// Cards and units that follow the finger.
sealed partial class BattleInput
{
    /// <summary>Below it a card is still in the hand.</summary>
    const float HandEdge = -250;

    /// <summary>A finger trembles. So far it must move before a unit is dragged and not only tapped.</summary>
    const float Trembling = 50;

    bool isDragged;
    Position? over;

    public void OnBeginDrag(Pointer pointer)
    {
        (isDragged, over) = (false, null);
        if (pressed is not { } unit || !CanAct || TargetUI.TapActive)
            return;
        DraggingUnit.Take(unit);
        OnDrag(pointer);
    }

    public void OnDrag(Pointer pointer)
    {
        if (DraggingUnit.GetUnitParams is not { } unit)
            return;
        var isCard = unit.GetUnitStatus() == UNIT_STATUS.HAND;
        DraggingUnit.Follow(pointer.Point);
        if (isCard)
            DraggingUnit.SetCardView(pointer.Point.Y > HandEdge);
        if (!isDragged && (isCard ? pointer.Point.Y > HandEdge : Vector2.Distance(pointer.Point, pointer.PressPoint) > Trembling))
        {
            isDragged = true;
            UnitStatus.Reset();
        }
        if (isDragged)
            Hover(unit, pointer.Over is { } element && finger.Touches(element) ? finger.Cell : null);
    }

    public void OnDrop(Node element)
    {
        if (isDragged && DraggingUnit.GetUnitParams is { } unit && finger.Touches(element) && finger.Cell is { } cell)
            SetOperationOnAccept(unit, cell);
    }

    public void OnEndDrag()
    {
        if (isDragged)
            Reset();
        else
            DraggingUnit.Release();
        isDragged = false;
    }

    /// <summary>What would come of letting go there.</summary>
    void Hover(UnitParams unit, Position? place)
    {
        if (place == over)
            return;
        over = place;
        if (place is not { } cell)
        {
            BattleField.ReleaseCursor();
            return;
        }
        if (unit.GetUnitStatus() == UNIT_STATUS.HAND && BattleField.HasTargets)
        {
            LightTargets(unit);
            BattleField.RenderAbilityPosition(cell, unit);
        }
        BattleField.UpdateCursorPosition(cell, unit);
    }
}
