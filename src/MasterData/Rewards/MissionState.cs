namespace Morvesk;

/// <summary>The state of a mission: the values of <see cref="mission_detail.reward_status"/>.</summary>
public static class MissionState
{
    public const int
        Running = 0,
        Claimable = 1,
        Claimed = 2;
}
