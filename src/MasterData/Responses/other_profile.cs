namespace Morvesk;

/// <summary>Another player's profile.</summary>
public sealed class other_profile : IDataPool
{
    public string uid = "";
    public string name = "";
    public int emblem;
    public int title;
    public int rank_id;
    public int ranking;
    public int player_match_win;
    public int rank_match_win;
    public leader_point most_win = new();
    public int follow_flag; // not 0: the player follows this one
    public int promotion_flg; // 1 = in a promotion series
    public int master_rank_point;
    public int master_ranking;
    public int master_rank_diff;
    public int master_ranking_over; // not 0: outside the listed range
}
