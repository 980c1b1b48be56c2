namespace Morvesk;

/// <summary>Cards, their leaders, rarities and soldier types.</summary>
public sealed class DataCard(IStaticDataPool data)
{
    /// <summary>The rarity of cards that can't be sold for points.</summary>
    const int UnsellableRarity = 99;

    // Screens look up every card of a collection. Several threads may do so at once, so table and index change together.
    Index? index;

    public Card? GetCardData(int cardId)
    {
        var table = data.SD.sd_Card;
        var cached = index;
        if (cached?.Table != table)
        {
            var byId = new Dictionary<int, Card>(table.Length);
            foreach (var card in table)
                byId.TryAdd(card.ID, card);
            index = cached = new(table, byId);
        }
        return cached.ById.GetValueOrDefault(cardId);
    }

    sealed record Index(Card[] Table, Dictionary<int, Card> ById);

    public Card? GetCardID(int cardId) => GetCardData(cardId);
    public Card GetCardSameUnit(int sameUnit) => data.SD.sd_Card.Require(row => row.same_unit == sameUnit, $"the group {sameUnit}");
    public int GetGraID(int cardId) => GetCardData(cardId)?.gra_id ?? 0;

    public SoldierType? GetSoldierType(int id) => Array.Find(data.SD.sd_SoldierType, row => row.ID == id);
    public string GetSolderTypeName(int id) => GetSoldierType(id)?.name ?? "";
    public string GetSolderTypeLetter(int id) => GetSoldierType(id)?.letter ?? "";
    public string GetSolderTypeSpecial(int id) => GetSoldierType(id)?.special ?? "";

    public CardFilter? GetFilter(int id) => Array.Find(data.SD.sd_CardFilter, row => row.ID == id);
    public Leader? GetLeader(int id) => Array.Find(data.SD.sd_Leader, row => row.ID == id);

    public Rarity? GetRarityData(int id) => Array.Find(data.SD.sd_Rarity, row => row.ID == id);
    public CardRarityData? GetCardRarityData(int id) => Array.Find(data.SD.sd_CardRarityData, row => row.ID == id);

    /// <summary>Points for selling a card of this rarity.</summary>
    public int GetDestroyRarityValue(int rarity) => rarity == UnsellableRarity ? 0 : GetRarityData(rarity)?.sell_price ?? 0;
}
