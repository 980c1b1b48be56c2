namespace Morvesk;

/// <summary>What the boards of the ranking are called on the server, and their choices on the screen.</summary>
static class RankingDefine
{
    public const int Masters = 2, RankPoints = 1, BattlePoints = 5, Leaders = 3, Cards = 4;

    public const int FromTheTop = 1, AroundPlayer = 2;

    public const int ThisMonth = 1, LastMonth = 2;

    public const string CATEGORY_BUTTON_NAME = "ToggleButtonCategory", VERSION_BUTTON_NAME = "ToggleButtonVersion",
        POSITION_BUTTON_NAME = "ToggleButtonPosition", GENERAL_BUTTON_NAME = "ToggleButtonGeneral", RANKING_ITEM_NAME = "RankingObject";
}
