using staticdata;

namespace Morvesk.Content.Texts.Shop;

/// <summary>Jade for money, in yen. The more, the cheaper.</summary>
static class JadeOffers
{
    /// <summary>As the game names its platform in every call.</summary>
    const int Device = 2;

    public static readonly ItemPurchase[] All =
    [
        Offer(1, "Handful of jade", 120, paid: 60, free: 0),
        Offer(2, "Pouch of jade", 490, paid: 245, free: 25),
        Offer(3, "Box of jade", 980, paid: 490, free: 80),
        Offer(4, "Chest of jade", 2940, paid: 1470, free: 330),
        Offer(5, "Cart of jade", 4900, paid: 2450, free: 750),
    ];

    /// <summary>What younger players can spend in a month.</summary>
    public static readonly DefineTable[] Limits =
    [
        new() { ID = 1, MAX_PURCHASE_AMOUNT_CESA_16 = 5000, MAX_PURCHASE_AMOUNT_CESA_19 = 10000 },
    ];

    static ItemPurchase Offer(int id, string name, int price, int paid, int free)
    {
        var text = free > 0 ? $"{paid + free} rings, {free} of them for free" : $"{paid} rings";
        return new()
        {
            ID = id, product_id = $"morvesk.jade.{id}", name = name, name_eng = name, exp_text = text, exp_text_eng = text, price = price,
            coin = paid + free, coin_cp = paid, coin_free = free, graphic = "icon-jade-ring@128", device = Device, is_enable = 1, sort = id, version = 1,
        };
    }
}
