using staticdata;

namespace Morvesk.Content.Texts.Shop;

/// <summary>Card packs. Each holds one card; the shop sells one or ten at a time.</summary>
static class Packs
{
    /// <summary>The packs that are bought ten at a time.</summary>
    public const int BundleSize = 10;

    public const int AllClansPack = 1;

    const int OneOrTen = 1, OnlyTen = 2;

    // Common, uncommon, rare, epic.
    static readonly float[] NormalRates = [0.6f, 0.28f, 0.1f, 0.02f];
    static readonly float[] RareRates = [0, 0, 0.85f, 0.15f];

    /// <summary>A pack for all clans, ten packs of which the last is rare or better, and a pack for each clan.</summary>
    public static ShopGacha[] Create(Clan[] clans) =>
    [
        // The first lesson in the shop pays the first of these prices.
        Pack(AllClansPack, "Roll of the Drums", "Cards of every clan", 0, 0, Amount.PackTickets(1), Amount.Copper(50), Amount.Jade(10)),
        Pack(2, "Ten Banners", "The tenth card is rare or better", 0, 1, Amount.Copper(60), Amount.Jade(10)),
        .. clans.Select(clan => Pack(100 + clan.ID, $"Banner of {clan.name}", $"Only {clan.name} cards", clan.ID, 0, Amount.Copper(75), Amount.Jade(15))),
    ];

    /// <summary>
    /// Whether the card is of a clan or soldier type that the pack holds. Treasures above the first level may be, but come only from mixing.
    /// </summary>
    public static bool HoldsKindOf(ShopGacha pack, Card card) =>
        card.pack != 0 && (pack.table_id == 0 || pack.table_id == card.belonging || pack.table_id == card.attribute);

    /// <param name="kind">The clan or the soldier type of its cards; 0 = all cards.</param>
    /// <param name="rare">How many packs of a bundle are sure to be rare.</param>
    static ShopGacha Pack(int id, string name, string text, int kind, int rare, params Amount[] prices) => new()
    {
        ID = id, shop_item_id = id, sort = 1000 - id, name = name, name_eng = name, exp_text = text, exp_text_eng = text, detail_text = text,
        gra_id = $"pack_{id}", large_gra_id = $"pack_{id}_large", version = 1, gacha_type = rare > 0 ? OnlyTen : OneOrTen, table_id = kind,
        exp_count = 1, max_count = BundleSize, rarity_rate = NormalRates, rare_count = rare, rare_rarity_rate = rare > 0 ? RareRates : [],
        cost_type = [.. prices.Select(price => price.Type)],
        cost_id = [.. prices.Select(price => price.Id)],
        cost_num = [.. prices.Select(price => price.Number)],
    };
}
