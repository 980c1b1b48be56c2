using staticdata;

namespace Morvesk.Content.Data.Decks;

/// <summary>The decks that the shop sells: the computer's hard ones. Anyone who has the cards can build them from their code.</summary>
static class ShopDecks
{
    const int MaxCodeLength = 12;

    /// <summary>Never change a deck's number: player accounts refer to it. A new one takes the next free number.</summary>
    static readonly (int Id, string Name)[] ForSale =
    [
        (101, "The Hegemon"), (102, "The Last Dance"), (103, "Great Wind"), (104, "East Wind"),
        (105, "Ten Thousand Ages"), (106, "Six Hundred Thousand"), (107, "Plums Ahead"), (108, "I Only Waited"),
    ];

    public static void Fill(DATAPOOL pool)
    {
        var costs = pool.sd_Card.ToDictionary(card => card.ID, card => card.cost);
        pool.sd_ConstructionDeck =
        [
            .. pool.sd_ConstructionDeck,
            .. ForSale.Join(pool.sd_EnemyDeck, product => product.Name, deck => deck.name, (product, deck) => new ConstructionDeck
            {
                ID = product.Id, deck_name = deck.name, sleeve = 1, deck_code = ToCode(deck.name),
                general_card_id = deck.general_card_id, adjutant_general_card_ids = deck.adjutant_general_card_ids,
                deck_card_ids = [.. deck.deck.OrderBy(card => costs[card]).ThenBy(card => card)], // players see them in this order
            }),
        ];
    }

    static string ToCode(string name)
    {
        var letters = name.Replace(" ", "").ToUpperInvariant();
        return letters[..Math.Min(letters.Length, MaxCodeLength)];
    }
}
