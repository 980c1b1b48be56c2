namespace QaGameLib.BattleCore;

/// <summary>Mine: damages the targets, then the units around the first one.</summary>
sealed class Zirai : EffectBase
{
    public override void Excute()
    {
        var targets = Targets();
        if (targets.Length == 0)
            return;
        var damages = GetTargetDamages(targets, Value(0));
        Report(damages.Select(hit => Loss(hit.Key, hit.Value)));
        CheckDead(damages.Keys);
        // The pattern is the same for both sides, so it is not mirrored.
        QaUnitParam[] splashed = [.. (master.Pattern(Value(1)) ?? [])
            .Select(offset => data.FindCard(targets[0].pos + offset))
            .OfType<QaUnitParam>()
            .Select(unit => unit.GetDamageUnit())];
        Report(splashed.Select(unit => Loss(unit, unit.Damage(Value(2)))));
        CheckDead(damages.Keys.Concat(splashed).Where(unit => unit.status == UNIT_STATUS.FIELD));
    }
}
