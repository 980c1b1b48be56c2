namespace QaGameLib.BattleCore;

/// <summary>Assassination: the targets die, whatever their health.</summary>
class Ansatsu : EffectBase
{
    public override void Excute()
    {
        var victims = GetVictims();
        if (victims.Length == 0)
            return;
        Report(ToSnapshots(victims));
        foreach (var victim in victims)
        {
            // An ability of an earlier victim may have killed this one already.
            if (victim.status == UNIT_STATUS.DESTROY)
                continue;
            victim.destruct = true;
            victim.DeadTimeline(true);
        }
    }

    protected virtual QaUnitParam[] GetVictims() => Targets();
}
