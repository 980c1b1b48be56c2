namespace QaGameLib.BattleCore;

/// <summary>Spends all points of the side, and heals each target by twice that number.</summary>
sealed class Gikoshi : EffectBase
{
    public override void Excute()
    {
        var targets = Targets();
        if (targets.Length == 0)
            return;
        var points = own.pp;
        own.UsePP(points);
        Report(targets.Select(unit => new QaValue(unit) { hpUp = unit.Heal(2 * points) }));
    }
}
