namespace staticdata;

/// <summary>A coin product.</summary>
public sealed class ItemPurchase : IStaticData
{
    public int ID;
    public long begin; // epoch seconds
    public int buy_limit;
    public int coin;
    public int coin_cp; // paid coins
    public int coin_free;
    public int device; // platform
    public long end; // epoch seconds
    public string exp_text = "";
    public string exp_text_eng = "";
    public string graphic = "";
    public int is_development;
    public int is_enable;
    public string name = "";
    public string name_eng = "";
    public int price;
    public string product_id = "";
    public int sort; // display order
    public int version; // of the asset bundle
}
