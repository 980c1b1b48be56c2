namespace Morvesk;

partial class ShopItemList
{
    /// <summary>The cards of the packs that were opened last.</summary>
    public IReadOnlyList<PackResult> packResultList { get; private set; } = [];

    /// <summary>Counts the copies of each card. If no card is known, the last result stays.</summary>
    public void SetPackResult(IEnumerable<int> ids)
    {
        PackResult[] result =
        [
            .. from id in ids
               let card = stage.Data.Card.GetCardData(id)
               where card is not null
               group card by card.ID into copies
               select new PackResult(copies.Key, copies.First().rarity, copies.Count()),
        ];
        if (result.Length > 0)
            packResultList = result;
    }

    /// <summary>Sorts by rarity. Cards of the same rarity keep their order.</summary>
    public IReadOnlyList<PackResult> PackResultRarityOrderBy(bool asc) =>
        [.. asc ? packResultList.OrderBy(card => card.rarity) : packResultList.OrderByDescending(card => card.rarity)];
}
