namespace QaGameLib.BattleCore;

/// <summary>Damages the targets by a share of the user's attack, given in ten-thousandths.</summary>
sealed class Kyuhei : EffectBase
{
    public override void Excute()
    {
        var targets = Targets();
        // Both players' engines must round the same way, so keep the order and the float type of this calculation.
        var damage = (int)MathF.Ceiling(Value(0) / 10000f * user.ATK());
        Report(targets.Select(unit =>
        {
            var damagedUnit = unit.GetDamageUnit();
            return ToDamageValue(damagedUnit, unit.Damage(damage));
        }));
        foreach (var unit in targets)
        {
            unit.CheckKeigoUnitDead();
            unit.DeadTimeline(true);
        }
    }
}
