namespace Morvesk;

/// <summary>How a player looks for others: battle_type in the call for it, and only there.</summary>
public enum MatchKind
{
    PL_MATCHI = (int)BattleKind.FREE_MATCHI,
    RANK_MATCHI = (int)BattleKind.RANK_MATCHI,
    ROOM_MATCHI = (int)BattleKind.ROOM_MATCHI,

    /// <summary>In the room to which a link leads.</summary>
    URL_MATCHI = 4,
}
