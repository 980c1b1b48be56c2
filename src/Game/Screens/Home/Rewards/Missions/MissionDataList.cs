using static Morvesk.MissionParts;

namespace Morvesk;

/// <summary>The missions behind the tabs of the mission screen, as the server last sent them.</summary>
public sealed class MissionDataList(Stage stage)
{
    /// <summary>How many missions can be claimed at once.</summary>
    const int MaxClaims = 11;

    static readonly int[] order = [MissionState.Claimable, MissionState.Running, MissionState.Claimed];

    readonly List<MissionData>[] lists = [[], [], [], []];

    /// <summary>The current tab.</summary>
    public MissionType select_type { get; set; }

    mission Answer => stage.DATA.mission ?? new();

    /// <summary>Reads the server's last answer.</summary>
    public void RPC2MissionData()
    {
        var answer = Answer;
        mission_detail[][] tabs = [answer.cyclic, answer.achievements, answer.total_bp, answer.event_bp];
        foreach (var (tab, details) in tabs.Index())
            lists[tab] = SortData(details.Select(CreateMission));
    }

    public IReadOnlyList<MissionData> GetBaseData(MissionType tab) => lists[(int)tab];

    /// <summary>How many rewards of a tab can be taken.</summary>
    public int AchievedCount(MissionType tab) => lists[(int)tab].Count(static mission => mission.status == MissionState.Claimable);

    /// <summary>The missions on the current tab to claim with "Take all".</summary>
    public int[] GetIds() =>
        [.. lists[(int)select_type].Where(static mission => mission.status == MissionState.Claimable).Take(MaxClaims).Select(static mission => mission.mid)];

    /// <summary>Removes claimed missions from the list.</summary>
    public void SetReceived(int[]? ids) => lists[(int)select_type].RemoveAll(mission => ids?.Contains(mission.mid) == true);

    /// <summary>Adds the missions that the last claim has unlocked. They belong to the same tab.</summary>
    public void ResultMissionAdd() =>
        lists[(int)select_type] = SortData(lists[(int)select_type].Concat(Answer.opened_missions.Select(CreateMission)));

    /// <summary>Claimable missions come first, claimed ones last.</summary>
    static List<MissionData> SortData(IEnumerable<MissionData> missions) =>
    [
        .. missions.Where(static mission => order.Contains(mission.status))
            .OrderBy(static mission => Array.IndexOf(order, mission.status)).ThenBy(static mission => mission.mid),
    ];

    MissionData CreateMission(mission_detail detail)
    {
        var mission = stage.Data.Mission.GetMissionInfo(detail.mission_id);
        var (type, id) = (mission.reward_item_type.FirstOrDefault(), mission.reward_item_id.FirstOrDefault());
        return new(
            detail.mission_id, mission.mission_type, type, id, mission.description, stage.Data.Item.GetItemNameText(type, id), mission.reward_num.FirstOrDefault(),
            detail.reward_status, detail.progress, detail.required_value, detail.limit, mission.progress_mask);
    }
}

public static class MissionsStageExtensions
{
    extension(Stage stage)
    {
        public MissionDataList MissionDataList => stage.GetOrAdd(static stage => new MissionDataList(stage));
    }
}
