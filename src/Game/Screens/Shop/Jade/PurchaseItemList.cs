namespace Morvesk;

/// <summary>The jade currently on sale.</summary>
public sealed class PurchaseItemList
{
    public IReadOnlyList<PurchaseItemData> itemData { get; private set; } = [];

    public void SetItemList(IEnumerable<ProductDetail> productsList) => itemData =
    [
        .. from product in productsList.Index()
           let offer = product.Item.ShopSell
           where offer.buy_possible != 0 && offer.time_over != 1
           select new PurchaseItemData(product.Index, offer.name, offer.price, product.Item.StoreDetail, product.Item.ProductId),
    ];
}

public static class PurchaseItemListStageExtensions
{
    extension(Stage stage)
    {
        public PurchaseItemList PurchaseItemList => stage.GetOrAdd(static _ => new PurchaseItemList());
    }
}
