namespace staticdata;

/// <summary>The figure of a unit.</summary>
public sealed class Model : IStaticData
{
    public int ID;
    public int attack_se; // Se id
    public int attack_type;
    public string effect_unit = "";
    public string effect_unit_trail = "";
    public string enemy_unit = "";
    public int move_se; // Se id
    public string name = "";
    public string player_unit = "";
    public int pos_x;
    public int pos_y;
    public int pos_z;
    public int scale; // hundredths
    public string scene_enemy = "";
    public string scene_player = "";
    public int summon_se; // Se id
    public int summon_se_epic;
    public int type;
    public int ver; // of the asset bundle
}
