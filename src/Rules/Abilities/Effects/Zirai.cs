namespace QaGameLib.BattleCore;

/// <summary>Mine: hurts the targets, then whoever stands around the first of them.</summary>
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
        // The blast looks the same from both sides, so the pattern is not mirrored.
        QaUnitParam[] splashed = [.. (master.Pattern(Value(1)) ?? [])
            .Select(offset => data.FindCard(targets[0].pos + offset))
            .OfType<QaUnitParam>()
            .Select(unit => unit.GetDamageUnit())];
        Report(splashed.Select(unit => Loss(unit, unit.Damage(Value(2)))));
        CheckDead(damages.Keys.Concat(splashed).Where(unit => unit.status == UNIT_STATUS.FIELD));
    }
}
