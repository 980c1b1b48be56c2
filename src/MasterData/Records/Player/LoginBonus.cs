namespace staticdata;

/// <summary>A campaign of login bonuses.</summary>
public sealed class LoginBonus : IStaticData
{
    public int ID;
    public long begin; // epoch seconds
    public string bg_id = "";
    public int card_id;
    public long end; // epoch seconds
    public int[] item_id = []; // one entry per day, as in item_num and item_type
    public int[] item_num = [];
    public int[] item_type = [];
    public string[] text = []; // today, tomorrow
    public string[] text_eng = [];
    public string title = "";
    public string title_bg_id = "";
    public int type;
    public int version; // of the asset bundle
    public int[] voice = []; // the second entry is for tomorrow
}
