namespace QaGameLib.BattleCore;

/// <summary>Extra health for a limited time. Damage uses up the bonus first.</summary>
sealed class HealthUp : StatChange
{
    internal override Requirement AllowedValues => Requirement.HealthGain;

    protected override void Undo() => unit.hp = Math.Min(unit.HPLocal(), unit.maxhp);
}
