namespace QaGameLib.BattleCore;

/// <summary>Damages the targets, and stores the number of kills for later effects.</summary>
sealed class Sogeki : EffectBase
{
    public override void Excute()
    {
        var targets = Targets();
        if (targets.Length == 0)
            return;
        var damages = GetTargetDamages(targets, Value(0));
        Report(damages.Select(hit => Loss(hit.Key, hit.Value)));
        data.LeaderDead();
        CheckDead(damages.Keys);
        abiBase.deads = damages.Keys.Count(unit => unit.status == UNIT_STATUS.DESTROY);
    }

    internal override void Foretell(Draft draft) => draft.Hit(Value(0));
}
