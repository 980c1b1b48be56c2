using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>The player's own page: their leader on the stage, their rank, open missions and presents, and banners.</summary>
public sealed partial class SceneHomeMyPage : SceneScrollSnapBase
{
    const int defaultCardId = 100321;
    const int maxMasterPoint = 99999999;

    static readonly Color MasterColour = Color.Hex(0xFF9C00);

    readonly List<int> viewIds = [];
    int currentCardId;
    string flavourText = "";

    /// <summary>Whether the player hasn't seen the introduction yet.</summary>
    internal bool NeedsIntroduction { get; private set; }

    protected override async Task BeforeInitializeScreen()
    {
        player.Initialize();
        CollectViewIds();
        ShowPlayer();
        await All(SetLeaderImageAsync(GetViewID()), ShowHonours());
        if (TutorialManager.CheckFinish())
            await ShowBanners();
        NeedsIntroduction = Stage.TutorialManager.CheckHomeTips();
    }

    protected override void InitializeScreen()
    {
        player.LoopPlay();
        SlideInLeader();
    }

    public override void UpdateSceneHome()
    {
        SceneManager.SetParts(SceneManager.PARTSTYPE.TO_HOME, SceneID);
        if (!IsCompleteInitialize)
            return;
        PartsProfile?.UpdateMoney();
        tipsImage.Hide();
        ResetTimer();
        if (GetViewID() is var cardid && cardid != currentCardId)
            RunGuarded(() => ShowLeader(cardid));
        SoundManager.PlayBGM(GetBGM());
    }

    public override void UpdateScene()
    {
        // The screen above may have opened another one as it closed.
        if (NeedsIntroduction && !SceneManager.isLock() && SceneManager.GetCurrentScene() == this)
            RunGuarded(ShowIntroduction);
    }

    internal async Task ShowIntroduction()
    {
        NeedsIntroduction = false;
        await Stage.TutorialManager.ShowOnce(TipsPage.TIPS_HOME);
    }

    public override async Task OnBack()
    {
        if (tipsImage.Active)
        {
            CloseTips();
            return;
        }
        SoundManager.PlaySE(SE.Tap);
        await DialogManager.SetCommonAsync("RETURN_TO_TITLE");
    }

    void ShowMissions() => GoTo(SceneName.SceneHomeMission, new MissionParts.MISSIONPARAMS(MissionParts.MissionType.Default, PARTSMENUTYPE.HOME));

    void ShowPresents() => GoTo(SceneName.SceneHomePresent, new MENUPARAM(PARTSMENUTYPE.HOME));

    void ShowPacks() => GoTo(SceneName.SceneShopGacha, 0);

    void ShowProfile() => GoTo(SceneName.SceneOtherProfile, new MENUPARAM(PARTSMENUTYPE.HOME));

    void GoTo(string screen, object argument)
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.SetScene(screen, argument);
    }

    void ShowNews()
    {
        SoundManager.PlaySE(SE.OpenMenu);
        SceneManager.AddScene(SceneName.SceneInformation);
    }

    /// <summary>Shows the leader's name and flavour text.</summary>
    void ShowLeaderInfo()
    {
        SoundManager.PlaySE(SE.Touch);
        (leaderNameText.Value, leaderInfoText.Value) = (Data.Card.GetCardData(currentCardId)?.name ?? "", flavourText);
        tipsImage.Show();
        _ = Run(PlayGreetingAnimation);
    }

    /// <summary>Collects the cards of the last deck that can appear on the stage, its leader first.</summary>
    void CollectViewIds()
    {
        if (RPCDeck.GetDeckParam(DATA.pc?.last_deck_id ?? 0)?.deckparam is not { } deck)
        {
            viewIds.Add(defaultCardId);
            return;
        }
        viewIds.Add(deck.general_card_id);
        viewIds.AddRange(deck.adjutant_general_card_ids.Take(1).Concat(deck.deck_card_ids)
            .Where(id => Data.Card.GetCardData(id) is { homeview: not 0 }).Distinct().Where(id => id != deck.general_card_id));
    }

    /// <summary>A random one of these cards, so that each gets its turn.</summary>
    int GetViewID()
    {
        var cardid = viewIds[Stage.Random.Next(viewIds.Count)];
        flavourText = Data.Card.GetCardData(cardid)?.flavortext ?? "";
        return cardid;
    }

    void ShowPlayer()
    {
        if (DATA.pc is not { } pc)
            return;
        nameText.Value = pc.name;
        battlePointsText.Value = GetHomeText("HOME_MYPAGE_BP", ShopTextController.BpText(pc.exp));
        presentBadge.Count = DATA.user_present_count;
        missionBadge.Count = pc.receivable_mission_count;

        rankings.Show(pc);
        var isMaster = RPCPc.IsMaster();
        pointText.Value = PartsHomeRanking.PointText(Math.Min(isMaster ? pc.master_rank_point : pc.rank_point, maxMasterPoint), isMaster);
        pointText.Tint = isMaster ? MasterColour : Colours.Bone;
    }

    Task<bool[]> ShowHonours()
    {
        var (player, rankid) = (RPCPc.GetPC(), RPCPc.GetRank());
        rankText.Value = RPCPc.GetRankTable(rankid)?.name ?? "";
        return All(emblemImage.SetEmblemAsync(player.emblem.Value), titleImage.SetTitleAsync(player.title.Value), rankImage.SetRankIconAsync(rankid));
    }

    void CloseTips()
    {
        SoundManager.PlaySE(SE.Touch);
        leaderInfoText.Value = "";
        tipsImage.Hide();
    }
}
