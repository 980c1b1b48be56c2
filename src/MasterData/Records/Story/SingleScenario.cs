namespace staticdata;

/// <summary>One leader's campaign.</summary>
public sealed class SingleScenario : IStaticData
{
    public int ID;
    public long begin; // epoch seconds
    public int completion; // times completed
    public long end; // epoch seconds
    public string ending_img = "";
    public int key_id;
    public int leader_id; // Leader id
    public string open_img = "";
    public int reward_item_id;
    public int reward_item_num;
    public int reward_item_type;
    public int sort_num; // display order
    public string stand_by_img = "";
    public string title = "";
    public int type;
}
