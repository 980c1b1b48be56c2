namespace QaGameLib.BattleCore;

/// <summary>Damages the targets, and stores the number of kills for later effects.</summary>
sealed class Sogeki : EffectBase
{
    public override void Excute()
    {
        var targets = Targets();
        if (targets.Length == 0)
            return;
        var damageByUnit = GetTargetDamages(targets, Value(0));
        Report(damageByUnit.Select(hit => ToDamageValue(hit.Key, hit.Value)));
        data.LeaderDead();
        CheckDeaths(damageByUnit.Keys);
        abiBase.deads = damageByUnit.Keys.Count(unit => unit.status == UNIT_STATUS.DESTROY);
    }

    internal override void Simulate(ForecastUnit forecast) => forecast.Hit(Value(0));
}
