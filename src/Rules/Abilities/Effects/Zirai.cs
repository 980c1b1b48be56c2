namespace QaGameLib.BattleCore;

/// <summary>Mine: damages the targets, then the units around the first one.</summary>
sealed class Zirai : EffectBase
{
    public override void Excute()
    {
        var targets = Targets();
        if (targets.Length == 0)
            return;
        var damageByUnit = GetTargetDamages(targets, Value(0));
        Report(damageByUnit.Select(hit => ToDamageValue(hit.Key, hit.Value)));
        CheckDeaths(damageByUnit.Keys);
        // The pattern is the same for both sides, so it is not mirrored.
        QaUnitParam[] splashed = [.. (master.Pattern(Value(1)) ?? [])
            .Select(offset => data.FindCard(targets[0].pos + offset))
            .OfType<QaUnitParam>()
            .Select(unit => unit.GetDamageUnit())];
        Report(splashed.Select(unit => ToDamageValue(unit, unit.Damage(Value(2)))));
        CheckDeaths(damageByUnit.Keys.Concat(splashed).Where(unit => unit.status == UNIT_STATUS.FIELD));
    }
}
