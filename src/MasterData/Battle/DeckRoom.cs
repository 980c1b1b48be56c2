namespace Morvesk;

/// <summary>How many decks a player can make. Those that he buys are added all the same.</summary>
public static class DeckRoom
{
    const int Usual = 16, Own = 8;

    /// <summary>Each leader brings a deck with which players begin, and those must not take the room for their own.</summary>
    public static int Of(DATAPOOL data) => Math.Max(Usual, data.sd_ConstructionDeck.Count(deck => deck.login_create != 0) + Own);
}
