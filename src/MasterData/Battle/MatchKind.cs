namespace Morvesk;

/// <summary>The kind of opponent to look for: battle_type in the matchmaking call, and only there.</summary>
public enum MatchKind
{
    PL_MATCHI = (int)BattleKind.FREE_MATCHI,
    RANK_MATCHI = (int)BattleKind.RANK_MATCHI,
    ROOM_MATCHI = (int)BattleKind.ROOM_MATCHI,

    /// <summary>Joins the room that a link names.</summary>
    URL_MATCHI = 4,
}
