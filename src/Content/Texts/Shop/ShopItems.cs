using staticdata;

namespace Morvesk.Content.Texts.Shop;

/// <summary>The goods on the shelves. They follow the card set: everything that players can own is for sale.</summary>
static class ShopItems
{
    /// <summary>A treasure costs as much merit as this many sold cards of its rarity bring.</summary>
    const int SoldCardsPerTreasure = 10;

    public static ShopItem[] Create(DATAPOOL pool) =>
    [
        // Everybody has the first sleeve and the first emblem from the start.
        .. pool.sd_ItemSleeve.Skip(1).Select(Sleeve),
        .. pool.sd_ItemEmblem.Skip(1).Select(Emblem),
        .. pool.sd_ConstructionDeck.Where(deck => deck.login_create == 0)
            .Join(pool.sd_Leader, deck => deck.general_card_id, leader => leader.card_id, Deck),
        .. pool.sd_Card.Where(card => card.houmotsu_lv == 1)
            .Select(card => Treasure(card, SoldCardsPerTreasure * pool.sd_Rarity.First(rarity => rarity.ID == card.rarity).sell_price)),
    ];

    static ShopItem Sleeve(ItemSleeve sleeve) => Product(ShopPage.Sleeves, ItemKind.Sleeve, sleeve.ID, sleeve.name,
        "Put it on one of your decks", "The back of your cards.", Amount.Copper(1500), Amount.Jade(100));

    static ShopItem Emblem(ItemEmblem emblem) => Product(ShopPage.Emblems, ItemKind.Emblem, emblem.ID, emblem.name,
        "Put it on in your profile", "A badge beside your name.", Amount.Copper(800), Amount.Jade(50));

    static ShopItem Deck(ConstructionDeck deck, Leader leader)
    {
        var product = Product(ShopPage.Decks, ItemKind.Deck, deck.ID, deck.deck_name,
            $"Led by {leader.name}, with all its cards", leader.description, Amount.Copper(4000), Amount.Jade(400));
        product.gra_id = $"deck_{deck.ID}";
        return product;
    }

    static ShopItem Treasure(Card card, int merit) => Product(ShopPage.Treasures, ItemKind.Card, card.ID, card.name,
        "For your decks, and for mixing", "Mix copies of it to raise its level.", Amount.Merit(merit));

    static ShopItem Product(ShopPage page, int type, int item, string name, string text, string details, params Amount[] prices)
    {
        var id = type * 1_000_000 + item; // items of different types may have the same number
        return new()
        {
            ID = id, shop_item_id = id, shop_category_id = page.Category, sort = item, item_type = [type], item_id = [item],
            name = name, name_eng = name, detail_text = text, detail_text_eng = text, exp_text = details, exp_text_eng = details, version = 1,
            buy_count = 1, buy_count_max = page.IsOneTimePurchase ? 1 : 0,
            cost_type = [.. prices.Select(price => price.Type)],
            cost_id = [.. prices.Select(price => price.Id)],
            cost_num = [.. prices.Select(price => price.Number)],
        };
    }
}
