namespace Morvesk;

/// <summary>How many decks a player can create. Bought decks are added even beyond that.</summary>
public static class MaxDecks
{
    const int MinLimit = 16, OwnDecks = 8;

    /// <summary>Every leader comes with a starter deck, and these must not use up the room for the player's own decks.</summary>
    public static int Of(DATAPOOL masterData) => Math.Max(MinLimit, masterData.sd_ConstructionDeck.Count(deck => deck.login_create != 0) + OwnDecks);
}
