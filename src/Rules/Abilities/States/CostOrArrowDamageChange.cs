namespace QaGameLib.BattleCore;

/// <summary>A change of cost, or the weather's change of arrow damage. It affects cards in every zone.</summary>
sealed class CostOrArrowDamageChange : QaState
{
    internal override bool StaysWithCard => true;
    internal override Requirement AllowedValues => Requirement.NotZero;
}
