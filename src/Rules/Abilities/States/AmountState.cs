namespace QaGameLib.BattleCore;

/// <summary>A state whose value is the strength of its effect.</summary>
class AmountState : QaState
{
    public override bool ShowsAmount => true;

    internal override Requirement AllowedValues => Requirement.Positive;
}
