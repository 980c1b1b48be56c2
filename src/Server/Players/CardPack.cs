namespace Morvesk.Server;

/// <summary>Draws packs by the very rates that the shop shows.</summary>
/// <param name="pack">The offer.</param>
/// <param name="data">Holds its tables of rates, each for some of the packs that are bought together.</param>
sealed class CardPack(ShopGacha pack, DATAPOOL data)
{
    readonly GachaRateListData[] tables = [.. (data.GachaRateList ?? []).Where(table => table.g_id == pack.shop_item_id)];

    /// <param name="position">Which of the packs bought together, counted from 1: the last of ten may have better cards.</param>
    public pack_card_list Open(int position)
    {
        var table = Array.Find(tables, table => table.region_part <= position && position <= table.region_all)
            ?? throw new InvalidDataException($"The master data do not say what is in pack {position} of {pack.name}.");
        var cards = table.rarity.SelectMany(rarity => rarity.items).ToArray();
        return new pack_card_list { card_ids = [.. Enumerable.Range(0, pack.exp_count).Select(_ => Draw(cards))] };
    }

    static int Draw(GachaRateItemData[] cards)
    {
        var at = Random.Shared.NextDouble() * cards.Sum(card => card.rate);
        return Array.Find(cards, card => (at -= card.rate) < 0)?.id ?? cards[^1].id; // the sum of many rates may be a hair off
    }
}
