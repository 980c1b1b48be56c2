namespace QaGameLib.BattleCore;

/// <summary>The mission counts of this device's player and of the opponent.</summary>
public sealed class QaMission
{
    public QaAchievement p = new();
    public QaAchievement e = new();
}
