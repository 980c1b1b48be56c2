namespace staticdata;

/// <summary>A stage of a campaign.</summary>
public sealed class SingleStage : IStaticData
{
    public int ID;
    public int[] action_id = [];
    public int bgm_id; // Bgm id
    public int busyou_id; // Card id of the opponent
    public int chapter_end; // 2 = last stage of the scenario
    public int chapter_id;
    public int[] conditions = []; // stages to clear first
    public string end_message = "";
    public int leader_id; // Leader id
    public string main_area_id = ""; // StoryAreaMap ids, comma-separated
    public int map_offsetY; // hundredths
    public int map_rotate; // hundredths of a degree
    public int map_scale; // hundredths
    public int menu_type; // 2 = battle
    public int[] release_id = []; // SingleScenario ids that clearing this one opens
    public int[] reward_id = [];
    public int[] reward_num = [];
    public int[] reward_type = [];
    public int scenario_id;
    public int stage_id; // Stage id; 0 = none
    public string sub_area_id = ""; // StoryAreaMap ids, comma-separated
    public string sub_title = "";
    public string title = "";
}
