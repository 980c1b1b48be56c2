using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Moves units. For an opponent's unit, the destination is shown first.</summary>
sealed class CommandMove(Node node) : BattleCommandBase(node)
{
    // On their own turn, players may have selected a unit while others are still being pushed, and need its markers.
    bool IsOpponentsTurn => SnapshotAfterOperation.TurnPlayer != BattleData.myActor;

    public override async Task LogCoroutineCommand()
    {
        foreach (var value in unitValue)
        {
            if (value.unit is { IsSpell: false } unit)
                await Play(unit, value.value);
        }
    }

    async Task Play(UnitParams unit, QaValue value)
    {
        var target = value.move ?? unit.GetCurrentPosition();
        var route = BoardRoute.Create(unit.previousPos, target);
        if (IsMine)
            FieldUnitCursor.SetSelectCursor(0, target);
        if (!unit.ShownRecord.Hukuhei())
        {
            BattleField.SetTileColor(TileColor.COLOR_MOVE, target, TileLayerLevel.ActionUnit);
            if (unit.Owner != BattleData.myActor)
                await PreviewMove(unit, route);
        }
        if (unit.previousPos != target || unit.GetCardData().attribute == SoldierKind.Leader)
            await Move(unit, value, route);
        unit.previousPos = target;
        DraggingUnit.ActiveCursor = false;
        await Seconds(0.5f);
        if (IsOpponentsTurn)
            PPBonus.ReleaseView();
        BattleField.ClearField(TileLayerLevel.ActionUnit);
    }

    async Task PreviewMove(UnitParams unit, List<Position> route)
    {
        // Newly played units "move" to their own cell.
        if (IsOpponentsTurn && route.Count > 1)
            PPBonus.ShowEdgeOutcome(unit.ShownRecord, route[^1]);
        BattleField.UpdateRenderRange(unit, TileLayerLevel.ActionUnit, onlyview: true, enemy: true, pre: true);
        DraggingUnit.ActiveCursor = true;
        await DraggingUnit.MoveCursorPos(route, battle: false);
    }

    async Task Move(UnitParams unit, QaValue value, List<Position> route)
    {
        SoundManager.PlaySE(unit.model?.move_se ?? 0);
        await UnitActionController.BoradStraightMove(unit, route);
        await UnitActionController.UnitForwardRotate(unit, value.units!.owner);
    }
}
