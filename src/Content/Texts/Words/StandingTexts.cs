namespace Morvesk.Content.Texts.Words;

/// <summary>Profile, ranks, rankings, settings and their pages.</summary>
static class StandingTexts
{
    public static readonly (string Id, string Text)[] All =
    [
        // Profile
        ("TITLE_PROFILE", "Profile"),
        ("PROFILE_MATCH_RESULT", "<size=42>{0}</size>\nwon"),
        ("TITLE_CHANGENAME", "Change your name"),
        ("MESSAGE_CHANGEPLAYERNAME", "What should your troops call you?"),
        ("CAUTION_CHANGEPLAYERNAME", "Up to {0} characters."),
        ("TITLE_LEADER_RECORD", "Leaders"),
        ("LEADERRECORD_BP_NUM", "{0} pt"),
        ("LEADERRECORD_RANKMATCH_NUM", "{0} won"),

        // Rank: on the home page, in the profile, before a ranked battle
        ("PROFILE_RANKPOINT", "Rank points"),
        ("PROFILE_NEXT_RANKPOINT", "{0} to the next rank"),
        ("PROFILE_RANK_TEXT_2", "Battle {0}"),
        ("HOME_MYPAGE_BP", "{0} battle points"),
        ("HOME_MYPAGE_RANK_5", "In a promotion series"),
        ("HOME_MYPAGE_RANK_6", "Win {1} of {0} battles"),
        ("HOME_MYPAGE_RANK_7", "{0} fought, {1} won"),
        ("HASHA_RANK_LABEL", "Master place"),
        ("SOUHA_RANK_LABEL", "Place"),
        ("WIN_COUNTER", "<size=42>{0}</size>\nwon"),

        // Rankings
        ("TITLE_RANKING", "Ranking"),
        ("RANKING_PLAYER_HONOR", "{0}"),
        ("RANKING_LIMIT_FORMAT", "{0} to {1}"),
        ("RANKING_SCORE_FORMAT_1", "{0} pt"),
        ("RANKING_SCORE_FORMAT_2", "{0} pt"),
        ("RANKING_SCORE_FORMAT_3", "{0} pt"),
        ("RANKING_SCORE_FORMAT_4", "{0} pt"),
        ("RANKING_SCORE_FORMAT_5", "{0} %"),
        ("RANKING_CONFIG_RANKING_EMPTY_MESSAGE", "Nobody is on this board yet."),
        ("RANKING_EMPTY_MESSAGE_3", "Not on the board"),
        ("RANKING_EMPTY_MESSAGE_4", "Nobody in your tier has rank points yet. Ranked battles bring them."),

        // What the rankings can show
        ("RANKING_CONFIG_CATEGORY_TITLE_NAME", "Board"),
        ("RANKING_CONFIG_CATEGORY_TYPE_NAME_1", "Masters"),
        ("RANKING_CONFIG_CATEGORY_TYPE_NAME_2", "Rank"),
        ("RANKING_CONFIG_CATEGORY_TYPE_NAME_3", "Battles"),
        ("RANKING_CONFIG_CATEGORY_TYPE_NAME_4", "Leaders"),
        ("RANKING_CONFIG_CATEGORY_TYPE_NAME_5", "Cards"),
        ("RANKING_CONFIG_CATEGORY_TYPE_TEXT_1", "Master points"),
        ("RANKING_CONFIG_CATEGORY_TYPE_TEXT_2A", "Rank points: top tier"),
        ("RANKING_CONFIG_CATEGORY_TYPE_TEXT_2B", "Rank points: fourth tier"),
        ("RANKING_CONFIG_CATEGORY_TYPE_TEXT_2C", "Rank points: third tier"),
        ("RANKING_CONFIG_CATEGORY_TYPE_TEXT_2D", "Rank points: second tier"),
        ("RANKING_CONFIG_CATEGORY_TYPE_TEXT_2E", "Rank points: first tier"),
        ("RANKING_CONFIG_CATEGORY_TYPE_TEXT_2F", "Rank points"),
        ("RANKING_CONFIG_CATEGORY_TYPE_TEXT_3", "Battle points"),
        ("RANKING_CONFIG_CATEGORY_TYPE_TEXT_4", "Battle points"),
        ("RANKING_CONFIG_CATEGORY_TYPE_TEXT_5", "Cards most used in decks"),
        ("RANKING_CONFIG_FORMAT_RANKING_HEADER", "{0} with {1}"),
        ("RANKING_CONFIG_VERSION_TITLE_NAME", "Season"),
        ("RANKING_CONFIG_VERSION_TYPE_NAME_1", "This month"),
        ("RANKING_CONFIG_VERSION_TYPE_NAME_2", "Last month"),
        ("RANKING_CONFIG_POSITION_TITLE_NAME", "Show"),
        ("RANKING_CONFIG_POSITION_TYPE_NAME_1", "The top"),
        ("RANKING_CONFIG_POSITION_TYPE_NAME_2", "Around you"),
        ("RANKING_CONFIG_GENERAL_TITLE_NAME", "Leader"),

        // News and pages of the menu
        ("TITLE_INFORMATION", "News"),
        ("TITLE_EVENT", "Events"),
        ("TITLE_VIEWTERMS", "Terms and licences"),
        ("TITLE_TERM", "Terms of use"),
        ("TITLE_POLICY", "Privacy"),
        ("TITLE_LICENSE", "Licences"),
        ("TITLE_WEBPAGE", "Web pages"),
        ("TITLE_DATATRANSFER", "Transfer"),
    ];
}
