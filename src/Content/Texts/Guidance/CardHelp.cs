namespace Morvesk.Content.Texts.Guidance;

static class CardHelp
{
    public static readonly HelpMenu Menu = new("Cards and decks",
        new("Reading a card",
            new("Numbers", "The lantern is the cost, the blade the attack, the heart the health."),
            new("Rarity", "A bronze pearl is common, a jade diamond uncommon, a blue hexagon rare and a red star epic.")),
        new("Decks",
            new("What goes into a deck", "A leader, a sub-leader and 30 cards."),
            new("Copies", "A deck can hold one copy of an epic card, two of a rare one or a treasure, and three of any other. The sub-leader counts too."),
            new("Treasures", "No more than four treasures fit into a deck."),
            new("Other clans", "A deck is made of its leader's clan, and of wanderers who follow anybody. Some cards open the door to other clans: their skill says for how many cards."),
            new("Let the game build", "The editor can build a deck from your own cards. Good ones have a dozen that cost four or more."),
            new("Deck codes", "Every full deck has a code. Anyone who enters it on the same server gets the same deck, but only the cards they own.")),
        new("The collection",
            new("Getting cards", "Cards come in packs, with ready-made decks and as story rewards. The card book says where to get those you never had."),
            new("Protecting", "A protected card cannot be sold or mixed by mistake."),
            new("Selling", "Sold cards bring merit. In one go, you can sell all copies that no deck can use."),
            new("Merit", "Merit lasts until the end of its third month. The oldest is spent first."),
            new("Mixing treasures", "Mix copies of a treasure to raise it a level, up to the third. Each copy that you add makes it more likely to work.")));
}
