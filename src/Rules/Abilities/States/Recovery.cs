namespace QaGameLib.BattleCore;

/// <summary>Heals the unit at the end of its side's turn.</summary>
sealed class Recovery : Amount
{
    internal override StateUse UsedAt => StateUse.TurnEnd;
    internal override Wanted Value => Wanted.MoreHealth;

    protected override void Act(QaValue value) => value.hpUp = unit.Heal(variable);
}
