using staticdata;

namespace Morvesk.Content.Texts.Shop;

/// <summary>The pages of the shop, and what is on sale on each.</summary>
static class Storefront
{
    public static readonly ShopTitle[] Titles =
    [
        .. Shelf.All.Select((shelf, index) => new ShopTitle
        {
            ID = index + 1, shop_title_id = shelf.Category, title_text = shelf.Title, text = shelf.Text, gra_id = shelf.Picture, version = 1,
            sort = Shelf.All.Length - index, // the highest comes first
        }),
    ];

    public static readonly ShopCategory[] Categories =
    [
        .. Shelf.All.Select((shelf, index) => new ShopCategory
        {
            ID = index + 1, shop_category_id = shelf.Category, category_text = shelf.Title, category_gra = shelf.Category, screen_const_id = shelf.View,
            sort = Shelf.All.Length - index, version = 1,
        }),
    ];

    public static ShopMaster[] OnSale(ShopGacha[] packs, ShopItem[] wares) =>
        packs.Select(pack => OnSale(pack.shop_item_id, ShopType.BuyCard, 0))
            .Concat(wares.Select(ware => OnSale(ware.shop_item_id, Shelf.All.First(shelf => shelf.Category == ware.shop_category_id).Room, ware.shop_category_id)))
            .Numbered((row, id) => row.ID = id);

    static ShopMaster OnSale(int product, ShopType room, int page) =>
        new() { shop_item_id = product, shop_type_id = (int)room, shop_category_id = page, shop_title_id = page, shop_end = Always.End };
}
