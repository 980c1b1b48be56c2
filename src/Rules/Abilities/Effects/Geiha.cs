namespace QaGameLib.BattleCore;

/// <summary>Weakens or damages the targets by the number of units of a soldier type on the user's side.</summary>
sealed class Geiha : EffectBase
{
    const int Weaken = 1, Damage = 2;

    public override void Excute()
    {
        var targets = Targets();
        if (targets.Length == 0)
            return;
        var count = CountOwnUnits(Value(0));
        switch (Value(1))
        {
            case Weaken:
                Report(targets.Select(unit => new QaValue(unit) { atkDown = unit.AtkDown(count) }));
                break;
            case Damage:
                var damageByUnit = GetTargetDamages(targets, count);
                Report(damageByUnit.Select(hit => ToDamageValue(hit.Key, hit.Value)));
                CheckDeaths(damageByUnit.Keys);
                break;
        }
    }
}
