namespace Morvesk;

/// <summary>The options for rankings, and the names of their buttons.</summary>
static class RankingDefine
{
    public const int FromTheTop = 1, AroundPlayer = 2;

    public const int ThisMonth = 1, LastMonth = 2;

    public const string CATEGORY_BUTTON_NAME = "ToggleButtonCategory", VERSION_BUTTON_NAME = "ToggleButtonVersion",
        POSITION_BUTTON_NAME = "ToggleButtonPosition", GENERAL_BUTTON_NAME = "ToggleButtonGeneral", RANKING_ITEM_NAME = "RankingObject";
}
