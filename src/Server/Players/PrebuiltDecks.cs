namespace Morvesk.Server;

static class PrebuiltDecks
{
    /// <summary>All cards of the deck, one entry per copy.</summary>
    public static IEnumerable<int> GetCardIds(this ConstructionDeck deck) =>
        deck.deck_card_ids.Concat(deck.adjutant_general_card_ids).Append(deck.general_card_id).Where(id => id != 0);

    public static user_decks ToUserDeck(this ConstructionDeck deck) => new()
    {
        deck_name = deck.deck_name,
        general_card_id = deck.general_card_id,
        adjutant_general_card_ids = deck.adjutant_general_card_ids,
        deck_card_ids = deck.deck_card_ids,
        sleeve = NewPlayer.Sleeve,
    };
}
