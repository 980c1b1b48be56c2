namespace QaGameLib.BattleCore;

/// <summary>More health for good: its end could kill without anybody's notice.</summary>
sealed class HealthBonus : Bonus
{
    internal override Wanted Turns => Wanted.ForGood;
    internal override Wanted Value => Wanted.MoreHealth;
}
