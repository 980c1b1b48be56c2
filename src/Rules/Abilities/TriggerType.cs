namespace QaGameLib.BattleCore;

/// <summary>The events that trigger abilities.</summary>
public enum TriggerType
{
    /// <summary>Fires without any checks.</summary>
    ALL = 1,
    GAME_START = 10,

    /// <summary>A card was created for the board or a hand. Illusions don't count.</summary>
    CREATE = 20,

    /// <summary>The card is being played, but is not on the board yet.</summary>
    HUKUHEI = 30,

    /// <summary>The card has entered the board.</summary>
    CAME_ON = 101,
    CAME_ON_OTHER = 102,
    CAME_ON_ENEMY = 103,

    /// <summary>The unit attacks, before any strike.</summary>
    ATTACK = 110,
    DEFENCE = 111,

    /// <summary>The unit's strike has done damage.</summary>
    DAMAGE = 112,

    /// <summary>The unit has taken damage and survived.</summary>
    DAMAGE_HIT = 113,
    MY_TURN_START = 120,
    MY_TURN_END = 121,
    ENEMY_TURN_START = 130,
    ENEMY_TURN_END = 131,

    /// <summary>The unit breaks through at the far edge.</summary>
    RETURN = 140,
    DEAD = 150,
}
