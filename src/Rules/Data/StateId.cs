namespace QaGameLib.BattleCore;

/// <summary>The states that the rules refer to. The methods with which units test for them have the same names.</summary>
public static class StateId
{
    /// <summary>Shield: the next hit does nothing.</summary>
    public const int Otate = 1000;

    /// <summary>Taunt: enemies that can reach this unit must attack it.</summary>
    public const int Chohatsu = 1001;

    /// <summary>Fury: the unit may act again after its first move or attack in a turn.</summary>
    public const int Hunjin = 1002;

    /// <summary>The unit may attack twice more after its first move or attack in a turn.</summary>
    public const int TwoExtraAttacks = 1004;

    /// <summary>Ambush: invisible to the opponent.</summary>
    public const int Hukuhei = 1005;

    /// <summary>When the unit attacks, its leader heals by the damage dealt.</summary>
    public const int DrainForLeader = 1006;

    /// <summary>Charm: the unit fights for the opponent with its printed attack.</summary>
    public const int Miryo = 1007;

    /// <summary>Guard: the unit takes its leader's damage.</summary>
    public const int Keigo = 1008;

    /// <summary>Confusion: the unit can't call formations.</summary>
    public const int Kakuran = 1009;

    /// <summary>First strike.</summary>
    public const int Sense = 1010;

    /// <summary>The unit is immune to the effects of the ground, except fire.</summary>
    public const int Suigun = 1011;

    /// <summary>Gives the unit's side points at each turn start.</summary>
    public const int PointsPerTurn = 1012;

    /// <summary>Paralysis: the unit can neither move nor strike.</summary>
    public const int Mahi = 1013;

    public const int AttackUp = 1014;

    /// <summary>A loss of attack. Its value is negative, because it is added to the attack.</summary>
    public const int AttackDown = 1015;

    public const int HealthUp = 1016;
    public const int PermanentHealthUp = 1017;

    /// <summary>Heals the unit at the end of its side's turn.</summary>
    public const int Recovery = 1018;

    /// <summary>Armour: the unit takes less damage.</summary>
    public const int Kouhi = 1019;
    public const int CostChange = 1020;

    /// <summary>The unit may shoot again after its first move or attack in a turn.</summary>
    public const int ExtraShots = 1021;

    /// <summary>Rampage: the unit runs toward the far edge by itself, and dies if it would break through there.</summary>
    public const int Bousou = 1023;

    /// <summary>Prevents damage from arrows.</summary>
    public const int Enbou = 1024;

    /// <summary>Rattan armour: half damage, but double damage from fire.</summary>
    public const int Tougun = 1025;

    /// <summary>Charge: the unit fights its way through enemies and fences, up to its goal.</summary>
    public const int Tokkan = 1027;

    /// <summary>Petrified: the unit can't act, strike or use abilities.</summary>
    public const int Sekizyo = 1029;

    /// <summary>Held: the unit starts its turns without an action.</summary>
    public const int Held = 1030;

    /// <summary>The range of ids for the weather's changes to arrow damage.</summary>
    public const int FirstArrowDamageChange = 1031;
    public const int LastArrowDamageChange = 1038;

    /// <summary>The unit is behind its own side's fence.</summary>
    public const int Saku = 1039;

    /// <summary>Converts all health above a limit into attack.</summary>
    public const int HealthToAttack = 1040;

    /// <summary>The unit moves like another soldier type.</summary>
    public const int BorrowedMoves = 1041;

    /// <summary>The unit shoots like another soldier type.</summary>
    public const int BorrowedShots = 1042;

    /// <summary>The unit is controlled by the opponent.</summary>
    public const int TakenOver = 1043;

    /// <summary>The range of ids reserved for these states. Units can test for them quickly.</summary>
    public const int FirstReserved = 1000;
    public const int LastReserved = 1062;

    /// <summary>Whether a unit with this state at the start of its turn can't act.</summary>
    public static bool PreventsAction(int id) => id is Held or Sekizyo or Mahi;

    public static bool IsArrowDamageChange(int id) => id is >= FirstArrowDamageChange and <= LastArrowDamageChange;
}
