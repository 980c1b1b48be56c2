namespace Morvesk.Content.Texts.Words;

/// <summary>Missions, presents and the time left for them.</summary>
static class RewardTexts
{
    public static readonly (string Id, string Text)[] All =
    [
        ("TIME_LIMIT_FORMAT_1", "{0} d left"),
        ("TIME_LIMIT_FORMAT_2", "{0} h left"),
        ("TIME_LIMIT_FORMAT_3", "{0} min left"),
        ("TIME_OVER_MESSAGE", "Over"),
        ("FORMAT_ITEM_COUNT", "x{0}"),

        // Missions
        ("TITLE_MISSION", "Missions"),
        ("MISSION_DAILY_MESSAGE", "These missions reset every day at {0}."),
        ("MISSION_ACHIEVEMENT_MESSAGE", "Rewards to take: {0}"),
        ("MISSION_TOTALBP_MESSAGE", "Battle points: {0}. Room battles bring none."),
        ("MISSION_EVENTBP_MESSAGE", "Points this month: {0}. Room battles bring none."),
        ("FORMAT_MISSION_ITEMNAME", "{0}"),
        ("FORMAT_MISSION_PROGRESS", "{0} / {1}"),
        ("FORMAT_MISSION_PROGRESS_MASK_1", "Not yet"),
        ("FORMAT_MISSION_PROGRESS_MASK_2", "Done"),
        ("MISSION_RECEIPT_TITLE", "Well done"),
        ("MISSION_RECEIPT_MESSAGE", "These are yours now."),

        // Missions that a battle has advanced
        ("MISSION_PROGRESS_HEADER_10", "Daily mission"),
        ("MISSION_PROGRESS_HEADER_11", "Deed"),
        ("MISSION_PROGRESS_HEADER_12", "Battle points"),
        ("MISSION_PROGRESS_HEADER_13", "Goal of the month"),
        ("MISSION_PROGRESS_HEADER_14", "Story"),
        ("MISSION_PROGRESS_HEADER_15", "Special mission"),
        ("MISSION_PROGRESS_HEADER_20", "Reward"),
        ("MISSION_PROGRESS_HEADER_21", "Your reward"),
        ("MISSION_PROG_MESSAGE_1", "{0} to go."),
        ("MISSION_PROG_MESSAGE_2", "Done! Take your reward under Missions."),

        // Presents
        ("TITLE_PRESENT", "Presents"),
        ("TITLE_PRESENT_HISTORY", "Presents received"),
        ("FORMAT_PRESENT_ITEMNAME", "{0} × {1}"),
        ("PRESENT_NOTE_MESSAGE", "Only the latest {0} are shown."),
        ("PRESENT_NO_TIME_LIMIT_MESSAGE", "No time limit"),
        ("PRESENT_RECEIPT_TITLE", "Received"),
        ("PRESENT_RECEIPT_MESSAGE", "These are yours now."),
        ("PRESENT_RECEIPT_ERROR_MSG_1", "Some had expired."),
        ("PRESENT_RECEIPT_ERROR_MSG_2", "Some stay here: you can't hold more."),
        ("ITEM_HISTORY_TITLE", "What you received"),
        ("ITEM_HISTORY_MESSAGE", "Only the latest {0} are shown."),
    ];
}
