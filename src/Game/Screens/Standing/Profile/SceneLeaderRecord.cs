using staticdata;
using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>The player's leaders, with the wins of each. The profile screen has loaded the data.</summary>
public sealed partial class SceneLeaderRecord : SceneScrollSnapBase
{
    MENUPARAM? menuParam;
    List<Leader> leaderData = [];

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        menuParam = Argument as MENUPARAM;
        SceneManager.SetParts(SceneManager.PARTSTYPE.TITLE, SceneID);
        PartsTitle?.SetTitle(GetHomeText("TITLE_LEADER_RECORD"));
        backdrop.Node.Show();
        SceneManager.DelayOpeningUntil(backdrop.Load());

        leaderData = RPCCard.GetLeaderList();
        if (leaderData.Count == 0)
            return;
        // The leader with the most wins; in a tie, the first of them.
        var selected = leaderData.IndexOf(leaderData.MaxBy(leader => RPCPc.GetRankMatchWin(leader.card_id))!);
        await ScrollSnapInitialize([.. leaderData.Select(CreatePage)], selected);
        OnSelectedPage(selected);
    }

    protected override void OnSelectedPage(int index)
    {
        var leader = leaderData[index];
        nameText.Value = leader.name;
        pointText.Value = GetHomeText("LEADERRECORD_BP_NUM", RPCPc.GetBattlePoint(leader.card_id));
        rankedWinsText.Value = GetHomeText("LEADERRECORD_RANKMATCH_NUM", RPCPc.GetRankMatchWin(leader.card_id));
        monthlyRankedWinsText.Value = GetHomeText("LEADERRECORD_RANKMATCH_NUM", RPCPc.GetRankMatchMonthlyWin(leader.card_id));
    }

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.SetScene(SceneName.SceneOtherProfile, menuParam);
        return Task.CompletedTask;
    }

    ScrollSnapItemParam CreatePage(Leader leader, int index)
    {
        var card = Data.Card.GetCardData(leader.card_id);
        return new() { index = index, assetbundlename = card?.AssetBundleCutin() ?? "", graphicname = card?.AssetPuppet() ?? "", name = leader.name };
    }
}
