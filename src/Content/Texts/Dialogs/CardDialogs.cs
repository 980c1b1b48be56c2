using staticdata;
using static Morvesk.Content.Texts.Dialogs.Button;
using static Morvesk.Content.Texts.Dialogs.DialogForms;

namespace Morvesk.Content.Texts.Dialogs;

/// <summary>Decks and the collection.</summary>
static class CardDialogs
{
    public static readonly DialogCommon[] All =
    [
        // Editing a deck
        Question("DECK_CHANGED", "Save the deck?", "You have changed it.", Destructive("Discard"), Close("Edit"), Act("Save")),
        Question("DECK_AUTO_CREATE", "Build it for you?", "The game will choose all 30 cards anew.", Close("No"), Act("Build")),
        Notice("DECK_COMPLETE_AUTO_CREATE", "Here it is", "Have a look, and change what you like.", Close()),
        Notice("DECK_COMPLETE_CHANGE", "Saved", "The deck is in your deck box.", Close()),
        Failure("DECK_NAME_ERROR", "Choose another", "This name cannot be used.", Close()),

        // Decks that aren't ready. Decks without a sub-leader also use the first dialog, but with the message of the last.
        Question("DECK_NG_CARDNUM_UNDER", "Save it like this?", "It needs {0} cards to go to battle.", Close("Edit"), Act("Save")),
        Question("DECK_NG_CARDNUM_OVER", "Save it like this?", "With {0} cards or more it cannot go to battle.", Close("Edit"), Act("Save")),
        Question("DECK_NG_CLANS", "Save it like this?", "With so many cards of other clans it cannot go to battle.", Close("Edit"), Act("Save")),
        Question("DECK_NG_SUBLEADER", "Save it like this?", "It needs a sub-leader to go to battle.", Close("Edit"), Act("Save")),

        // The deck box
        Question("DECK_CHECK_COPY", "Copy this deck?", "A second {0} will be in your deck box.", Close("No"), Act("Copy")),
        Question("DECK_CHECK_DELETE", "Delete this deck?", "Your cards stay in your collection.", Close("Keep"), Destructive("Delete")),
        Notice("DECK_COMPLETE_DELETE", "Deleted", "There is room for a new deck.", Close()),

        // Deck codes
        Notice("DECKCODE_COPY2CLIPBOARD", "Copied", "Anyone with this code and the cards can build the same deck on this server.", Close()),
        Notice("DECK_COMPLETE_DECKCODE", "You have them all", "All 30 cards of this deck are in your collection.", Close()),
        Notice("DECK_NEEDCARD_DECKCODE", "Some are missing", "You do not have every card in this deck. Fill the gaps with your own.", Close()),
        Failure("DECK_CODE_ERROR", "No such deck", "Please check the code.", Close()),

        // Choosing a deck for battle
        Question("DECK_NOTHING", "No deck is ready", "A deck needs 30 cards that follow its leader, and a sub-leader. A story is fought with its own leader.", Close("Later"), Act("To decks")),
        Question("DECK_NOTHING_FOR_ROOM", "No deck is ready", "A deck needs 30 cards that follow its leader, and a sub-leader. To build one, you must leave this room.", Close("Stay"), Act("To decks")),
        Question("NG_SELECT_DECK_NO_SENPOU", "No sub-leader", "This deck needs a sub-leader to go to battle.", Close("Later"), Act("Edit")),
        Question("NG_SELECT_DECK_UNDER", "Too few cards", "This deck needs 30 cards to go to battle.", Close("Later"), Act("Edit")),
        Question("NG_SELECT_DECK_OVER", "Too many cards", "No more than 30 cards can go to battle.", Close("Later"), Act("Edit")),
        Question("NG_SELECT_DECK_CLANS", "Other clans", "This deck has too many cards of other clans. Red letters show which.", Close("Later"), Act("Edit")),
        Notice("NG_SELECT_DECK_NO_SENPOU_FOR_ROOM", "No sub-leader", "This deck needs a sub-leader to go to battle.", Close()),
        Notice("NG_SELECT_DECK_UNDER_FOR_ROOM", "Too few cards", "This deck needs 30 cards to go to battle.", Close()),
        Notice("NG_SELECT_DECK_OVER_FOR_ROOM", "Too many cards", "No more than 30 cards can go to battle.", Close()),
        Notice("NG_SELECT_DECK_CLANS_FOR_ROOM", "Other clans", "This deck has too many cards of other clans.", Close()),

        // Selling and mixing
        Notice("DESTROY_CARDS_COMPLETE", "Sold", "You have earned merit. It buys treasures in the shop.", Close()),
        Notice("SELECT_DESTROY_CARDS_COMPLETE", "Sold", "You have earned merit. It buys treasures in the shop.", Close()),
        Question("SELECT_DESTROY_CARDS_WARNING", "Leave?", "Nothing is sold yet, and your choice will be forgotten.", Close("Stay"), Act("Leave")),
        Question("MIX_CARDS_WARNING", "Go to the shop?", "Nothing is mixed yet, and your choice will be forgotten.", Close("Stay"), Act("To shop")),
    ];
}
