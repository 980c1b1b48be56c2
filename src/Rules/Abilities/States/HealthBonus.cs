namespace QaGameLib.BattleCore;

/// <summary>Extra health. It is permanent, since its end could kill the unit without a death check.</summary>
sealed class HealthBonus : Bonus
{
    internal override Wanted Turns => Wanted.ForGood;
    internal override Wanted Value => Wanted.MoreHealth;
}
