namespace QaGameLib.BattleCore;

/// <summary>Hurts the targets by a share of the user's attack.</summary>
sealed class Kyuhei : EffectBase
{
    public override void Excute()
    {
        var targets = Targets();
        // Both players must round alike, so the order and the width of this calculation are fixed.
        var damage = (int)MathF.Ceiling(Value(0) / 10000f * user.ATK());
        Report(targets.Select(unit =>
        {
            var hurt = unit.GetDamageUnit();
            return Loss(hurt, unit.Damage(damage));
        }));
        foreach (var unit in targets)
        {
            unit.CheckKeigoUnitDead();
            unit.DeadTimeline(true);
        }
    }
}
