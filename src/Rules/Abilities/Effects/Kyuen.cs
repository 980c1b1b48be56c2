namespace QaGameLib.BattleCore;

/// <summary>Heals or strengthens the targets by the number of units of a soldier type on the user's side.</summary>
sealed class Kyuen : EffectBase
{
    const int HealTargets = 1, Strengthen = 2;

    public override void Excute()
    {
        var targets = Targets();
        if (targets.Length == 0)
            return;
        var count = CountOwnUnits(Value(0));
        switch (Value(1))
        {
            case HealTargets:
                Report(targets.Select(unit => new QaValue(unit) { hpUp = unit.Heal(count) }));
                break;
            case Strengthen:
                Report(targets.Select(unit => new QaValue(unit) { atkUp = unit.AtkUp(count) }));
                break;
        }
    }
}
