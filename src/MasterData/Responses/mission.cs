namespace Morvesk;

/// <summary>The player's missions.</summary>
public sealed class mission
{
    public int total_bp_value;
    public int event_bp_value;
    public int receivable_cyclic_num;
    public int receivable_achievement_num;
    public int receivable_total_bp_num;
    public int receivable_event_bp_num;
    public mission_detail[] cyclic = []; // daily missions
    public mission_detail[] achievements = [];
    public mission_detail[] total_bp = [];
    public mission_detail[] event_bp = [];
    public mission_received[] received_rewards = [];
    public mission_detail[] opened_missions = [];
}

/// <summary>A mission with its progress.</summary>
public sealed class mission_detail
{
    public int mission_id;
    public int required_value; // value that completes the mission
    public int progress;
    public int reward_status; // 0 running, 1 claimable, 2 claimed
    public int limit; // epoch seconds; 0 = none
}

/// <summary>A reward just claimed.</summary>
public sealed class mission_received
{
    public int item_id;
    public int item_type;
    public int item_num;
}
