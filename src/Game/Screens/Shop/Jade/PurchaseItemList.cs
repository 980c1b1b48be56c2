namespace Morvesk;

/// <summary>The jade currently on sale.</summary>
public sealed class PurchaseItemList
{
    public IReadOnlyList<PurchaseItemData> itemData { get; private set; } = [];

    public void SetItemList(IEnumerable<ProductDetail> productsList) => itemData =
    [
        .. from product in productsList.Index()
           let sold = product.Item.ShopSell
           where sold.buy_possible != 0 && sold.time_over != 1
           select new PurchaseItemData(product.Index, sold.name, sold.price, product.Item.StoreDetail, product.Item.ProductId),
    ];
}

public static class PurchaseItemListOfStage
{
    extension(Stage stage)
    {
        public PurchaseItemList PurchaseItemList => stage.One(static _ => new PurchaseItemList());
    }
}
