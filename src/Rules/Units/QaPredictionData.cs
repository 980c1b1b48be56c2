namespace QaGameLib.BattleCore;

/// <summary>The forecast of an attack. "Player" is the attacker's side, "enemy" the target's.</summary>
public sealed class QaPredictionData
{
    /// <summary>The damage to the attacker's side; -1 if nobody strikes back.</summary>
    public int PlayerDamage { get; set; }

    /// <summary>The unit that would take it: the attacker or its guard.</summary>
    public QaUnitParam PlayerUnit { get; set; } = null!;
    public bool IsPlayerUnitDead { get; set; }

    /// <summary>1 = strikes first, 2 = strikes from ambush, 0 = neither.</summary>
    public int PlayerPriority { get; set; }

    /// <summary>The damage to the target's side; -1 if the attacker can't strike or dies first.</summary>
    public int EnemyDamage { get; set; }
    public QaUnitParam EnemyUnit { get; set; } = null!;
    public bool IsEnemyUnitDead { get; set; }
    public int EnemyPriority { get; set; }
    public bool IsIndirectAttack { get; set; }
    public bool CanEnemyCounter { get; set; }
}
