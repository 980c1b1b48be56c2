namespace Morvesk;

/// <summary>The shop. Its rows are found by their shop keys, not by ID.</summary>
public sealed class DataShop(IStaticDataPool data, Func<DATAPOOL> answers)
{
    public List<ShopItem> GetMenuList() => [.. data.SD.sd_ShopItem];

    public ShopCategory GetCategoryInfo(int categoryId) => data.SD.sd_ShopCategory.Require(row => row.shop_category_id == categoryId, categoryId);
    public int GetProductType(int categoryId) => GetCategoryInfo(categoryId).view_data;
    public int GetScreenConstID(int categoryId) => GetCategoryInfo(categoryId).screen_const_id;

    public ShopTitle GetTitleInfo(int titleId) => data.SD.sd_ShopTitle.Require(row => row.shop_title_id == titleId, titleId);
    public ShopItem GetItemInfo(int shopItemId) => data.SD.sd_ShopItem.Require(row => row.shop_item_id == shopItemId, shopItemId);
    public ShopGacha? GetGachaInfo(int shopItemId) => Array.Find(data.SD.sd_ShopGacha, row => row.shop_item_id == shopItemId);

    /// <summary>Whether and until when the player can still buy a product; null until the shop's data has arrived.</summary>
    public shop_data? GetShopData(int shopItemId) => answers().shop_data?.FirstOrDefault(row => row.shop_item_id == shopItemId);
}
