namespace staticdata;

/// <summary>A shop title banner.</summary>
public sealed class ShopTitle : IStaticData
{
    public int ID;
    public string gra_id = "";
    public int new_mark; // not 0: NEW mark
    public int shop_title_id;
    public int sort; // display order
    public string text = "";
    public string title_text = "";
    public int version; // of the asset bundle
}
