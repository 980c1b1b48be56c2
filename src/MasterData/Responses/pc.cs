namespace Morvesk;

/// <summary>The player.</summary>
public sealed class pc : IDataPool
{
    public string name = "";
    public int ep; // points for creating cards
    public int cp;
    public int mp; // coins
    public int level;
    public int exp;
    public int emblem; // ItemEmblem id
    public int title; // ItemTitle id
    public int rank; // RankTable id
    public int bp;
    public int rank_point;
    public int ranking;
    public int master_rank_point;
    public int master_ranking;
    public int master_rank_diff;
    public int master_ranking_over; // not 0: outside the listed range
    public rank_promotion? rank_promotion;
    public string user_code = ""; // shown on the profile
    public int tutorial_id; // step reached
    public int[]? tips_read; // DialogTips ids; null = no tips are shown
    public material_momo[] material = []; // points for creating cards, by the month they were earned in
    public int month; // current month
    public int last_deck_id;
    public string vantle_tag_name = ""; // name in the account service
    public int receivable_mission_count;
}

/// <summary>Points for creating cards that were earned in one month; they expire.</summary>
public sealed class material_momo : IDataPool
{
    public int num;
    public int limit; // epoch seconds
    public int month; // month it was earned in
}

/// <summary>A promotion series, as stored in the player's record.</summary>
public sealed class rank_promotion : IDataPool
{
    public int battle_num; // battles played
    public int won_num;
    public int clear_num; // battles of the series; 0 = there is none
    public int condition_num; // wins needed
    public int[] status = []; // one entry for each battle played: 0 lost, 1 won
}
