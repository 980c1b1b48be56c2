namespace QaGameLib.BattleCore;

/// <summary>Permanent, since its end could kill the unit without a death check.</summary>
sealed class PermanentHealthUp : StatChange
{
    internal override Requirement AllowedTurns => Requirement.Permanent;
    internal override Requirement AllowedValues => Requirement.HealthGain;
}
