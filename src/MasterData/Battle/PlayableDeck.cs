namespace Morvesk;

/// <summary>The part of a deck that is still playable: cards may have been sold, or have left the card set, since it was built.</summary>
/// <param name="Cards">Card ids, one per copy.</param>
/// <param name="SubLeader">Card id; 0 for none.</param>
/// <param name="RespectsClanLimit">Whether the deck respects the limit on cards of other clans.</param>
public sealed record PlayableDeck(int[] Cards, int SubLeader, bool RespectsClanLimit)
{
    public const int Size = 30;

    /// <summary>Whether the deck has a sub-leader and all its cards, and respects the clan limit.</summary>
    public bool IsComplete => SubLeader != 0 && Cards.Length == Size && RespectsClanLimit;

    /// <param name="owned">How many copies of a card the player owns.</param>
    public static PlayableDeck Of(user_decks deck, Func<int, int> owned, IStaticDataPool data)
    {
        var cardLookup = new DataCard(data);
        var copies = deck.deck_card_ids.Where(id => cardLookup.GetCardData(id) is not null).CountBy(id => id)
            .Select(entry => (Id: entry.Key, Number: Math.Min(entry.Value, owned(entry.Key)))).ToArray();
        var subLeader = cardLookup.GetCardData(deck.adjutant_general_card_ids.FirstOrDefault())?.ID ?? 0;
        // The sub-leader needs a copy of its own, besides those among the cards.
        if (owned(subLeader) <= copies.FirstOrDefault(entry => entry.Id == subLeader).Number)
            subLeader = 0;
        int[] cards = [.. copies.SelectMany(entry => Enumerable.Repeat(entry.Id, entry.Number))];
        Card[] known = [.. cards.Select(cardLookup.GetCardData).OfType<Card>()];
        // A deck of cards without a clan would pass the clan check even if its leader had left the card set.
        return new(cards, subLeader, cardLookup.GetCardData(deck.general_card_id) is not null && known.RespectsClanLimit(deck.general_card_id, data));
    }
}
