namespace QaGameLib.BattleCore;

/// <summary>The occasions on which abilities fire.</summary>
public enum TriggerType
{
    /// <summary>Fires without any test.</summary>
    ALL = 1,
    GAME_START = 10,

    /// <summary>A card, but no illusion, was made for the board or a hand.</summary>
    CREATE = 20,

    /// <summary>The card is being played and has not arrived yet.</summary>
    HUKUHEI = 30,

    /// <summary>The card has come onto the board.</summary>
    CAME_ON = 101,
    CAME_ON_OTHER = 102,
    CAME_ON_ENEMY = 103,

    /// <summary>The unit attacks, before any strike.</summary>
    ATTACK = 110,
    DEFENCE = 111,

    /// <summary>Its strike did damage.</summary>
    DAMAGE = 112,

    /// <summary>It was hurt and lives.</summary>
    DAMAGE_HIT = 113,
    MY_TURN_START = 120,
    MY_TURN_END = 121,
    ENEMY_TURN_START = 130,
    ENEMY_TURN_END = 131,

    /// <summary>It breaks through at the far edge.</summary>
    RETURN = 140,
    DEAD = 150,
}
