using R3;
using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>The player's own profile: name, emblem, title and wins, with buttons for their leaders, the ranks and the ranking.</summary>
public sealed partial class SceneOtherProfile : SceneBase
{
    const int MaxNameLength = 12;

    MENUPARAM? menuParam;

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        PartsTitle?.SetTitle(GetHomeText("TITLE_PROFILE"));
        menuParam = Argument as MENUPARAM;
        SceneManager.SetParts(SceneManager.PARTSTYPE.TITLE, SceneID);
        if (menuParam is { } param)
            SceneManager.SetMenu(param.menu);
        backdrop.Node.Show();
        SceneManager.DelayOpeningUntil(backdrop.Load());

        // The server sends a promotion series only while there is one, so an old one would stay.
        DATA.pc?.rank_promotion = null;
        var isLoaded = await GetProfile();
        userId.Value = LocalStore.SupportID is { Length: > 0 } code ? $"ID: {code}" : "";
        ShowName(RPCPc.GetPC().name.Value);
        if (!isLoaded || DATA.pc is not { } pc)
            return;

        userId.Node.Hide(); // replaced by the same code from the server
        idText.Value = FormatPlayerCode(RPCPc.GetPlayerID());
        var player = RPCPc.GetPC();
        player.name.Subscribe(ShowName).DisposeWith(this);
        player.emblem.Skip(1).Subscribe(id => emblemImage.SetEmblemAsync(id)).DisposeWith(this);
        player.title.Skip(1).Subscribe(id => titleImage.SetTitleAsync(id)).DisposeWith(this);

        ShowRecords();
        var isMaster = RPCPc.IsMaster();
        rankText.Value = RPCPc.GetRankTable(pc.rank)?.name ?? "";
        rankPointText.Value = PartsHomeRanking.PointText(isMaster ? pc.master_rank_point : pc.rank_point, isMaster);
        rankings.Show(pc);
        await All(
            ShowLeader(), emblemImage.SetEmblemAsync(player.emblem.Value), titleImage.SetTitleAsync(player.title.Value), rankIcon.SetRankIconAsync(pc.rank));
    }

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.SetScene(SceneName.SceneHome, menuParam);
        return Task.CompletedTask;
    }

    void Open(string screen)
    {
        SoundManager.PlaySE(SE.OpenMenu);
        SceneManager.AddScene(screen);
    }

    void ChangeName()
    {
        SoundManager.PlaySE(SE.OpenMenu);
        AskForName(RPCPc.GetPC().name.Value);
    }

    async Task CopyCode()
    {
        SoundManager.PlaySE(SE.OpenMenu);
        Stage.Clipboard.Text = RPCPc.GetPlayerID();
        await DialogManager.SetCommonAsync("PROFILE_COPY_PLAYERID");
    }

    void ShowRanking()
    {
        SoundManager.PlaySE(SE.Accept);
        (CommonParams.RankingBackSceneName, CommonParams.RankingBackMenuParams) = (SceneID, menuParam);
        SceneManager.SetScene(SceneName.SceneOtherRanking);
    }

    void ShowLeaders()
    {
        SoundManager.PlaySE(SE.Accept);
        SceneManager.SetScene(SceneName.SceneLeaderRecord, menuParam);
    }

    /// <summary>Without an answer the screen still opens, and its buttons work.</summary>
    async Task<bool> GetProfile()
    {
        try
        {
            await RPCs.GetProfile();
            return true;
        }
        catch (ReportedFailure)
        {
            return false;
        }
    }

    void ShowName(string name)
    {
        playerNameText.Value = name;
        var isNew = name == SceneLoading.DEFAULT_NAME;
        (nameButton.Active, chooseNameButton.Node.Active) = (!isNew, isNew);
        rankingButton.Style = isNew ? ButtonStyle.Dark : ButtonStyle.Gold;
    }

    void ShowRecords()
    {
        var bestLeader = RPCPc.GetMostRankMatchLeader() ?? new();
        rankMatch.Show(GetHomeText("PROFILE_MATCH_RESULT", RPCPc.GetRankMatchWin()));
        playerMatch.Show(GetHomeText("PROFILE_MATCH_RESULT", RPCPc.GetPlayerMatchWin()));
        bestLeaderWins.Show(GetHomeText("PROFILE_MATCH_RESULT", bestLeader.num), bestLeader.leader_id);
    }

    /// <summary>Shows the leader of the last deck.</summary>
    async Task<bool> ShowLeader()
    {
        var leader = RPCDeck.GetDeckParam(DATA.pc!.last_deck_id)?.deckparam.general_card_id ?? RPCCard.GetLeaderList().FirstOrDefault()?.card_id ?? 0;
        if (Data.Card.GetCardData(leader) is { } card)
            await figure.Show(card, facesRight: true);
        return true;
    }

    /// <param name="name">The placeholder in the empty field.</param>
    void AskForName(string name) => SceneManager.AddScene(SceneName.SceneInputText, new ParamInputText
    {
        title = GetHomeText("TITLE_CHANGENAME"),
        message1 = GetHomeText("MESSAGE_CHANGEPLAYERNAME"),
        message2 = GetHomeText("CAUTION_CHANGEPLAYERNAME", MaxNameLength),
        limitnum = MaxNameLength,
        holdertext = name,
        action = answer => RunGuarded(() => Rename(answer)),
    });

    async Task Rename(string name)
    {
        if (name.Length == 0 || name == RPCPc.GetPC().name.Value)
            return;
        try
        {
            await RPCPc.UpdatePlayerName(name);
        }
        catch (ReportedFailure refusal) when (refusal.Message == "ERROR_NG_PLAYERNAME")
        {
            AskForName(name);
            return;
        }
        await DialogManager.SetCommonAsync("PROFILE_COMPLETE_PLAYERNAME");
    }

    static string FormatPlayerCode(string code) => string.Join(' ', code.Chunk(3).Select(static part => new string(part)));
}
