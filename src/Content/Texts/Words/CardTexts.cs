namespace Morvesk.Content.Texts.Words;

/// <summary>The collection: list, book, one card, selling and mixing.</summary>
static class CardTexts
{
    public static readonly (string Id, string Text)[] All =
    [
        // Collection and one card
        ("TITLE_CARDLIST", "Your cards"),
        ("TITLE_CARDBOOK", "Card book"),
        ("CARD_NUM", "x{0}"),
        ("CARDDETAIL_NO_ABILITY", "No skill. Plain soldiers win wars too."),
        ("CARDDETAIL_NO_FORMATION", "No formation."),
        ("CARDBOOK_INFO_1", "Comes in card packs."),
        ("CARDBOOK_INFO_2", "Comes from mixing treasures."),
        ("CARDBOOK_INFO_3", "Yours from the beginning."),
        ("CARDBOOK_INFO_4", "A reward from the stories."),
        ("CARDBOOK_INFO_5", "A reward from missions and events."),

        // Selling
        ("TITLE_CARD_CONFIRM_DESTROY", "Sell this card?"),
        ("MESSAGE_CARD_CONFIRM_DESTROY", "One copy of {0} will go.\n{1:0 of your decks will lack it;;No deck needs it}."),
        ("TITLE_DESTROY_CARDS", "Sell spare copies?"),
        ("MESSAGE_DESTROY_CARDS", "No deck can use them."),
        ("TITLE_SELECT_CARDS_DESTROY_CONFIRM", "Sell these cards?"),
        ("MESSAGE_SELECT_CARDS_DESTROY_CONFIRM", "{0:0 of your decks will lack cards;;No deck needs them}."),
        ("SELECT_DESTROY_SET_CARD", "Selling {0}"),
        ("SELECT_DESTROY_LIMIT_CARD", "Selling all {0}"),
        ("WARNING_BOOKMARK", "Protected"),
        ("TOTAL_DESTROY_CARDS", "Total"),

        // Merit, which selling brings and treasures cost
        ("MOMO_CHECK_NAME", "Merit of month {0}"),
        ("MOMO_NUM", "{0}"),
        ("MOMO_CHECK_LIMIT", "Until {0}"),

        // Mixing treasures
        ("TITLE_MIX_BASE", "Choose a treasure"),
        ("TITLE_MIX_MAIN", "Mix treasures"),
        ("MIX_LEVEL_MAX", "Highest level"),
        ("MIX_SUCCESS_RATE", "Chance"),
    ];
}
