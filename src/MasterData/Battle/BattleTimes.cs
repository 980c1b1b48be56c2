namespace Morvesk;

/// <summary>The times, in seconds, on which games and server must agree.</summary>
public static class BattleTimes
{
    /// <summary>The time limit of a turn. Games enforce it; the server allows more.</summary>
    public const int Turn = 90;

    /// <summary>How long a player may be away before they lose, and how long against a friend in a room.</summary>
    public const int Absence = 90, RoomBattleAbsence = 3;

    /// <summary>After a search has found an opponent: when a game reports ready, and when it leaves if the opponent has not.</summary>
    public const int DelayBeforeReady = 1, ReadyTimeout = 3;
}
