namespace Morvesk;

/// <summary>Shows what an effect does to a unit: losses, gains, and where it goes.</summary>
sealed class PlayEffectAbility : BattlePart, IPlayEffectAbility
{
    public PlayEffectAbility(Node node) : base(node)
    {
        Stage.Put<IPlayEffectAbility>(this);
        Stage.Put(this);
    }

    public async Task PlayingAbility(AbilityPlayBase timeline, UnitValue value, BattleCommandBase command)
    {
        if (value is not { unit: { IsShown: true } unit, value: { units: { } record } change })
            return;
        if (change.hpDown is > 0 and var loss)
        {
            DamageView.CreateDamage(loss, unit);
            UnitActionController.BoardDamage(unit);
            unit.DamageScale();
        }
        if (change.hpUp is > 0 and var gain)
        {
            BuffView.CreateBuff(gain, unit, true);
            unit.DamageScale();
        }
        unit.UpdateParam(record);
        if (change.move is { } cell && cell != unit.previousPos)
        {
            var from = unit.previousPos;
            unit.previousPos = cell;
            await UnitActionController.BoradStraightMove(unit, [from, cell]);
            await UnitActionController.UnitForwardRotate(unit, record.owner);
        }
    }
}
