using QaGameLib.BattleCore;

namespace Morvesk.Server;

/// <summary>The missions of the calling player.</summary>
sealed class MissionBoard(Call call)
{
    /// <summary>Missions with this method count battles. They advance when an outcome is recorded, since not every player calls the method.</summary>
    const string Battles = "Battle/getBattleResultInfo";

    /// <summary>Missions with this method only count new story steps.</summary>
    const string StorySteps = "Single/proceedStory";

    /// <summary>Some missions open only when the reward of another one was claimed.</summary>
    public IEnumerable<Mission> Open => call.Data.sd_Mission.Where(mission =>
        call.IsNowBetween(mission.start_time, mission.end_time) && (mission.trigger_mission_id == 0 || IsClaimed(mission.trigger_mission_id)));

    public bool IsClaimable(Mission mission) => GetDetail(mission).reward_status == MissionState.Claimable;

    public mission_detail GetDetail(Mission mission)
    {
        var steps = GetPoints(mission) ?? GetSteps(mission);
        return new mission_detail
        {
            mission_id = mission.ID,
            required_value = mission.required_value,
            progress = Math.Min(steps, mission.required_value),
            reward_status = Find(mission) is { Claimed: true } ? MissionState.Claimed : steps >= mission.required_value ? MissionState.Claimable : MissionState.Running,
            limit = GetEndTime(mission),
        };
    }

    /// <summary>Games only claim completed missions, so one that isn't complete must have been reset.</summary>
    public bool IsClaimTooLate(Mission mission) =>
        !call.IsNowBetween(mission.start_time, mission.end_time) || FindPeriod(mission) is not null && GetDetail(mission).reward_status == MissionState.Running;

    /// <summary>Advances every mission that counts calls of this method.</summary>
    public void CountCall(string method)
    {
        if (method is not (Battles or StorySteps))
            Advance(method);
    }

    public void CountStoryStep() => Advance(StorySteps);

    /// <summary>Counts a battle of the player.</summary>
    /// <param name="stats">What the player did in it.</param>
    /// <param name="points">The battle points that the player earned. They are already credited.</param>
    /// <returns>Progress to show to the player: first the missions that are now complete, then the daily ones that advanced.</returns>
    public advanced_missions[] CountBattle(BattleRecord battle, bool isWon, QaAchievement stats, int points)
    {
        List<advanced_missions> advanced = [.. Open.Where(mission => IsClaimable(mission) && GetPoints(mission) - points < mission.required_value)
            .Select(goal => new advanced_missions { mission_id = goal.ID, progress = goal.required_value, is_achieved = true })];
        foreach (var mission in GetRunning(Battles).Where(mission => MatchesBattle(mission, battle, isWon)))
        {
            var steps = CountSteps(mission, stats);
            GetOrAdd(mission).Steps += steps;
            var detail = GetDetail(mission);
            if (steps > 0 && (detail.reward_status == MissionState.Claimable || GetKind(mission) == MissionKind.Daily))
                advanced.Add(new() { mission_id = mission.ID, progress = detail.progress, is_achieved = detail.reward_status == MissionState.Claimable });
        }
        return [.. advanced.OrderByDescending(mission => mission.is_achieved)];
    }

    public void MarkAsClaimed(Mission mission) => GetOrAdd(mission).Claimed = true;

    /// <summary>Kinds without a tab of their own count as achievements.</summary>
    public static MissionKind GetKind(Mission mission) =>
        (MissionKind)mission.mission_type is var kind and (MissionKind.Daily or MissionKind.TotalBattlePoints or MissionKind.MonthlyBattlePoints)
            ? kind : MissionKind.Achievement;

    void Advance(string method)
    {
        foreach (var mission in GetRunning(method))
            GetOrAdd(mission).Steps++;
    }

    List<Mission> GetRunning(string method) => [.. Open.Where(mission => mission.api == method && GetDetail(mission).reward_status == MissionState.Running)];

    static bool MatchesBattle(Mission mission, BattleRecord battle, bool isWon) =>
        (isWon || mission.win_flg == 0)
        && (mission.match_type is [] || mission.match_type.Contains($"{(int)battle.Kind}"))
        && (mission.general_id is "" || mission.general_id.Split(',').Contains($"{battle.Leader}"));

    /// <summary>The battle points that count for the mission; null if it doesn't count points.</summary>
    int? GetPoints(Mission mission) => GetKind(mission) switch
    {
        MissionKind.TotalBattlePoints => call.Player.BattlePoints,
        MissionKind.MonthlyBattlePoints => call.Player.MonthlyPoints,
        _ => null,
    };

    /// <summary>Each story step counts only once, so those from before the mission existed count too.</summary>
    int GetSteps(Mission mission) => mission.api == StorySteps && FindPeriod(mission) is null ? Story.CountSeenSteps(call) : Find(mission)?.Steps ?? 0;

    static int CountSteps(Mission mission, QaAchievement stats) => mission.countup_param is "" ? 1 : stats[mission.countup_param];

    bool IsClaimed(int id) => call.Player.Missions.Exists(progress => progress.Mission == id && progress.Claimed);

    MissionProgress? Find(Mission mission) =>
        call.Player.Missions.Find(progress => progress.Mission == mission.ID && (FindPeriod(mission) is not { } period || progress.Day == period.Number));

    /// <summary>The current day or month of a mission that is reset daily or monthly; null for others.</summary>
    (int Number, int End)? FindPeriod(Mission mission) => GetKind(mission) switch
    {
        MissionKind.Daily => (call.Day, call.Calendar.EndOfDay),
        MissionKind.MonthlyBattlePoints => (call.Month, call.Calendar.GetMonthStart(call.Month + 1)),
        _ => null,
    };

    /// <returns>0 for never.</returns>
    int GetEndTime(Mission mission) => (FindPeriod(mission), (int)mission.end_time) switch
    {
        (null, var end) => end,
        ({ } period, 0) => period.End,
        ({ } period, var end) => Math.Min(period.End, end),
    };

    MissionProgress GetOrAdd(Mission mission)
    {
        if (Find(mission) is { } existing)
            return existing;

        call.Player.Missions.RemoveAll(progress => progress.Mission == mission.ID); // of another day or month
        var progress = new MissionProgress { Mission = mission.ID, Day = FindPeriod(mission)?.Number ?? 0 };
        call.Player.Missions.Add(progress);
        return progress;
    }
}
