using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Two units face each other.</summary>
sealed class CommandDamage(Node node) : BattleCommandBase(node)
{
    // What param says.
    const int Breakthrough = 1, Shot = 2, EffectAttack = 3;

    public override async Task LogCoroutineCommand()
    {
        if (unitValue is not [{ unit: { } attacker }, { unit: { } target }, ..])
            return;
        BattleManager.Expect(attacker, target);
        var isShown = !DraggingUnit.ActiveCursor && IsPreviewed(attacker);
        if (isShown)
            await MoveCursor(attacker, target);
        BattleData.range = RangeBetween(attacker, target);
        UnitActionController.BoradRotate(attacker, attacker.previousPos, target.previousPos);
        UnitActionController.BoradRotate(target, target.previousPos, attacker.previousPos);
        DraggingUnit.CursorColor(true);
        if (isShown)
            DraggingUnit.ActiveCursor = false;
        BattleField.ClearField(TileLayerLevel.ActionUnit);
        target.ClearHitMark();
        CameraUtil.LookAtMove(target.GetCurrentPosition());
    }

    bool IsPreviewed(UnitParams attacker) =>
        param == EffectAttack || param != Breakthrough && attacker.qaUnit.owner != BattleData.myActor;

    async Task MoveCursor(UnitParams attacker, UnitParams target)
    {
        BattleField.UpdateRenderRange(attacker, TileLayerLevel.ActionUnit, onlyview: true, enemy: true, pre: true);
        target.HitMarkActive(taunt: false, range: param == Shot);
        if (param is not (Shot or EffectAttack))
            return;
        DraggingUnit.ActiveCursor = true;
        await DraggingUnit.MoveCursorPos(BoardRoute.Between(attacker.previousPos, target.previousPos), battle: true);
    }

    /// <summary>The engine has run ahead: a shooter may have spent his shots by now, so the record says that it was one.</summary>
    QaUnitRange RangeBetween(UnitParams attacker, UnitParams target)
    {
        var range = Array.Find(attacker.qaUnit.EnableRange(), entry => entry.Pos == target.previousPos);
        if (param == Shot && range.type < RANGE_TYPE.INDIRECT)
            range.type = RANGE_TYPE.INDIRECT_ATTACK;
        return range;
    }
}
