using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>After a fight all units return to their places.</summary>
sealed class CommandAfterBattle(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        await Seconds(0.68f);
        if (unitValue is [{ unit: { } attacker } first, { unit: { } target } second, ..])
        {
            var (isAttackerOnBoard, isTargetOnBoard) = (IsOnBoard(first), IsOnBoard(second));
            if (isAttackerOnBoard && isTargetOnBoard)
                await MoveBack(attacker);
            if (isAttackerOnBoard)
                FaceForward(attacker, first);
            if (isTargetOnBoard)
                FaceForward(target, second);
        }
        UpdateUnits();
        CanvasForecastUI.SetActive(false);
        BattleField.ClearField(TileLayerLevel.ActionUnit);
    }

    async Task MoveBack(UnitParams attacker)
    {
        // The player may have moved it again by now.
        var cell = attacker.previousPos;
        BattleField.SetTileColor(TileColor.COLOR_MOVE, cell, TileLayerLevel.ActionUnit);
        await UnitActionController.BoradAttackMove(attacker, true, cell);
        UnitSpawnController.SetUnitPosition(attacker, cell);
    }

    void FaceForward(UnitParams unit, UnitValue value) => Run(() => UnitActionController.UnitForwardRotate(unit, value.value.units!.owner));

    static bool IsOnBoard(UnitValue value) => value.value.units?.status == UNIT_STATUS.FIELD;
}
