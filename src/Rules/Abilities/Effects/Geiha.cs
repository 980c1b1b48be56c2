namespace QaGameLib.BattleCore;

/// <summary>Weakens or damages the targets by the number of units of a soldier type on the user's side.</summary>
sealed class Geiha : EffectBase
{
    const int Weaken = 1, Hurt = 2;

    public override void Excute()
    {
        var targets = Targets();
        if (targets.Length == 0)
            return;
        var count = CountOwn(Value(0));
        switch (Value(1))
        {
            case Weaken:
                Report(targets.Select(unit => new QaValue(unit) { atkDown = unit.AtkDown(count) }));
                break;
            case Hurt:
                var damages = GetTargetDamages(targets, count);
                Report(damages.Select(hit => Loss(hit.Key, hit.Value)));
                CheckDead(damages.Keys);
                break;
        }
    }
}
