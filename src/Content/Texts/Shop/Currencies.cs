using staticdata;

namespace Morvesk.Content.Texts.Shop;

/// <summary>What the game's goods, prices and rewards are made of.</summary>
static class Currencies
{
    public const int
        Copper = 1, Jade = 2, Card = 4, PremiumCard = 5, Sleeve = 6, Emblem = 8, Deck = 9, Title = 10, PackTicket = 12, Merit = 13,
        Note = 9999; // no item: a line of text between presents

    /// <summary>A currency's item type is its id too, so prices name it twice.</summary>
    public static readonly ItemCost[] Costs =
    [
        Cost(Copper, "Copper", "icon-coin@128", "Round coins with a square hole. Missions pay with them."),
        Cost(Jade, "Jade", "icon-jade-ring@128", "Rings of green jade. They buy nearly everything."),
        Cost(PackTicket, "Pack ticket", "icon-cards@128", "One ticket, one card pack."),
        Cost(Merit, "Merit", "icon-ingot@128", "It comes from cards that you sell, and buys treasures."),
        Cost(Note, "Note", "icon-letter@128", ""),
    ];

    public static readonly ItemType[] Types =
    [
        .. Costs.Select(cost => Type(cost.ID, cost.name, cost.gra_id)),
        Type(Card, "Card", "icon-cards@128"),
        Type(PremiumCard, "Premium card", "icon-star@128"),
        Type(Sleeve, "Sleeve", "icon-copy@128"),
        Type(Emblem, "Emblem", "icon-person@128"),
        Type(Deck, "Deck", "icon-book@128"),
        Type(Title, "Title", "icon-ranking@128"),
    ];

    static ItemCost Cost(int id, string name, string icon, string text) =>
        new() { ID = id, type = id, name = name, name_eng = name, text = text, gra_id = icon, version = 1 };

    static ItemType Type(int id, string name, string icon) => new() { ID = id, desc = name, gra_id = icon, version = 1 };
}
