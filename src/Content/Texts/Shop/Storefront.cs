using staticdata;

namespace Morvesk.Content.Texts.Shop;

/// <summary>The pages of the shop, and what is on sale on each.</summary>
static class Storefront
{
    public static readonly ShopTitle[] PageTitles =
    [
        .. ShopPage.All.Select((page, index) => new ShopTitle
        {
            ID = index + 1, shop_title_id = page.Category, title_text = page.Title, text = page.Text, gra_id = page.Picture, version = 1,
            sort = ShopPage.All.Length - index, // the highest comes first
        }),
    ];

    public static readonly ShopCategory[] Categories =
    [
        .. ShopPage.All.Select((page, index) => new ShopCategory
        {
            ID = index + 1, shop_category_id = page.Category, category_text = page.Title, category_gra = page.Category, screen_const_id = page.DetailKind,
            sort = ShopPage.All.Length - index, version = 1,
        }),
    ];

    public static ShopMaster[] CreateOffers(ShopGacha[] packs, ShopItem[] products) =>
        packs.Select(pack => CreateOffer(pack.shop_item_id, ShopType.BuyCard, 0))
            .Concat(products.Select(product => CreateOffer(product.shop_item_id, ShopPage.All.First(page => page.Category == product.shop_category_id).ShopType, product.shop_category_id)))
            .AssignNumbers((row, id) => row.ID = id);

    static ShopMaster CreateOffer(int product, ShopType shopType, int page) =>
        new() { shop_item_id = product, shop_type_id = (int)shopType, shop_category_id = page, shop_title_id = page, shop_end = PermanentOffer.End };
}
