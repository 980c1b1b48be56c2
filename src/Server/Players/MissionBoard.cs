namespace Morvesk.Server;

/// <summary>The kinds of missions, by mission_type. Each has a tab of its own; all other kinds are achievements.</summary>
enum MissionKind
{
    Daily = 1,
    Achievement = 2,
    TotalBattlePoints = 3,
    EventBattlePoints = 4,
}

/// <summary>The missions that are open to the player who calls.</summary>
sealed class MissionBoard(Call call)
{
    const int Running = 0, Claimable = 1, Claimed = 2;

    /// <summary>Some missions open only when the reward of another one was claimed.</summary>
    public IEnumerable<Mission> Open => call.Data.sd_Mission.Where(mission =>
        call.IsOpen(mission.start_time, mission.end_time) && (mission.trigger_mission_id == 0 || IsClaimed(mission.trigger_mission_id)));

    public bool IsClaimable(Mission mission) => Detail(mission).reward_status == Claimable;

    public mission_detail Detail(Mission mission)
    {
        var steps = KindOf(mission) == MissionKind.TotalBattlePoints ? call.Player.BattlePoints : Find(mission)?.Steps ?? 0;
        return new mission_detail
        {
            mission_id = mission.ID,
            required_value = mission.required_value,
            progress = Math.Min(steps, mission.required_value),
            reward_status = Find(mission) is { Claimed: true } ? Claimed : steps >= mission.required_value ? Claimable : Running,
            limit = (int)mission.end_time,
        };
    }

    /// <summary>Counts one step of every mission that the method belongs to.</summary>
    public void Count(string method)
    {
        foreach (var mission in Open.Where(mission => mission.api == method && Detail(mission).reward_status == Running).ToList())
            Note(mission).Steps++;
    }

    public void Claim(Mission mission) => Note(mission).Claimed = true;

    public static MissionKind KindOf(Mission mission) =>
        Enum.IsDefined((MissionKind)mission.mission_type) ? (MissionKind)mission.mission_type : MissionKind.Achievement;

    bool IsClaimed(int id) => call.Player.Missions.Exists(progress => progress.Mission == id && progress.Claimed);

    MissionProgress? Find(Mission mission) =>
        call.Player.Missions.Find(progress => progress.Mission == mission.ID && (KindOf(mission) != MissionKind.Daily || progress.Day == call.Day));

    MissionProgress Note(Mission mission)
    {
        if (Find(mission) is { } known)
            return known;

        call.Player.Missions.RemoveAll(progress => progress.Mission == mission.ID); // of another day
        var progress = new MissionProgress { Mission = mission.ID, Day = call.Day };
        call.Player.Missions.Add(progress);
        return progress;
    }
}
