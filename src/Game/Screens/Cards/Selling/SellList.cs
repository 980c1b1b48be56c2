namespace Morvesk;

/// <summary>The copies that the player has put aside to sell.</summary>
sealed class SellList(Stage stage)
{
    /// <summary>Kinds of cards, of each as many copies as the player has.</summary>
    public const int MostKinds = 30;

    /// <summary>One entry for each kind, in the order of all card lists. Its number is that of the copies.</summary>
    public List<CardParam> Cards { get; } = [];

    /// <summary>What they bring, by rarity.</summary>
    public card_surplus_sell[] Prices =>
    [
        .. from card in Cards
           where card.carddata is not null
           group card.number.Value by card.carddata!.rarity into copies
           orderby copies.Key
           select new card_surplus_sell { rarity = copies.Key, num = copies.Sum(), sell = copies.Sum() * stage.RPCCard.GetSellPrice(copies.Key) },
    ];

    /// <summary>For the server.</summary>
    public RPCCard.DestroyCards[] Order => [.. Cards.Select(card => new RPCCard.DestroyCards { card_id = card.ID, card_num = card.number.Value })];

    public int UseCount(int cardid) => Find(cardid)?.number.Value ?? 0;

    /// <summary>Whether there is no room for this card.</summary>
    public bool IsFullFor(int cardid) => Cards.Count >= MostKinds && Find(cardid) is null;

    /// <summary>Puts a copy aside, if the player has one left.</summary>
    public CardParam? Add(int cardid)
    {
        if (IsFullFor(cardid) || UseCount(cardid) >= stage.RPCCard.GetCardParam(cardid)?.number.Value)
            return null;
        if (Find(cardid) is not { } entry)
        {
            Cards.Add(entry = new(stage, cardid));
            Cards.Sort(FilterSettings.CompareCard);
        }
        entry.number.Value++;
        return entry;
    }

    /// <summary>Takes a copy back.</summary>
    /// <returns>What is left of the card in the list.</returns>
    public CardParam? Remove(int cardid)
    {
        if (Find(cardid) is not { } entry)
            return null;
        entry.number.Value--;
        if (entry.number.Value > 0)
            return entry;
        Cards.Remove(entry);
        return null;
    }

    CardParam? Find(int cardid) => Cards.Find(card => card.ID == cardid);
}
