namespace staticdata;

/// <summary>A shop listing.</summary>
public sealed class ShopMaster : IStaticData
{
    public int ID;
    public int shop_category_id;
    public long shop_end; // epoch seconds
    public int shop_item_id;
    public long shop_start; // epoch seconds
    public int shop_title_id;
    public int shop_type_id;
    public int table_id;
}
