using staticdata;

namespace Morvesk.Content.Texts.Shop;

/// <summary>The kinds of items in goods, prices and rewards.</summary>
static class ItemTables
{
    public static readonly ItemCost[] Currencies =
    [
        Currency(ItemKind.Copper, "Copper", "icon-coin@128", "Round coins with a square hole. Missions pay in them."),
        Currency(ItemKind.Jade, "Jade", "icon-jade-ring@128", "Rings of green jade. They buy nearly everything."),
        Currency(ItemKind.PackTickets, "Pack ticket", "icon-cards@128", "One ticket, one card pack."),
        Currency(ItemKind.Merit, "Merit", "icon-ingot@128", "It comes from cards that you sell, and buys treasures."),
        // No currency, but the game looks up its name here too.
        Currency(ItemKind.MorePresentsNote, "Note", "icon-letter@128", ""),
    ];

    public static readonly ItemType[] Types =
    [
        .. Currencies.Select(currency => Type(currency.ID, currency.name, currency.gra_id)),
        Type(ItemKind.Card, "Card", "icon-cards@128"),
        Type(ItemKind.PremiumCard, "Premium card", "icon-star@128"),
        Type(ItemKind.Sleeve, "Sleeve", "icon-copy@128"),
        Type(ItemKind.Emblem, "Emblem", "icon-person@128"),
        Type(ItemKind.Deck, "Deck", "icon-book@128"),
        Type(ItemKind.Title, "Title", "icon-ranking@128"),
    ];

    static ItemCost Currency(int id, string name, string icon, string text) =>
        new() { ID = id, type = id, name = name, name_eng = name, text = text, gra_id = icon, version = 1 };

    static ItemType Type(int id, string name, string icon) => new() { ID = id, desc = name, gra_id = icon, version = 1 };
}
