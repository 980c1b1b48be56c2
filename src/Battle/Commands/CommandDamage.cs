using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Turns two units to face each other.</summary>
sealed class CommandDamage(Node node) : BattleCommandBase(node)
{
    FightKind Kind => (FightKind)param;

    public override async Task LogCoroutineCommand()
    {
        if (unitValue is not [{ unit: { } attacker }, { unit: { } target }, ..])
            return;
        BattleManager.PreloadFight(attacker, target);
        var needsPreview = !DraggingUnit.ActiveCursor && IsPreviewed(attacker);
        if (needsPreview)
            await MoveCursor(attacker, target);
        (BattleData.range, BattleData.fighters) = (GetRange(attacker, target), [attacker, target]);
        UnitActionController.BoradRotate(attacker, attacker.previousPos, target.previousPos);
        UnitActionController.BoradRotate(target, target.previousPos, attacker.previousPos);
        DraggingUnit.CursorColor(true);
        if (needsPreview)
            DraggingUnit.ActiveCursor = false;
        BattleField.ClearField(TileLayerLevel.ActionUnit);
        target.ClearHitMark();
        CameraUtil.LookAtMove(target.previousPos);
    }

    bool IsPreviewed(UnitParams attacker) =>
        Kind == FightKind.Forced || Kind != FightKind.Breakthrough && attacker.Owner != BattleData.myActor;

    async Task MoveCursor(UnitParams attacker, UnitParams target)
    {
        BattleField.UpdateRenderRange(attacker, TileLayerLevel.ActionUnit, onlyview: true, enemy: true, pre: true);
        target.HitMarkActive(taunt: false, range: Kind == FightKind.Shot);
        if (Kind is not (FightKind.Shot or FightKind.Forced))
            return;
        DraggingUnit.ActiveCursor = true;
        await DraggingUnit.MoveCursorPos(BoardRoute.Create(attacker.previousPos, target.previousPos), battle: true);
    }

    /// <summary>
    /// The record says whether it was a shot: the engine has run ahead, and a shooter may have spent its shots by now. Or it could have shot, but
    /// struck at close range.
    /// </summary>
    QaUnitRange GetRange(UnitParams attacker, UnitParams target)
    {
        var range = Array.Find(attacker.qaUnit.EnableRange(), entry => entry.Pos == target.previousPos);
        range.type = Kind switch
        {
            FightKind.Shot when range.type < RANGE_TYPE.INDIRECT => RANGE_TYPE.INDIRECT_ATTACK,
            not (FightKind.Shot or FightKind.Forced) when range.type >= RANGE_TYPE.INDIRECT => RANGE_TYPE.ATTACK,
            _ => range.type,
        };
        return range;
    }
}
