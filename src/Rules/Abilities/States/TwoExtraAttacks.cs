namespace QaGameLib.BattleCore;

/// <summary>The unit may attack twice more after its first move or attack in a turn.</summary>
sealed class TwoExtraAttacks : QaState
{
    internal override StateTiming ActivatesOn => StateTiming.Action;
    internal override EffectNeeds Needs => EffectNeeds.NoAttackTrigger;

    protected override void Act(QaValue value) => unit.atkCnt = 2;
}
