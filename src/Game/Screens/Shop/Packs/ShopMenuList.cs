using ShopGacha = staticdata.ShopGacha;

namespace Morvesk;

public static class ShopMenuList
{
    extension(Stage stage)
    {
        /// <summary>The card packs on sale, in the order of the shop.</summary>
        public IReadOnlyList<ShopGacha> GetGachaList() =>
            [.. (stage.DATA.shop_data ?? []).Select(row => stage.Data.Shop.GetGachaInfo(row.shop_item_id)).OfType<ShopGacha>().OrderByDescending(pack => pack.sort)];
    }
}
