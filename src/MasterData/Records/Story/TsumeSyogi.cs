namespace staticdata;

/// <summary>A tactics puzzle.</summary>
public sealed class TsumeSyogi : IStaticData
{
    public int ID;
    public long begin; // epoch seconds
    public string description_text = "";
    public int difficulty;
    public int difficulty_icon;
    public long end; // epoch seconds
    public int flag_open;
    public string hint_text = "";
    public int[] item_id = [];
    public int[] item_num = [];
    public int[] item_type = [];
    public int marigun; // mulligan setting
    public string menu_title = "";
    public int priority;
    public int setting_id; // tells the server which battle to set up
    public int side;
    public string success_text = "";
    public string title = "";
    public int turn;
}
