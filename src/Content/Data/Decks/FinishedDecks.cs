using staticdata;

namespace Morvesk.Content.Data.Decks;

/// <summary>The decks that the shop sells: the computer's hard ones. Whoever has their cards may build them by their code.</summary>
static class FinishedDecks
{
    const int First = 101, LongestCode = 12;

    public static void Fill(DATAPOOL pool) => pool.sd_ConstructionDeck =
    [
        .. pool.sd_ConstructionDeck,
        .. pool.sd_EnemyDeck.Where(deck => deck.difficulty == 3).Select((deck, index) => new ConstructionDeck
        {
            ID = First + index, deck_name = deck.name, sleeve = 1, deck_code = CodeOf(deck.name),
            general_card_id = deck.general_card_id, adjutant_general_card_ids = deck.adjutant_general_card_ids, deck_card_ids = deck.deck,
        }),
    ];

    static string CodeOf(string name)
    {
        var letters = name.Replace(" ", "").ToUpperInvariant();
        return letters[..Math.Min(letters.Length, LongestCode)];
    }
}
