using staticdata;
using static Morvesk.PartsMenu;
using static Morvesk.StoryParts;

namespace Morvesk;

/// <summary>A carousel of leaders: to build a deck around, to play their story, or to fight against.</summary>
public sealed partial class SceneSelectLeader : SceneScrollSnapBase
{
    /// <summary>The purpose, which is the screen's argument.</summary>
    public enum SelectLeader { NEW_DECK, AUTO_DECK, STORY_BATTLE, FREE_BATTLE }

    SelectLeader selectType;
    List<Leader> leaderData = [];
    List<RPCStory.SingleParams> storyData = [];
    int selected;

    protected override async Task BeforeInitializeScreen()
    {
        selectType = (SelectLeader)(Argument as int? ?? 0);
        await LoadPartsAsync();
        SceneManager.SetParts(SceneManager.PARTSTYPE.TITLE, SceneID);
        backdrop.Node.Show();
        SceneManager.DelayOpeningUntil(backdrop.Load());

        var isOpponent = selectType == SelectLeader.FREE_BATTLE;
        (redRibbon.Active, blueRibbon.Active, difficultyImage.Active) = (isOpponent, !isOpponent, isOpponent);
        footer.GoldButton("Button_Accept", isOpponent ? "Challenge" : "Choose", isOpponent ? "multiplayer" : "check", Accept, width: 520);
        switch (selectType)
        {
            case SelectLeader.FREE_BATTLE:
                PartsTitle?.SetTitle(GetHomeText("TITLE_FREEBATTLE_SELECTENEMY"));
                // The player's own leader comes last: nobody wants to meet them first.
                var own = RPCDeck.GetDeckParam(Stage.BattleSettings.deckplayer)?.deckparam.general_card_id;
                leaderData = [.. RPCCard.GetFreeBattleEnemyList().OrderBy(leader => leader.card_id == own)];
                break;
            case SelectLeader.STORY_BATTLE:
                await OpenTitleOnFailure(RPCStory.GetSingle(0));
                PartsTitle?.SetTitle(GetHomeText("SINGLE_LEADER_SELECT_TITLE"));
                leaderData = RPCStory.GetLeaderList(out _);
                storyData = RPCStory.GetStoryParamList();
                selected = LocalStore.GetLastLeader();
                break;
            default:
                PartsTitle?.SetTitle(GetHomeText("TITLE_SELECT_LEADER"));
                leaderData = RPCCard.GetLeaderList();
                break;
        }
        if (leaderData.Count == 0)
            throw new Failure("SceneSelectLeader(leaderdata == null)");
        if (selected < 0 || selected >= leaderData.Count)
            selected = 0;

        await ScrollSnapInitialize([.. leaderData.Select(CreatePage)], selected);
        foreach (var page in scrollsnap.Node.GetAllInChildren<LeaderPage>())
            page.FacesLeft = isOpponent;
        SetLeaderImage();
    }

    protected override async Task InitializeScreenCoroutine()
    {
        if (selectType != SelectLeader.STORY_BATTLE || !Stage.SingleStatus.isending)
            return;
        Stage.SingleStatus.isending = false;
        await storyEndBanner.CompAEPlay();
    }

    protected override void OnSelectedPage(int index)
    {
        selected = index;
        SetLeaderImage();
    }

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.Tap);
        if (selectType is SelectLeader.NEW_DECK or SelectLeader.AUTO_DECK)
            SceneManager.SetScene(SceneName.SceneSelectDeckMake, new MENUPARAM(PARTSMENUTYPE.CARD));
        else
            SceneManager.GoHome(selectType == SelectLeader.FREE_BATTLE ? PARTSMENUTYPE.MULTI : PARTSMENUTYPE.BATTLE);
        return Task.CompletedTask;
    }

    async Task Accept()
    {
        SoundManager.PlaySE(SE.Accept);
        var leader = leaderData[selected];
        switch (selectType)
        {
            case SelectLeader.NEW_DECK:
                SceneManager.SetScene(SceneName.SceneDeckChange, RPCDeck.GetNewDeck(leader.card_id));
                break;
            case SelectLeader.AUTO_DECK:
                await RPCs.CreateAutoDeck(leader.card_id);
                SceneManager.SetScene(SceneName.SceneDeckChange, RPCDeck.GetCreateDeck(0, "", 0));
                break;
            case SelectLeader.STORY_BATTLE:
                SoundManager.StopBGM();
                Data.Story.leaderid = leader.card_id;
                Stage.SingleStatus.selectscenario = storyData[selected].scenarioid;
                SoundManager.PlayVoice(leader.card_id, VoiceLine.StoryStart);
                SceneManager.SetScene(SceneName.SceneStory, new STORYPARAMS(leader.card_id, StoryProg.reset, 0));
                break;
            case SelectLeader.FREE_BATTLE:
                var settings = Stage.BattleSettings;
                (settings.deckenemy, settings.enemyleaderid, settings.enemyname) = (leader.ID, leader.card_id, leader.name);
                Stage.Log.Write("battle", $"BattleSettings.deckenemy:{leader.ID}");
                SceneManager.AddScene(SceneName.SceneSelectBoard);
                break;
        }
    }

    ScrollSnapItemParam CreatePage(Leader leader, int index)
    {
        var card = Data.Card.GetCardData(leader.card_id);
        var story = storyData.ElementAtOrDefault(index);
        return new()
        {
            index = index, assetbundlename = card?.AssetBundleCutin() ?? "", graphicname = card?.AssetPuppet() ?? "", name = leader.name,
            isnew = selectType == SelectLeader.FREE_BATTLE ? RPCCard.GetFreeBattleIsNew(leader.ID) : story is { status: StoryState.New },
            iscomp = story is { status: StoryState.Cleared },
        };
    }

    void SetLeaderImage()
    {
        var leader = leaderData[selected];
        (nameText.Value, messageText.Value) = (leader.name, leader.description);
        clan.Show("", $"glyph-clan-{Data.Card.GetCardData(leader.card_id)?.belonging ?? 0}");
        if (selectType != SelectLeader.FREE_BATTLE)
            return;
        var strength = Math.Clamp(RPCCard.GetFreeBattleDifficulty(leader.ID), 1, difficulty.Length);
        for (var i = 0; i < difficulty.Length; i++)
            difficulty[i].Show("", i < strength ? "icon-star@34" : "icon-star-off@34");
    }
}
