namespace staticdata;

/// <summary>A card-pack offer of the shop.</summary>
public sealed class ShopGacha : IStaticData
{
    public int ID;
    public int buy_count_max;
    public int[] cost_id = []; // one entry per payment option, as in cost_num and cost_type
    public int[] cost_num = [];
    public int[] cost_type = [];
    public int daily_reset;
    public int detail_image;
    public string detail_text = "";
    public string detail_text_eng = "";
    public int display_rare;
    public int display_table;
    public int exp_count;
    public string exp_text = "";
    public string exp_text_eng = "";
    public int gacha_type;
    public string gra_id = "";
    public int image;
    public string large_gra_id = "";
    public int max_count;
    public string name = "";
    public string name_eng = "";
    public int new_mark; // not 0: NEW mark
    public int rare_count;
    public float[] rare_rarity_rate = [];
    public float[] rarity_rate = [];
    public int sale_mark;
    public int shop_item_id;
    public int sort; // display order
    public int table_id;
    public int version; // of the asset bundle
}
