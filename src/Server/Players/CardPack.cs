namespace Morvesk.Server;

/// <summary>Opens card packs, with exactly the rates that the shop shows.</summary>
/// <param name="pack">The pack to open.</param>
/// <param name="data">Contains the rates, which may differ between packs that are bought together.</param>
sealed class CardPack(ShopGacha pack, DATAPOOL data)
{
    readonly (int First, int Last, GachaRateItemData[] Cards)[] tables =
    [
        .. from table in data.GachaRateList ?? []
           where table.g_id == pack.shop_item_id
           select (table.region_part, table.region_all, table.rarity.SelectMany(rarity => rarity.items).ToArray()),
    ];

    /// <param name="position">The pack's number among those bought together, from 1: the last of ten may have better cards.</param>
    public pack_card_list Open(int position)
    {
        var cards = Array.Find(tables, table => table.First <= position && position <= table.Last).Cards
            ?? throw new InvalidDataException($"The master data does not say what is in pack {position} of {pack.name}.");
        return new pack_card_list { card_ids = [.. Enumerable.Range(0, pack.exp_count).Select(_ => Draw(cards))] };
    }

    static int Draw(GachaRateItemData[] cards)
    {
        var roll = Random.Shared.NextDouble();
        foreach (var card in cards)
            if ((roll -= card.rate) < 0)
                return card.id;
        return cards[^1].id; // rounding can leave the sum of the rates slightly below 1
    }
}
