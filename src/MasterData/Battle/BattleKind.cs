namespace Morvesk;

/// <summary>The kind of battle: battle_type in calls, records and missions.</summary>
public enum BattleKind
{
    TUTORIAL = 0,

    /// <summary>Against any other player, or the computer if nobody comes. Only points are at stake.</summary>
    FREE_MATCHI = 1,

    /// <summary>Like <see cref="FREE_MATCHI"/>, but the player's rank is at stake.</summary>
    RANK_MATCHI = 2,

    /// <summary>In a room, with a friend.</summary>
    ROOM_MATCHI = 3,

    STORY = 4,
    PUZZLE = 5,

    /// <summary>Against a computer opponent that the player has chosen.</summary>
    FREE = 9,
}
