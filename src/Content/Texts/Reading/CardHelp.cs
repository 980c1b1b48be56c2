namespace Morvesk.Content.Texts.Reading;

static class CardHelp
{
    public static readonly HelpMenu Menu = new("Cards and decks",
        new("Reading a card",
            new("Numbers", "The lantern is the cost, the blade the attack, the heart the health."),
            new("Rarity", "A bronze pearl is common, a jade diamond uncommon, a blue hexagon rare and a red star epic.")),
        new("Decks",
            new("What belongs to a deck", "A leader, a sub-leader and 30 cards."),
            new("Copies", "A deck can hold one copy of an epic card, two of a rare one or a treasure, and three of all others. The sub-leader counts too."),
            new("Treasures", "No more than four treasures fit into a deck."),
            new("Other clans", "A deck is made of its leader's clan, and of wanderers who follow everybody. Some cards open the door to other clans: their skill tells for how many."),
            new("Let the game build", "The editor builds decks from your cards. Good ones have a dozen that cost four or more."),
            new("Deck codes", "Every full deck has a code. Whoever enters it on the same server gets the same deck, as far as they own the cards.")),
        new("The collection",
            new("Getting cards", "Cards come in packs, with finished decks and as rewards of the stories. The card book tells where to get those that you never had."),
            new("Protecting", "A protected card cannot be sold or mixed by mistake."),
            new("Selling", "Sold cards bring merit. You can sell at once all copies that no deck can use."),
            new("Merit", "Merit lasts until the end of its third month. The oldest is spent first."),
            new("Mixing treasures", "Mix copies of a treasure to raise it a level, up to the third. Each copy that you add makes it more likely to work.")));
}
