namespace QaGameLib.BattleCore;

/// <summary>The states that carry rules. The names are those under which the units answer for them.</summary>
public static class StateId
{
    /// <summary>Shield: the next hit does nothing.</summary>
    public const int Otate = 1000;

    /// <summary>Taunt: enemies in reach must attack this unit.</summary>
    public const int Chohatsu = 1001;

    /// <summary>Fury: may act again after its first move or attack in a turn.</summary>
    public const int Hunjin = 1002;

    /// <summary>May attack twice more after its first move or attack in a turn.</summary>
    public const int DoubleAttack = 1004;

    /// <summary>Ambush: unseen by the other side.</summary>
    public const int Hukuhei = 1005;

    /// <summary>Its leader heals by the damage it deals.</summary>
    public const int Drain = 1006;

    /// <summary>Charm: fights for the other side, with its printed attack.</summary>
    public const int Miryo = 1007;

    /// <summary>Guard: takes its leader's damage.</summary>
    public const int Keigo = 1008;

    /// <summary>Confusion: calls no formation.</summary>
    public const int Kakuran = 1009;

    /// <summary>Strikes first.</summary>
    public const int Sense = 1010;

    /// <summary>Unharmed and unhindered by the ground it stands on, but for fire.</summary>
    public const int Suigun = 1011;

    /// <summary>Brings its side points at each turn start.</summary>
    public const int Supply = 1012;

    /// <summary>Paralysis: neither moves nor strikes.</summary>
    public const int Mahi = 1013;

    public const int AttackUp = 1014;
    public const int AttackDown = 1015;
    public const int HealthUp = 1016;
    public const int HealthBonus = 1017;

    /// <summary>Heals at the end of its side's turn.</summary>
    public const int Recovery = 1018;

    /// <summary>Armour: takes less damage.</summary>
    public const int Kouhi = 1019;
    public const int Cost = 1020;

    /// <summary>May shoot again after its first move or attack in a turn.</summary>
    public const int Volley = 1021;

    /// <summary>Runs wild toward the far edge. Who would break through dies there.</summary>
    public const int Bousou = 1023;

    /// <summary>Unharmed by arrows.</summary>
    public const int Enbou = 1024;

    /// <summary>Rattan armour: half the damage, but double from fire.</summary>
    public const int Tougun = 1025;

    /// <summary>Charge: fights its way through enemies and fences, up to its goal.</summary>
    public const int Tokkan = 1027;

    /// <summary>Turned to stone: no action, no strike, no ability.</summary>
    public const int Sekizyo = 1029;

    /// <summary>Held: begins its turns without an action.</summary>
    public const int Held = 1030;

    /// <summary>The first and the last of the weather's changes of arrow damage.</summary>
    public const int FirstArrowChange = 1031;
    public const int LastArrowChange = 1038;

    /// <summary>Stands behind its own fence.</summary>
    public const int Saku = 1039;

    /// <summary>All health above a limit turned into attack.</summary>
    public const int Sacrifice = 1040;

    /// <summary>Moves like another soldier type.</summary>
    public const int OtherMoves = 1041;

    /// <summary>Shoots like another soldier type.</summary>
    public const int OtherShots = 1042;

    /// <summary>Under the other side's command.</summary>
    public const int TakenOver = 1043;

    /// <summary>Room for the states that carry rules: asking a unit for one of these numbers is quick.</summary>
    public const int First = 1000;
    public const int Last = 1062;

    /// <summary>Whether nobody acts who starts his side's turn with it.</summary>
    public static bool Holds(int id) => id is Held or Sekizyo or Mahi;

    public static bool IsArrowChange(int id) => id is >= FirstArrowChange and <= LastArrowChange;
}
