using staticdata;
using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>The player's leaders, and what he has won with each of them. The profile has fetched it all.</summary>
public sealed partial class SceneLeaderRecord : SceneScrollSnapBase
{
    MENUPARAM? menuparam;
    List<Leader> leaderdata = [];

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        menuparam = Argument as MENUPARAM;
        SceneManager.SetParts(SceneManager.PARTSTYPE.TITLE, SceneID);
        PartsTitle?.SetTitle(Home("TITLE_LEADER_RECORD"));
        ground.Node.Show();
        SceneManager.OpenWith(ground.Load());

        leaderdata = RPCCard.GetLeaderList();
        if (leaderdata.Count == 0)
            return;
        // The best one, and of several equally good ones the first.
        var selected = leaderdata.IndexOf(leaderdata.MaxBy(leader => RPCPc.GetRankMatchWin(leader.card_id))!);
        await ScrollSnapInitialize([.. leaderdata.Select(Page)], selected);
        OnSelectedPage(selected);
    }

    protected override void OnSelectedPage(int index)
    {
        var leader = leaderdata[index];
        textname.Value = leader.name;
        textpoint.Value = Home("LEADERRECORD_BP_NUM", RPCPc.GetBattlePoint(leader.card_id));
        textresult.Value = Home("LEADERRECORD_RANKMATCH_NUM", RPCPc.GetRankMatchWin(leader.card_id));
        textresult_month.Value = Home("LEADERRECORD_RANKMATCH_NUM", RPCPc.GetRankMatchMonthlyWin(leader.card_id));
    }

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.SetScene(SceneName.SceneOtherProfile, menuparam);
        return Task.CompletedTask;
    }

    ScrollSnapItemParam Page(Leader leader, int index)
    {
        var card = Data.Card.GetCardData(leader.card_id);
        return new() { index = index, assetbundlename = card?.AssetBundleCutin() ?? "", graphicname = card?.AssetPuppet() ?? "", name = leader.name };
    }
}
