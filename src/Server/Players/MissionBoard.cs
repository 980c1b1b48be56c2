using QaGameLib.BattleCore;

namespace Morvesk.Server;

/// <summary>The missions of the calling player.</summary>
sealed class MissionBoard(Call call)
{
    /// <summary>Missions with this method count battles. They advance when a battle is booked, since not every player calls the method.</summary>
    const string Battles = "Battle/getBattleResultInfo";

    /// <summary>Missions with this method only count new story steps.</summary>
    const string StorySteps = "Single/proceedStory";

    /// <summary>Some missions open only when the reward of another one was claimed.</summary>
    public IEnumerable<Mission> Open => call.Data.sd_Mission.Where(mission =>
        call.IsOpen(mission.start_time, mission.end_time) && (mission.trigger_mission_id == 0 || IsClaimed(mission.trigger_mission_id)));

    public bool IsClaimable(Mission mission) => Detail(mission).reward_status == MissionState.Claimable;

    public mission_detail Detail(Mission mission)
    {
        var steps = PointsFor(mission) ?? StepsFor(mission);
        return new mission_detail
        {
            mission_id = mission.ID,
            required_value = mission.required_value,
            progress = Math.Min(steps, mission.required_value),
            reward_status = Find(mission) is { Claimed: true } ? MissionState.Claimed : steps >= mission.required_value ? MissionState.Claimable : MissionState.Running,
            limit = EndOf(mission),
        };
    }

    /// <summary>Whether a claim comes too late. Games only claim completed missions, so one that isn't complete must have been reset.</summary>
    public bool IsOver(Mission mission) =>
        !call.IsOpen(mission.start_time, mission.end_time) || PeriodOf(mission) is not null && Detail(mission).reward_status == MissionState.Running;

    /// <summary>Advances every mission that counts calls of this method.</summary>
    public void Count(string method)
    {
        if (method is not (Battles or StorySteps))
            Step(method);
    }

    public void CountStoryStep() => Step(StorySteps);

    /// <summary>Counts a battle of the player.</summary>
    /// <param name="deeds">What the player did in it.</param>
    /// <param name="points">The battle points that the player earned. They are already credited.</param>
    /// <returns>Progress to show to the player: first the missions that are now complete, then the daily ones that advanced.</returns>
    public advanced_missions[] Count(BattleRecord battle, bool isWon, QaAchievement deeds, int points)
    {
        List<advanced_missions> moved = [.. Open.Where(mission => IsClaimable(mission) && PointsFor(mission) - points < mission.required_value)
            .Select(goal => new advanced_missions { mission_id = goal.ID, progress = goal.required_value, is_achieved = true })];
        foreach (var mission in RunningOf(Battles).Where(mission => CountsIn(mission, battle, isWon)))
        {
            var steps = StepsOf(mission, deeds);
            Note(mission).Steps += steps;
            var detail = Detail(mission);
            if (steps > 0 && (detail.reward_status == MissionState.Claimable || KindOf(mission) == MissionKind.Daily))
                moved.Add(new() { mission_id = mission.ID, progress = detail.progress, is_achieved = detail.reward_status == MissionState.Claimable });
        }
        return [.. moved.OrderByDescending(mission => mission.is_achieved)];
    }

    public void Claim(Mission mission) => Note(mission).Claimed = true;

    /// <summary>Kinds without a tab of their own count as achievements.</summary>
    public static MissionKind KindOf(Mission mission) =>
        (MissionKind)mission.mission_type is var kind and (MissionKind.Daily or MissionKind.TotalBattlePoints or MissionKind.EventBattlePoints)
            ? kind : MissionKind.Achievement;

    void Step(string method)
    {
        foreach (var mission in RunningOf(method))
            Note(mission).Steps++;
    }

    List<Mission> RunningOf(string method) => [.. Open.Where(mission => mission.api == method && Detail(mission).reward_status == MissionState.Running)];

    static bool CountsIn(Mission mission, BattleRecord battle, bool isWon) =>
        (isWon || mission.win_flg == 0)
        && (mission.match_type is [] || mission.match_type.Contains($"{(int)battle.Kind}"))
        && (mission.general_id is "" || mission.general_id.Split(',').Contains($"{battle.Leader}"));

    /// <summary>The battle points that count for the mission; null if it doesn't count points.</summary>
    int? PointsFor(Mission mission) => KindOf(mission) switch
    {
        MissionKind.TotalBattlePoints => call.Player.BattlePoints,
        MissionKind.EventBattlePoints => call.Player.MonthlyPoints,
        _ => null,
    };

    /// <summary>Each story step counts only once, so those from before the mission existed count too.</summary>
    int StepsFor(Mission mission) => mission.api == StorySteps && PeriodOf(mission) is null ? Story.StepsOf(call) : Find(mission)?.Steps ?? 0;

    static int StepsOf(Mission mission, QaAchievement deeds) => mission.countup_param is "" ? 1 : deeds[mission.countup_param];

    bool IsClaimed(int id) => call.Player.Missions.Exists(progress => progress.Mission == id && progress.Claimed);

    MissionProgress? Find(Mission mission) =>
        call.Player.Missions.Find(progress => progress.Mission == mission.ID && (PeriodOf(mission) is not { } period || progress.Day == period.Number));

    /// <summary>The current day or month of a mission that is reset daily or monthly; null for others.</summary>
    (int Number, int End)? PeriodOf(Mission mission) => KindOf(mission) switch
    {
        MissionKind.Daily => (call.Day, call.Calendar.EndOfDay),
        MissionKind.EventBattlePoints => (call.Month, call.Calendar.BeginOf(call.Month + 1)),
        _ => null,
    };

    /// <returns>0 for never.</returns>
    int EndOf(Mission mission) => (PeriodOf(mission), (int)mission.end_time) switch
    {
        (null, var end) => end,
        ({ } period, 0) => period.End,
        ({ } period, var end) => Math.Min(period.End, end),
    };

    MissionProgress Note(Mission mission)
    {
        if (Find(mission) is { } known)
            return known;

        call.Player.Missions.RemoveAll(progress => progress.Mission == mission.ID); // of another day or month
        var progress = new MissionProgress { Mission = mission.ID, Day = PeriodOf(mission)?.Number ?? 0 };
        call.Player.Missions.Add(progress);
        return progress;
    }
}
