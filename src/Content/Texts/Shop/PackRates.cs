using staticdata;

namespace Morvesk.Content.Texts.Shop;

/// <summary>The chance of every card in every pack, which the shop shows and by which the server draws.</summary>
static class PackRates
{
    public static GachaRateListData[] Create(ShopGacha[] packs, Card[] cards) =>
        packs.SelectMany(pack => CreateTables(pack, [.. cards.Where(card => Contains(pack, card))])).AssignNumbers((table, id) => table.id = id);

    /// <summary>Treasures above the first level come only from mixing.</summary>
    static bool Contains(ShopGacha pack, Card card) => Packs.HoldsKindOf(pack, card) && card.houmotsu_lv < 2;

    /// <summary>One table for the normal packs of a bundle, and one for the rare packs at its end.</summary>
    static IEnumerable<GachaRateListData> CreateTables(ShopGacha pack, Card[] cards)
    {
        var normalCount = Packs.BundleSize - pack.rare_count;
        yield return CreateTable(pack, cards, pack.rarity_rate, 1, normalCount);
        if (pack.rare_count > 0)
            yield return CreateTable(pack, cards, pack.rare_rarity_rate, normalCount + 1, Packs.BundleSize);
    }

    /// <param name="first">The first pack of the bundle that the table is for, counted from 1.</param>
    static GachaRateListData CreateTable(ShopGacha pack, Card[] cards, float[] rates, int first, int last)
    {
        // A clan without cards of some rarity shares their chance among the others.
        var found = cards.GroupBy(card => card.rarity).Where(group => rates[group.Key - 1] > 0).OrderBy(group => group.Key).ToList();
        var total = found.Sum(Chance);
        return new()
        {
            g_id = pack.shop_item_id, name = pack.name, is_rare = first == 1 ? 0 : 1, region_part = first, region_all = last,
            rarity = [.. found.Select(group => CreateRarity(group, Chance(group), total))],
        };

        // In whole millionths, since 28 % would otherwise become a little less, and be shown so.
        double Chance(IGrouping<int, Card> group) => Math.Round(rates[group.Key - 1] * 1e6);
    }

    static GachaRateRarityData CreateRarity(IGrouping<int, Card> cards, double chance, double total) => new()
    {
        rarity = cards.Key, sum = chance / total, items = [.. cards.Select(card => new GachaRateItemData { id = card.ID, rate = chance / (total * cards.Count()) })],
    };
}
