namespace QaGameAI;

/// <summary>
/// An attribute of a cell, or of an action on it, for the side that decides. "MY" is that side, "E" its enemy;
/// "FR" lies in front of a unit, toward the other side's home. A cell can carry an attribute several times; each counts.
/// </summary>
public enum cellattr : byte
{
    MY_BOSS,
    MY_OTHER,
    MY_BOSS_FR,
    MY_BOSS_FR_LR,
    MY_BOSS_SIDE,

    /// <summary>In front of an enemy of the foremost row.</summary>
    E_FR_L_BEFORE,

    /// <summary>Anywhere in front of an enemy that strikes first.</summary>
    E_1ST_FAR_FR,

    /// <summary>The cell of such an enemy, not one in front of it. For plain spears that is <see cref="E_KOUHEI"/>.</summary>
    E_1ST_FR,
    E_BOSS_FR,
    E_BOSS_FR_LR,
    E_BOSS_FR_3,
    E_BOSS_FR_FAR,

    /// <summary>The last row before the far edge.</summary>
    BEFORE_BOUNCE,
    E_BOSS,
    E_OTHER,
    E_KOUHEI,

    /// <summary>Two rows in front of an enemy.</summary>
    E_FR_2,

    /// <summary>In an enemy's reach, or on fire.</summary>
    E_CHANCE,

    // Attributes of the action.
    USE_FORMATION,
    PUT_FIRST,
    SELF_RATE,
    FORWARD,
    E_BOSS_APPROACH,
    INDIRECT_FIRST,
    TARGET_RATE,

    /// <summary>The enemy's leader would fall.</summary>
    MY_CHANCE,

    /// <summary>An enemy soldier would fall.</summary>
    E_FALL,

    /// <summary>The acting unit would fall.</summary>
    MY_FALL,

    // What the card can expect on the cell in the coming turns.

    /// <summary>It could strike the enemy's leader from there next turn.</summary>
    E_BOSS_NEXT,

    /// <summary>It could beat an enemy soldier from there next turn. Counts once for each.</summary>
    E_OTHER_NEXT,

    /// <summary>The enemies together could fell it there.</summary>
    MY_RISK,
}
