namespace QaGameLib.BattleCore;

/// <summary>What an attack would do. "Player" is the side that acts, "enemy" its target's.</summary>
public sealed class QaPredictionData
{
    /// <summary>Damage to the acting side; -1 when nobody strikes back.</summary>
    public int PlayerDamage { get; set; }

    /// <summary>Who would take it: the unit or its guard.</summary>
    public QaUnitParam PlayerUnit { get; set; } = null!;
    public bool IsPlayerUnitDead { get; set; }

    /// <summary>1 strikes first, 2 strikes from ambush, 0 neither.</summary>
    public int PlayerPriority { get; set; }

    /// <summary>Damage to the target's side; -1 when the attacker cannot strike or falls before.</summary>
    public int EnemyDamage { get; set; }
    public QaUnitParam EnemyUnit { get; set; } = null!;
    public bool IsEnemyUnitDead { get; set; }
    public int EnemyPriority { get; set; }
    public bool IsIndirectAttack { get; set; }
    public bool CanEnemyCounter { get; set; }
}
