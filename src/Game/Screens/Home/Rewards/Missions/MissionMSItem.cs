using static Morvesk.MissionParts;

namespace Morvesk;

/// <summary>A mission in its list: the reward on the left, the task in the middle, the button on the right. Claimable missions are bright.</summary>
public sealed partial class MissionMSItem : MovableScrollItem
{
    const float SlideTime = 0.22f;

    readonly MissionType tab;

    public MissionData? missionData { get; private set; }

    public override Task AwakeItem(int index)
    {
        var mission = missionData = Stage.MissionDataList.GetBaseData(tab)[index];
        var isClaimable = mission.status == MissionState.Claimable;
        FrameSizeChange(mission.itemText.Split('\n').Length);
        SetHighlighted(isClaimable);

        descText.Value = mission.itemText;
        itemNumText.Value = mission.itemNum > 1 ? mission.itemNum.FormatAmount() : mission.expText;
        descIcon.Show("", $"{SceneMissionProgress.GetMissionIconName(mission.mtype)}{(isClaimable ? "-dark" : "")}@32");
        submitBtn.Node.Name = $"MissionReceipt{mission.mid}";
        submitBtn.Node.Active = mission.status != MissionState.Claimed;
        submitBtn.Interactable = isClaimable;
        clearDisp.Node.Active = mission.status == MissionState.Claimed;
        ShowProgress(mission);
        ShowTimeLimit(mission.limit);
        return Data.Item.SetItemIcon(mission.itemType, itemIcon);
    }

    /// <summary>A claimed mission slides out to the left.</summary>
    public async Task SlideOut() => await panel.MoveX(-700, SlideTime, Ease.InQuad);

    void ShowProgress(MissionData mission)
    {
        // On the tabs for points, the heading shows the progress.
        progressGroup.Opacity = tab is MissionType.Daily or MissionType.Achievement ? 1 : 0;
        var progress = Math.Min(mission.progress, mission.goal);
        var isDone = progress >= mission.goal;
        progText.Value = mission.progress_mask == 0
            ? GetHomeText("FORMAT_MISSION_PROGRESS", progress.FormatAmount(), mission.goal.FormatAmount())
            : GetHomeText(isDone ? "FORMAT_MISSION_PROGRESS_MASK_2" : "FORMAT_MISSION_PROGRESS_MASK_1");
        foreach (var gauge in (Image[])[progressGauge, complete])
            gauge.FillAmount = mission.goal == 0 ? 1 : progress / (float)mission.goal;
        complete.Enabled = isDone;
    }

    void ShowTimeLimit(int deadline)
    {
        timeLimitGroup.Opacity = deadline > 0 ? 1 : 0;
        if (deadline > 0)
            timeLimitView.Init(deadline);
        else
            timeLimitView.Stop();
    }
}
