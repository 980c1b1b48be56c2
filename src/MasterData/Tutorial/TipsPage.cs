namespace Morvesk;

/// <summary>The ids of <see cref="staticdata.DialogTips"/> that the code of game and server refers to.</summary>
public static class TipsPage
{
    public const int
        TIPS_HOME = 1010000,
        TIPS_MULTI = 1030000,
        TIPS_DECK = 1040000,
        TIPS_SHOP = 1050000,
        TIPS_PURCHASE = 1054200;

    /// <summary>The present at the end of the last lesson.</summary>
    public const int REWARD_ID = 1800;

    /// <summary>Each is shown once, on the player's first visit to a screen.</summary>
    public static readonly int[] FirstVisitPages = [TIPS_HOME, TIPS_MULTI, TIPS_DECK, TIPS_SHOP, TIPS_PURCHASE];

    public const int
        TenPacks = 302,
        HowToPay = 303;
}
