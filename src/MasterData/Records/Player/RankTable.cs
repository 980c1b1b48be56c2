namespace staticdata;

/// <summary>A rank of the players.</summary>
public sealed class RankTable : IStaticData
{
    public int ID;
    public int battle_point_lost;
    public int battle_point_lost_npc;
    public int battle_point_win;
    public int battle_point_win_npc;
    public int com_battle_point_lost;
    public int com_battle_point_win;
    public int display;
    public int free_battle_point_lost;
    public int free_battle_point_lost_npc;
    public int free_battle_point_win;
    public int free_battle_point_win_npc;
    public string gra_id = ""; // picture name; its mask has "_mask" added
    public int losing_point;
    public int losing_point_npc;
    public int master; // not 0: master rank
    public string name = "";
    public string name_eng = "";
    public int nextrank; // RankTable id above
    public int point;
    public int point_max; // rank points that lead on to the next rank; fewer than point_min lead back
    public int point_min;
    public int previousrank; // RankTable id below
    public int promotion_num; // battles of a promotion series
    public int promotion_won_count;
    public int rank;
    public string rank_gra = "";
    public int scenario_battle_point_lost;
    public int scenario_battle_point_win;
    public int sub_rank;
    public int version; // of the asset bundle
    public int winning_point;
    public int winning_point_npc;
    public int winning_streak_bonus;
}
