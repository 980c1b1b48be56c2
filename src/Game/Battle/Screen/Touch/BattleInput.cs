using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Turns touches into operations.</summary>
sealed class BattleInput : BattlePart
{
    public BattleInput(Node node) : base(node) => Stage.Put(this);

    bool IsMyTurn => BattleData.turnPlayer == BattleData.myActor && !BattleOperationCore.WaitOperation && !GameManager.CheckFinishGame();

    public void OnPointerClick(Node element)
    {
        switch (element.Name)
        {
            case "Button_InitializeDrawAccept":
                InitializeDraw.Accept();
                break;
            case "Button_TurnEnd":
                if (BattleOperationCore.WaitOperation)
                    break;
                SoundManager.PlaySE(SE.Accept);
                GameManager.EndTurn();
                break;
        }
    }

    public void OnPointerDown(Node element)
    {
        if (UnitAt(element) is not { } unit)
            return;
        if (!InitializeDraw.CheckFinish())
        {
            SoundManager.PlaySE(SE.Touch);
            InitializeDraw.OnPointerDown(unit);
        }
    }

    public void OnBeginDrag(Node element, Pointer pointer)
    {
        if (!InitializeDraw.CheckFinish() || !IsMyTurn || UnitAt(element) is not { } unit || unit.qaUnit.owner != BattleData.myActor)
            return;
        DraggingUnit.Take(unit);
        if (unit.GetUnitStatus() == UNIT_STATUS.HAND)
            BattleField.GetDepartureField(BattleData.myActor, TileLayerLevel.SelectUnit);
        else
            BattleField.UpdateRenderRange(unit, TileLayerLevel.SelectUnit, onlyview: false, enemy: false, pre: false);
        OnDrag(pointer);
    }

    public void OnDrag(Pointer pointer) => DraggingUnit.Follow(pointer.Point);

    public void OnPointerEnter(Node element)
    {
        if (DraggingUnit.GetUnitParams is { } unit && BattleField.GetField(element) is { } cell)
            BattleField.UpdateCursorPosition(cell.Cell, unit);
    }

    public void OnDrop(Node element)
    {
        if (DraggingUnit.GetUnitParams is not { } unit || BattleField.GetField(element) is not { } cell || !BattleField.CheckMove(cell.Cell))
            return;
        var range = BattleField.CheckRange(cell.Cell);
        BattleOperationCore.OperationCore(unit.GetUnitStatus() == UNIT_STATUS.HAND
            ? new OpUseCard(unit.GetUID(), cell.Cell, null)
            : range.type is RANGE_TYPE.INDIRECT_ATTACK or RANGE_TYPE.MOVE_INDIRECT_ATTACK
                ? new OpIndirectAttack(unit.GetUID(), GameManager.GetAllUnitsPos(cell.Cell)!.GetUID(), range.MovePos)
                : new OpMove(unit.GetUID(), cell.Cell.x, cell.Cell.y));
    }

    public void OnEndDrag()
    {
        DraggingUnit.Release();
        BattleField.ReleaseCursor();
        BattleField.ClearField(TileLayerLevel.SelectUnit);
        BattleField.ClearRangeMark();
        BattleField.ResetMoveFields();
    }

    UnitParams? UnitAt(Node element) =>
        element.GetAbove<UnitView>()?.Unit ?? (BattleField.GetField(element) is { } cell ? GameManager.GetAllUnitsPos(cell.Cell) : null);
}
