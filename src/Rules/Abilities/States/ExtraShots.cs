namespace QaGameLib.BattleCore;

/// <summary>The unit may shoot again after its first move or attack in a turn.</summary>
sealed class ExtraShots : AmountState
{
    internal override StateTiming ActivatesOn => StateTiming.Action;
    internal override EffectNeeds Needs => EffectNeeds.NoAttackTrigger;
    internal override Requirement AllowedValues => Requirement.Positive with { Description = "a number of shots above 0" };

    protected override void Act(QaValue value) => unit.indirectAtkCnt = variable;
}
