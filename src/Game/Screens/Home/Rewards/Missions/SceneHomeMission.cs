using static Morvesk.MissionParts;
using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>The player's missions on four tabs, and their rewards.</summary>
public sealed partial class SceneHomeMission : SceneBase
{
    MISSIONPARAMS menuparam = null!;

    MissionDataList Missions => Stage.MissionDataList;

    protected override async Task BeforeInitializeScreen()
    {
        menuparam = Argument as MISSIONPARAMS ?? new(MissionType.Default, PARTSMENUTYPE.OTHER);
        await LoadPartsAsync();
        PartsTitle?.SetTitle(Home("TITLE_MISSION"));
        SceneManager.SetMenu(menuparam.menu);
        await OrTitle(RPCs.MissionListAsync());
        Missions.RPC2MissionData();
        await All(missionSelect.Select(page => page.ItemInit()));
        MissionSceneChange(menuparam.type);
        SceneManager.SetParts(SceneManager.PARTSTYPE.TITLE, SceneID);
    }

    public override void UpdateScene() => Run(claims.Collect);

    public override async Task OnPointerClick(Node element)
    {
        switch (element.Name)
        {
            case "Button_Back":
                SoundManager.PlaySE(SE.TurnPage);
                SceneManager.GoHome(PARTSMENUTYPE.HOME); // wherever the player came from
                break;
            case "Summing":
                SoundManager.PlaySE(SE.TurnPage);
                await Receipt(Missions.GetIds());
                break;
            case var name when MissionMSItem.IdIn(name) is { } mission:
                SoundManager.PlaySE(SE.TurnPage);
                await Receipt(mission);
                break;
            case var name when Array.IndexOf(Tabs, name) is >= 0 and var tab:
                SoundManager.PlaySE(SE.Choose);
                MissionSceneChange((MissionType)tab);
                break;
        }
    }

    void MissionSceneChange(MissionType type)
    {
        Missions.select_type = type;
        for (var tab = 0; tab < missionSelect.Length; tab++)
            missionSelect[tab].AccessChange(tab == (int)type);
        ShowWaiting();
    }

    async Task Receipt(params int[] ids)
    {
        // Who gives up waiting does not know what he has got, so he begins anew.
        await OrTitle(RPCs.MissionReceiptAsync(ids));
        await Stage.ItemReceiptResultList.SetResultMission();
        if (Stage.ItemReceiptResultList.result.Count == 0)
        {
            // What is shown here is no longer true.
            await OrTitle(RPCs.MissionListAsync());
            Missions.RPC2MissionData();
            await All(missionSelect.Select(page => page.Reflesh()));
        }
        else
        {
            Missions.ResultMissionAdd();
            var page = missionSelect[(int)Missions.select_type]; // the player may turn to another one meanwhile
            SceneManager.AddScene(SceneName.SceneHomeMissionConfirm);
            await page.SlideOut(DATA.rewarded_mission_ids ?? []);
            await page.Reflesh();
        }
        ShowWaiting();
    }
}
