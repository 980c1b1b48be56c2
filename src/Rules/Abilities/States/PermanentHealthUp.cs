namespace QaGameLib.BattleCore;

/// <summary>Permanent, since its end could kill the unit without a death check.</summary>
sealed class PermanentHealthUp : StatChange
{
    internal override Requirement Turns => Requirement.Permanent;
    internal override Requirement Value => Requirement.HealthGain;
}
