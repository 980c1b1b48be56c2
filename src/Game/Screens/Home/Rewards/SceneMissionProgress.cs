using staticdata;

namespace Morvesk;

/// <param name="comp_function">Runs when the last page is closed.</param>
public sealed record MissionProgressParts(Action comp_function);

/// <summary>Shows the missions on which a battle made progress, one after another. A tap anywhere closes a page.</summary>
public sealed partial class SceneMissionProgress : SceneBase
{
    const float FadeTime = 0.2f;

    /// <summary>Seconds before a page closes by itself. A page with a reward stays open.</summary>
    const float AutoCloseDelay = 2.5f;

    MissionProgressParts parts = null!;
    bool isCloseRequested;

    protected override Task BeforeInitializeScreen()
    {
        parts = Argument as MissionProgressParts ?? throw new Failure("SceneMissionProgress(Argument)");
        return Task.CompletedTask;
    }

    protected override void InitializeScreen() => RunGuarded(async () =>
    {
        foreach (var advanced in DATA.advanced_missions ?? [])
        {
            if (Array.Find(SD.sd_Mission, row => row.ID == advanced.mission_id) is { } mission)
                await View(mission, advanced);
        }
        SceneManager.RemoveScene(SceneID);
        parts.comp_function();
    });

    async Task View(Mission mission, advanced_missions advanced)
    {
        var isDone = advanced.progress >= mission.required_value || advanced.is_achieved;
        descIcon.Show("", GetMissionIconName(mission.mission_type));
        missionTypeText.Value = GetHomeText(mission.mission_type is >= 2 and <= 6 ? $"MISSION_PROGRESS_HEADER_{mission.mission_type + 9}" : "MISSION_PROGRESS_HEADER_10");
        descText.Value = mission.description;
        ShowProgress(mission, isDone ? mission.required_value : advanced.progress, isDone);
        rewardText.Value = GetHomeText(isDone ? "MISSION_PROGRESS_HEADER_21" : "MISSION_PROGRESS_HEADER_20");
        noteText.Value = isDone ? GetHomeText("MISSION_PROG_MESSAGE_2") : GetHomeText("MISSION_PROG_MESSAGE_1", mission.required_value - advanced.progress);
        seal.Active = isDone;
        if (isDone)
            Stage.Achievement.CheckOneAchievement(mission.ID);
        ShowRewards(mission);

        isCloseRequested = false;
        SoundManager.PlaySE(isDone ? SE.Notice : SE.TurnPage);
        await canvasGroup.Fade(1, FadeTime);
        var until = isDone ? double.PositiveInfinity : Stage.Clock.Now + AutoCloseDelay;
        await Until(() => isCloseRequested || Stage.Clock.Now >= until);
        await canvasGroup.Fade(0, FadeTime);
    }

    void ShowProgress(Mission mission, int reached, bool isDone)
    {
        var isSecret = mission.progress_mask != 0;
        progress.FillAmount = isDone ? 1 : isSecret ? 0 : reached / (float)mission.required_value;
        progText.Tint = isDone ? Colours.Heading : Color.White;
        if (isSecret)
        {
            progText.Value = GetHomeText(isDone ? "FORMAT_MISSION_PROGRESS_MASK_2" : "FORMAT_MISSION_PROGRESS_MASK_1");
            return;
        }
        progText.Value = GetHomeText("FORMAT_MISSION_PROGRESS", reached, mission.required_value);
    }

    void ShowRewards(Mission mission)
    {
        var list = Stage.ItemReceiptResultList;
        list.SetReward2Result(mission);
        card.Size = new(Width, BaseHeight + RewardHeight * Math.Min(list.result.Count, rewardRows.Length));
        for (var i = 0; i < rewardRows.Length; i++)
        {
            rewardRows[i].Node.Active = i < list.result.Count;
            if (rewardRows[i].Node.Active)
                rewardRows[i].UpdateItem(i);
        }
    }

    internal static string GetMissionIconName(int type) => (MissionKind)type switch
    {
        MissionKind.Daily => "icon-calendar",
        MissionKind.Achievement => "icon-mission",
        MissionKind.TotalBattlePoints => "icon-attack",
        MissionKind.MonthlyBattlePoints => "icon-ranking",
        MissionKind.Story => "icon-book",
        MissionKind.Special => "icon-star",
        _ => "icon-timer",
    };
}
