namespace Morvesk;

/// <summary>What kind of battle it is: battle_type in calls, records and missions.</summary>
public enum BattleKind
{
    TUTORIAL = 0,

    /// <summary>Against whoever is there; against the computer when nobody comes. Nothing but points depends on it.</summary>
    FREE_MATCHI = 1,

    /// <summary>Likewise, for the player's rank.</summary>
    RANK_MATCHI = 2,

    /// <summary>In a room, with a friend.</summary>
    ROOM_MATCHI = 3,

    STORY = 4,
    PUZZLE = 5,

    /// <summary>Against an opponent that the player has chosen among those of the computer.</summary>
    FREE = 9,
}
