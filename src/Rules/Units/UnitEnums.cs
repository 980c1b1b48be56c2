namespace QaGameLib.BattleCore;

/// <summary>The zone that a card is in.</summary>
public enum UNIT_STATUS : byte
{
    /// <summary>Nowhere: for the moment of a duel, a card that left its hand.</summary>
    NONE = 0,
    DECK = 1,
    FIELD = 2,

    /// <summary>The trash: dead, spent or discarded.</summary>
    DESTROY = 3,
    HAND = 4,
    RETURN = 5,

    /// <summary>Shown to the player, who chooses which of these cards to keep.</summary>
    SELECT = 6,
}

public enum UNIT_ROLE : byte
{
    LEADER = 0,
    SUB_LEADER = 1,
    NORMAL = 2,
}
