namespace Morvesk;

/// <summary>What players are ranked by, as genre in calls.</summary>
public static class RankingKind
{
    /// <summary>Those of one tier.</summary>
    public const int RankPoints = 1;

    /// <summary>The points of those who have the highest rank.</summary>
    public const int Masters = 2;

    /// <summary>The battle points of this month with one leader.</summary>
    public const int Leaders = 3;

    /// <summary>How often cards were played.</summary>
    public const int Cards = 4;

    /// <summary>Those of this month.</summary>
    public const int BattlePoints = 5;
}
