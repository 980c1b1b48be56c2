namespace staticdata;

/// <summary>A shop category tab.</summary>
public sealed class ShopCategory : IStaticData
{
    public int ID;
    public int category_gra; // picture number
    public string category_text = "";
    public int screen_const_id;
    public int shop_category_id;
    public int sort; // display order
    public int version; // of the asset bundle
    public int view_data;
}
