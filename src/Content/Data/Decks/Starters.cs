using staticdata;

namespace Morvesk.Content.Data.Decks;

/// <summary>The decks with which players begin: the computer's easy ones, which teach what a clan is about.</summary>
static class Starters
{
    public static void Fill(DATAPOOL pool)
    {
        var easyDecks = pool.sd_EnemyDeck.Where(deck => deck.difficulty == 1).ToArray();
        pool.sd_ConstructionDeck = [.. easyDecks.Select((deck, index) => new ConstructionDeck
        {
            ID = index + 1, deck_name = deck.name, sleeve = 1, deck_default = 1, login_create = 1,
            general_card_id = deck.general_card_id, adjutant_general_card_ids = deck.adjutant_general_card_ids, deck_card_ids = deck.deck,
        })];
        pool.sd_DefaultDeck = [.. easyDecks.Select((deck, index) => new DefaultDeck
        {
            ID = index + 1, deck_name = deck.name, sleeve = 1,
            general_card_id = deck.general_card_id, adjutant_general_card_ids = deck.adjutant_general_card_ids, deck = deck.deck,
        })];
    }
}
