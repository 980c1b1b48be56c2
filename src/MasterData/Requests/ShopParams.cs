using Lib;

namespace Morvesk;

public sealed class ShopGoods : BaseParam
{
    public int shop_type_id;
    public int shop_category_id; // 0 = all
}

public sealed class BuyGoods : BaseParam
{
    public int shop_item_id;
    public int cost_type; // ItemKind
    public int buy_item_num;
    public int cost_idx; // index of the chosen price
}

public sealed class BirthMonth : BaseParam
{
    public int year;
    public int month;
}

public sealed class PurchaseStartData : BaseParam
{
    public string pid = ""; // product_id
    public string data = ""; // receipt of the store, if it was already paid
}

public sealed class PurchaseRegisterData : BaseParam
{
    public int tr_id;
    public string data = ""; // receipt of the store
}
