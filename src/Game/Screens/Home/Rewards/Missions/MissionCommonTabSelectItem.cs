using static Morvesk.MissionParts;

namespace Morvesk;

/// <summary>A tab of the mission screen with its page.</summary>
/// <param name="view">The page.</param>
/// <param name="badge">Counts the rewards to take.</param>
public sealed class MissionCommonTabSelectItem(
    Node view, MissionType tab, Toggle toggle, Badge badge, Text messageText, Node emptyMessage, MovableScrollView msv)
    : GameComponent(view)
{
    /// <summary>The time at which the daily missions restart.</summary>
    const string DataTime = "5:00";

    const int DailyMissionCount = 3;

    MissionDataList Missions => Stage.MissionDataList;

    /// <summary>Builds its list.</summary>
    public Task ItemInit()
    {
        ViewUpdate();
        return msv.Init();
    }

    public Task UpdateList()
    {
        ViewUpdate();
        return msv.ScrollViewReflesh();
    }

    public void AccessChange(bool isVisible) => toggle.IsOn.Value = Node.Active = isVisible;

    /// <summary>Slides the claimed missions out. The list closes the gaps at its next refresh.</summary>
    public Task SlideOut(IReadOnlyCollection<int> ids) => All(
        from row in msv.Node.GetAllInChildren<MissionMSItem>()
        where row.IsActive && row.missionData is { } mission && ids.Contains(mission.mid)
        select row.SlideOut());

    void ViewUpdate()
    {
        var answer = DATA.mission ?? new();
        badge.Count = Missions.AchievedCount(tab);
        messageText.Value = tab switch
        {
            MissionType.Daily => GetHomeText("MISSION_DAILY_MESSAGE", DataTime, DailyMissionCount),
            MissionType.Achievement => GetHomeText("MISSION_ACHIEVEMENT_MESSAGE", answer.receivable_achievement_num),
            MissionType.TotalBP => GetHomeText("MISSION_TOTALBP_MESSAGE", answer.total_bp_value.FormatAmount()),
            _ => GetHomeText("MISSION_EVENTBP_MESSAGE", answer.event_bp_value.FormatAmount()),
        };
        msv.totalItem = Missions.GetBaseData(tab).Count;
        emptyMessage.Active = msv.totalItem == 0;
    }
}
