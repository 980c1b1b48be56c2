namespace Morvesk;

partial class ShopItemList
{
    /// <summary>The cards of the packs that were opened last.</summary>
    public IReadOnlyList<PackResult> packResultList { get; private set; } = [];

    /// <summary>Counts the copies of each card. Without any known card the last packs stay.</summary>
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

    /// <summary>Cards of one rarity stay in the order in which they came.</summary>
    public IReadOnlyList<PackResult> PackResultRarityOrderBy(bool asc) =>
        [.. asc ? packResultList.OrderBy(card => card.rarity) : packResultList.OrderByDescending(card => card.rarity)];
}
