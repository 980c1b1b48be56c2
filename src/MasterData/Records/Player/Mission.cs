namespace staticdata;

/// <summary>A mission.</summary>
public sealed class Mission : IStaticData
{
    public int ID;
    public string android_achievement_id = ""; // empty = none
    public string api = "";
    public string countup_param = "";
    public int countup_type;
    public string data_mapping_column = "";
    public string data_mapping_key = "";
    public string data_mapping_table = "";
    public string description = "";
    public long end_time; // epoch seconds
    public string general_id = ""; // Card ids of leaders, as text
    public string ios_achievement_id = "";
    public string[] match_type = []; // kinds of battle
    public int mission_type;
    public int progress_mask; // how the progress is shown
    public int required_value; // value that completes the mission
    public int[] reward_item_id = [];
    public int[] reward_item_type = [];
    public int[] reward_num = [];
    public long start_time; // epoch seconds
    public int trigger_mission_id; // Mission that opens this one
    public int win_flg;
}
