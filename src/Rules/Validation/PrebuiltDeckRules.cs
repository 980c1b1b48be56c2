namespace QaGameLib.BattleCore;

/// <summary>Checks the prebuilt decks, both for players and for the computer.</summary>
static class PrebuiltDeckRules
{
    const int DeckSize = 30, MaxTreasures = 4, MaxConstructionDeckId = 9999;

    public static void Check(ValidationContext data)
    {
        foreach (var deck in data.SD.sd_EnemyDeck)
            CheckDeck(data, deck, deck.general_card_id, deck.adjutant_general_card_ids, deck.deck);
        foreach (var deck in data.SD.sd_DefaultDeck)
            CheckDeck(data, deck, deck.general_card_id, deck.adjutant_general_card_ids, deck.deck);
        foreach (var deck in data.SD.sd_ConstructionDeck)
        {
            CheckDeck(data, deck, deck.general_card_id, deck.adjutant_general_card_ids, deck.deck_card_ids);
            data.Expect(deck.ID <= MaxConstructionDeckId, deck, $"needs an ID up to {MaxConstructionDeckId}");
        }
    }

    static void CheckDeck(ValidationContext data, IStaticData deck, int leader, int[] subLeaders, int[] ids)
    {
        data.Expect(data.Master.Card(leader)?.attribute == SoldierKind.Leader, deck, $"is led by {leader}, which is not a leader card");
        data.Expect(subLeaders.Length == 1, deck, $"has {subLeaders.Length} sub-leaders; it needs one");
        foreach (var id in subLeaders)
            data.Expect(data.Master.Card(id)?.sub_general == 1, deck, $"has sub-leader {id}, which is not a sub-leader's card");
        foreach (var id in ids)
            data.ExpectRow(data.Master.Card(id), deck, "Card", id);
        Card[] cards = [.. ids.Select(data.Master.Card).OfType<Card>()];
        data.Expect(ids.Length == DeckSize, deck, $"has {ids.Length} cards; it needs {DeckSize}");
        data.Expect(!cards.Any(card => card.attribute == SoldierKind.Leader), deck, "has a leader among its cards");
        var treasures = cards.Count(card => card.attribute == SoldierKind.Treasure);
        data.Expect(treasures <= MaxTreasures, deck, $"has {treasures} treasures; {MaxTreasures} are allowed");
        foreach (var copies in cards.Concat(subLeaders.Select(data.Master.Card).OfType<Card>()).GroupBy(card => card.ID))
            data.Expect(copies.Count() <= copies.First().deck_limit, deck, $"has {copies.Count()} of card {copies.Key}; the limit is {copies.First().deck_limit}");
        data.Expect(cards.RespectsClanLimit(leader, data), deck, "has more cards of other clans than its cards allow");
    }
}
