namespace QaGameLib.BattleCore;

/// <summary>Heals the unit at the end of its side's turn.</summary>
sealed class Recovery : AmountState
{
    internal override StateTiming ActivatesOn => StateTiming.TurnEnd;
    internal override Requirement AllowedValues => Requirement.HealthGain;

    protected override void Act(QaValue value) => value.hpUp = unit.Heal(variable);
}
