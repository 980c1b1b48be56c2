namespace staticdata;

/// <summary>A product of the item shop.</summary>
public sealed class ShopItem : IStaticData
{
    public int ID;
    public int buy_count;
    public int buy_count_max;
    public int[] cost_id = []; // one entry per payment option, as in cost_num and cost_type
    public int[] cost_num = [];
    public int[] cost_type = [];
    public int daily_reset;
    public int detail_image;
    public int detail_image_flg;
    public string detail_text = "";
    public string detail_text_eng = "";
    public string exp_text = "";
    public string exp_text_eng = "";
    public string gra_id = "";
    public int image;
    public int[] item_id = [];
    public int[] item_type = [];
    public string name = "";
    public string name_eng = "";
    public int new_mark; // not 0: NEW mark
    public int sale_mark;
    public int shop_category_id;
    public int shop_item_id;
    public int sort; // display order
    public int version; // of the asset bundle
}
