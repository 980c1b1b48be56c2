namespace QaGameLib.BattleCore;

/// <summary>The zone that a card is in.</summary>
public enum UNIT_STATUS : byte
{
    /// <summary>Outside all zones, such as a hand card during a duel.</summary>
    NONE = 0,
    DECK = 1,
    FIELD = 2,

    /// <summary>The trash: dead, used or discarded cards.</summary>
    DESTROY = 3,
    HAND = 4,
    RETURN = 5,

    /// <summary>Shown to the player, who can keep some of these cards.</summary>
    SELECT = 6,
}

public enum UNIT_ROLE : byte
{
    LEADER = 0,
    SUB_LEADER = 1,
    NORMAL = 2,
}
