using static Morvesk.MissionParts;
using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>The player's missions on four tabs, and their rewards.</summary>
public sealed partial class SceneHomeMission : SceneBase
{
    MISSIONPARAMS menuParam = null!;

    MissionDataList Missions => Stage.MissionDataList;

    protected override async Task BeforeInitializeScreen()
    {
        menuParam = Argument as MISSIONPARAMS ?? new(MissionType.Default, PARTSMENUTYPE.OTHER);
        await LoadPartsAsync();
        PartsTitle?.SetTitle(GetHomeText("TITLE_MISSION"));
        SceneManager.SetMenu(menuParam.menu);
        await OpenTitleOnFailure(RPCs.MissionListAsync());
        Missions.RPC2MissionData();
        await All(missionSelect.Select(page => page.ItemInit()));
        MissionSceneChange(menuParam.type);
        SceneManager.SetParts(SceneManager.PARTSTYPE.TITLE, SceneID);
    }

    public override void UpdateScene() => Run(claimBar.PlayCoinAnimation);

    /// <summary>Always returns to the player's own page.</summary>
    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.TurnPage);
        SceneManager.GoHome(PARTSMENUTYPE.HOME);
        return Task.CompletedTask;
    }

    void SelectTab(MissionType tab)
    {
        SoundManager.PlaySE(SE.Choose);
        MissionSceneChange(tab);
    }

    void MissionSceneChange(MissionType type)
    {
        Missions.select_type = type;
        for (var tab = 0; tab < missionSelect.Length; tab++)
            missionSelect[tab].AccessChange(tab == (int)type);
        UpdateClaimBar();
    }

    async Task Claim(params int[] ids)
    {
        SoundManager.PlaySE(SE.TurnPage);
        // Players who give up waiting can't know what they got, so they return to the title.
        await OpenTitleOnFailure(RPCs.MissionReceiptAsync(ids));
        await Stage.ItemReceiptResultList.SetMissionResult();
        if (Stage.ItemReceiptResultList.result.Count == 0)
        {
            // The list is outdated.
            await OpenTitleOnFailure(RPCs.MissionListAsync());
            Missions.RPC2MissionData();
            await All(missionSelect.Select(page => page.UpdateList()));
        }
        else
        {
            Missions.ResultMissionAdd();
            var page = missionSelect[(int)Missions.select_type]; // the player may switch to another one meanwhile
            SceneManager.AddScene(SceneName.SceneHomeMissionConfirm);
            await page.SlideOut(DATA.rewarded_mission_ids ?? []);
            await page.UpdateList();
        }
        UpdateClaimBar();
    }
}
