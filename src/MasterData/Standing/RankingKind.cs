namespace Morvesk;

/// <summary>The kinds of ranking: genre in calls.</summary>
public static class RankingKind
{
    /// <summary>Rank points of the players in one tier.</summary>
    public const int RankPoints = 1;

    /// <summary>Points of the players with the highest rank.</summary>
    public const int Masters = 2;

    /// <summary>Battle points earned this month with one leader.</summary>
    public const int PointsWithLeader = 3;

    /// <summary>In how many battles a card was in a player's deck.</summary>
    public const int CardUsage = 4;

    /// <summary>Battle points earned this month.</summary>
    public const int BattlePoints = 5;
}
