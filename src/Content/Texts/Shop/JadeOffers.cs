using staticdata;

namespace Morvesk.Content.Texts.Shop;

/// <summary>Jade for play money. Anyone could keep tapping for more, so there are small handfuls only, and each once a month.</summary>
static class JadeOffers
{
    /// <summary>The platform code that the game sends with every request.</summary>
    const int Device = 2;

    public static readonly ItemPurchase[] All =
    [
        Offer(1, "Handful", 120, 6),
        Offer(2, "Pouch", 490, 27),
        Offer(3, "Box", 980, 57),
        Offer(4, "Chest", 2940, 180),
        Offer(5, "Cart", 4900, 320),
    ];

    /// <summary>The monthly spending limits of younger players.</summary>
    public static readonly DefineTable[] SpendingLimits =
    [
        new() { ID = 1, MAX_PURCHASE_AMOUNT_CESA_16 = 5000, MAX_PURCHASE_AMOUNT_CESA_19 = 10000 },
    ];

    static ItemPurchase Offer(int id, string measure, int price, int rings)
    {
        var name = $"{measure} of {rings} jade"; // the shelf and the store show nothing else
        var text = $"{rings} rings";
        return new()
        {
            ID = id, product_id = $"morvesk.jade.{id}", name = name, name_eng = name, exp_text = text, exp_text_eng = text, price = price, buy_limit = 1,
            coin = rings, coin_cp = rings, graphic = "icon-jade-ring@128", device = Device, is_enable = 1, sort = id, version = 1,
        };
    }
}
