using System.Globalization;
using Lib;

namespace Morvesk;

public sealed partial class RPCs
{
    const string StartPurchase = "Purchase/purchaseStart", RegisterPurchase = "Purchase/purchaseRegister";

    public Routine ShopMenuListAsync() => Call("Shop/getShopList");

    public Routine ShopGoodsListAsync(int shop_type_id, int shop_category_id) =>
        Call("Shop/getShopGoodsList", new ShopGoods { shop_type_id = shop_type_id, shop_category_id = shop_category_id });

    /// <param name="cost_idx">Index of the item's price to pay.</param>
    public Routine ShopBuyGoodsAsync(int shop_item_id, int cost_idx, int cost_type, int buy_item_num) => Call("Shop/buyShopGoods", new BuyGoods
    {
        shop_item_id = shop_item_id,
        cost_type = cost_type,
        buy_item_num = buy_item_num,
        cost_idx = cost_idx,
    }, OnBuyGoods, RPCCard.OnUpdateCard, RPCPc.OnUpdatePC);

    /// <summary>Asks for everything that is sold for money.</summary>
    public Routine GetPurchaseList() => Call("Purchase/getPurchaseList");

    public Routine GetPurchaseDetails() => Call("Purchase/getPurchaseDetails");

    public Routine SetBirth(int year, int month) => Call("Purchase/setBirth", new BirthMonth { year = year, month = month });

    /// <summary>Opens a purchase before the store is paid.</summary>
    /// <param name="pid">The store's name for the product.</param>
    /// <param name="receipt">Only for a purchase that was already paid and is being resumed.</param>
    public Routine PurchaseStart(string pid, string receipt) => Call(StartPurchase, new PurchaseStartData { pid = pid, data = receipt.Base64Encode() });

    /// <summary>Hands in the store's receipt.</summary>
    public Routine PurchaseRegister(int tr_id, string receipt) =>
        Call(RegisterPurchase, new PurchaseRegisterData { tr_id = tr_id, data = receipt.Base64Encode() });

    /// <summary>Resumes a purchase that was already paid, and hands in its receipt. The server credits it, unless it did so before.</summary>
    /// <inheritdoc cref="RPCClient.RequestOnceSilently"/>
    public async Task PurchaseResume(string pid, string receipt)
    {
        var data = receipt.Base64Encode();
        await Stage.RPCClient.RequestOnceSilently(StartPurchase, new PurchaseStartData { pid = pid, data = data });
        _ = int.TryParse(DATA.param?.tr_id, CultureInfo.InvariantCulture, out var order);
        await Stage.RPCClient.RequestOnceSilently(RegisterPurchase, new PurchaseRegisterData { tr_id = order, data = data });
    }

    /// <summary>Updates the shop's list in place: it stays in use after a purchase.</summary>
    void OnBuyGoods()
    {
        if (DATA.buy_result is { } bought && Data.Shop.GetShopData(bought.shop_item_id) is { } row)
            (row.buy_possible, row.buy_count) = (bought.buy_possible, bought.buy_count);
    }
}
