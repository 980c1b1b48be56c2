namespace Morvesk;

/// <summary>The player's own profile.</summary>
public sealed class profile_info : IDataPool
{
    public string user_code = ""; // shown on the profile
    public leader_result leader_result = new();
    public int player_match_win;
}

/// <summary>Wins and points by leader.</summary>
public sealed class leader_result : IDataPool
{
    public leader_point[] rank_match_win = [];
    public leader_point[] leaders_battle_point = [];
    public leader_point[] rank_match_win_monthly = [];
    public leader_point most_win = new();
}

/// <summary>A value for one leader.</summary>
public sealed class leader_point : IDataPool
{
    public int leader_id; // Card id
    public int num;
}
