namespace Morvesk;

/// <summary>An attacker runs up to its target.</summary>
sealed class CommandPreBattle(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        if (unitValue is not [{ unit: { } attacker } first, { unit: { } target }, ..])
            return;
        BattleManager.PreloadFight(attacker, target);
        attacker.UpdateParam(first.value.units!);
        if (attacker.Owner != BattleData.myActor)
        {
            BattleField.UpdateRenderRange(attacker, TileLayerLevel.ActionUnit, onlyview: true, enemy: true, pre: true);
            DraggingUnit.ActiveCursor = true;
            await DraggingUnit.MoveCursorPos(BoardRoute.Create(attacker.previousPos, target.previousPos), battle: true);
        }
        await UnitActionController.BoradAttackMove(attacker, false, attacker.previousPos, target.previousPos);
        DraggingUnit.ActiveCursor = false;
        BattleField.ClearField(TileLayerLevel.ActionUnit);
    }
}
