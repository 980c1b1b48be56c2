namespace Morvesk;

/// <summary>A coin product on sale.</summary>
public sealed class purchase_data : IDataPool
{
    public int ID;
    public int is_enable;
    public int is_development;
    public int device; // platform
    public string name = "";
    public string name_eng = "";
    public string product_id = "";
    public string exp_text = "";
    public string exp_text_eng = "";
    public int version;
    public string graphic = "";
    public int coin;
    public int coin_free;
    public int price;
    public int sort; // display order
    public int buy_limit;
    public long begin; // epoch seconds
    public long end; // epoch seconds
    public int buy_possible; // not 0: can be bought
    public long time_over; // end of the offer, epoch seconds
}
