namespace QaGameLib.BattleCore;

/// <summary>More health for a time. Wounds are taken out of the bonus first.</summary>
sealed class HealthUp : Bonus
{
    internal override Wanted Value => Wanted.MoreHealth;

    protected override void Undo() => unit.hp = Math.Min(unit.HPLocal(), unit.maxhp);
}
