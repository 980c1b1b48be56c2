namespace Morvesk.Content.Texts.Words;

/// <summary>Making, naming and choosing decks.</summary>
static class DeckTexts
{
    public static readonly (string Id, string Text)[] All =
    [
        // A new deck
        ("TITLE_NEWDECK", "New deck"),
        ("MESSAGE_NEWDECK", "How do you want to begin?"),
        ("TITLE_SELECT_LEADER", "Choose a leader"),
        ("TITLE_INPUTCODE", "Deck code"),
        ("MESSAGE_INPUTCODE", "Enter the code that somebody gave you."),
        ("TITLE_DECK_CHANGENAME", "Name the deck"),
        ("MESSAGE_DECK_CHANGENAME", "A good name is half the battle."),
        ("MAX_DECK_CHANGENAME", "Up to {0} characters."),

        // The editor
        ("TITLE_DECK", "Deck"),
        ("DECK_VIEW_NUM", "{0} / {1}"),
        ("DECK_VIEW_MAX", "{0} / {1}"),
        ("DECK_SET_CARD", "{0} in deck"),
        ("DECK_LIMIT_CARD", "Limit"),
        ("DECK_OTHER_CLANS", "Cards of other clans don't follow {0}"),
        ("DECK_INFORMATION_WARNING", "The deck is full: {0} cards at most."),
        ("WARNING_MAX_DECK_HOUMOTSU_CARD", "No more than {0} treasures in a deck."),

        // Choosing one
        ("TITLE_SELECT_DECK", "Your decks"),
        ("TITLE_SELECT_COPY", "Copy a deck"),
        ("TITLE_SELECT_COPY_MESSAGE", "Which deck do you want to copy?"),
        ("DECK_WARNING_NEED_SUBLEADER", "No sub-leader"),
        ("DECK_WARNING_UNDERLIMIT", "Too few cards"),
        ("DECK_WARNING_OVERLIMIT", "Too many cards"),
        ("DECK_WARNING_OTHERCLANS", "Other clans"),
        ("DECK_WARNING_OTHERLEADER", "Other leader"),
    ];
}
