namespace Morvesk;

/// <summary>The cards that the player has selected for sale.</summary>
sealed class SellList(Stage stage)
{
    /// <summary>Different cards in the list, each with any number of copies.</summary>
    public const int MaxDistinctCards = 30;

    /// <summary>One entry per card, with its number of copies, in the order of all card lists.</summary>
    public List<CardParam> DistinctCards { get; } = [];

    /// <summary>The merit for them, by rarity.</summary>
    public card_surplus_sell[] TotalsByRarity =>
    [
        .. from card in DistinctCards
           where card.carddata is not null
           group card.number.Value by card.carddata!.rarity into copies
           orderby copies.Key
           select new card_surplus_sell { rarity = copies.Key, num = copies.Sum(), sell = copies.Sum() * stage.RPCCard.GetSellPrice(copies.Key) },
    ];

    /// <summary>As the server expects it.</summary>
    public DestroyCards[] CardCounts => [.. DistinctCards.Select(card => new DestroyCards { card_id = card.ID, card_num = card.number.Value })];

    public int UseCount(int cardid) => Find(cardid)?.number.Value ?? 0;

    /// <summary>Whether there is no room for this card.</summary>
    public bool IsFullFor(int cardid) => DistinctCards.Count >= MaxDistinctCards && Find(cardid) is null;

    /// <summary>Adds a copy, if the player has one left.</summary>
    public CardParam? Add(int cardid)
    {
        if (IsFullFor(cardid) || UseCount(cardid) >= stage.RPCCard.GetCardParam(cardid)?.number.Value)
            return null;
        if (Find(cardid) is not { } entry)
        {
            DistinctCards.Add(entry = new(stage, cardid));
            DistinctCards.Sort(FilterSettings.CompareCard);
        }
        entry.number.Value++;
        return entry;
    }

    /// <returns>The entry with the remaining copies, or null.</returns>
    public CardParam? RemoveCopy(int cardid)
    {
        if (Find(cardid) is not { } entry)
            return null;
        entry.number.Value--;
        if (entry.number.Value > 0)
            return entry;
        DistinctCards.Remove(entry);
        return null;
    }

    CardParam? Find(int cardid) => DistinctCards.Find(card => card.ID == cardid);
}
