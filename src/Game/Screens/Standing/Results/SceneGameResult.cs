using static Morvesk.PartsMenu;
using static Morvesk.StoryParts;

namespace Morvesk;

/// <summary>The result of a battle: what it has changed for the player.</summary>
public sealed partial class SceneGameResult : SceneBase
{
    /// <summary>Duration of fading in.</summary>
    const float FadeSeconds = 0.34f;

    const int WINCOUNT_VIEW = 2;

    BattleOutcome outcome = null!;
    SceneGame? battle;
    AnnouncementBanner? banner;

    BattleResultInfo Info => outcome.Info;

    bool IsMaster => RPCPc.GetRankTable(outcome.Rank) is { master: not 0 };

    /// <summary>The icon, if any, and the buttons for this kind of battle.</summary>
    (string? Icon, string ContinueText, Action PlayAgain, Action Continue) Mode => outcome.Kind switch
    {
        BattleKind.FREE_MATCHI => ("icon-multiplayer", "RESULT_HOME", () => ChooseDeck(SceneDeckSelect.DECK_SELECT_PLAYER), ReturnToBattleMenu),
        BattleKind.RANK_MATCHI => ("icon-ranking", "RESULT_HOME", () => ChooseDeck(SceneDeckSelect.DECK_SELECT_RANK), ReturnToBattleMenu),
        BattleKind.FREE => ("icon-infantry", "RESULT_HOME", () => ChooseDeck(SceneDeckSelect.DECK_SELECT_RETRY_FREE), ReturnToBattleMenu),
        BattleKind.ROOM_MATCHI => ("icon-friends", "RESULT_BACK_ROOM", ReturnToRoom, ReturnToRoom),
        BattleKind.PUZZLE => ("icon-strategist", "RESULT_HOME", () => RunGuarded(Stage.Instance<PuzzleBattles>().Restart), ReturnToPuzzles),
        BattleKind.STORY => (null, outcome.IsWon ? "RESULT_NEXT" : "RESULT_SCENARIO", () => RunGuarded(Stage.Instance<StoryBattles>().ChooseDeckAndStart), ReturnToStory),
        _ => ("icon-attack", "RESULT_HOME", () => SceneManager.SetScene(SceneName.SceneHome), () => SceneManager.GoHome(PARTSMENUTYPE.HOME)),
    };

    protected override async Task BeforeInitializeScreen()
    {
        outcome = Argument as BattleOutcome ?? BattleOutcome.Of(Stage);
        battle = Argument is null ? Stage.Get<GameManager>().Node.GetInParents<SceneGame>() : null;
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_PARTS, SceneID);
        SoundManager.PlayBGM(outcome.IsWon ? BGM.Victory : BGM.Defeat);
        Arrange();
        leader.Stance = outcome.IsWon ? "Skill" : "Damage";
        var backdrop = outcome.IsWon ? victoryBackdrop : defeatBackdrop;
        await All(backdrop.Load(), leader.Show(outcome.Leader, facesRight: true), rankupBattleUI.SetRank(outcome.Rank, false));
        backdrop.Group.Opacity = 0;
        backdrop.Node.Show();
    }

    protected override void InitializeScreen()
    {
        _ = (outcome.IsWon ? victoryBackdrop : defeatBackdrop).Group.Fade(1, FadeSeconds, Ease.InSine); // behind the rest, so that the ribbon never fades
        SoundManager.PlayVoice(outcome.Leader.ID, outcome.IsWon ? VoiceLine.Won : VoiceLine.Lost);
        RunGuarded(Play);
    }

    public override Task OnBack()
    {
        Continue();
        return Task.CompletedTask;
    }

    /// <summary>A button may appear under quick taps that are meant to skip. They must not leave the result unread.</summary>
    public override bool AcceptTap(Node element) => element == Node || !Stage.Pointer.IsStray;

    void Skip()
    {
        rrp.Skip();
        rbp.Skip();
        rmp.Skip();
        banner?.Skip();
    }

    /// <summary>Sets the rows and the buttons for this kind of battle.</summary>
    void Arrange()
    {
        (victoryHeading.Active, defeatHeading.Active) = (outcome.IsWon, !outcome.IsWon);
        if (Mode.Icon is { } icon)
            kindIcon.Show("", icon);
        else
            kindIcon.Node.Parent!.Hide();

        rankupObj.Active = outcome.IsInSeries;
        rankPointObj.Active = outcome.IsRanked && !IsMaster && !outcome.IsInSeries;
        masterPointObj.Active = outcome.IsRanked && IsMaster;
        battlePointNode.Active = !outcome.IsInSeries && outcome.Kind is not (BattleKind.ROOM_MATCHI or BattleKind.PUZZLE);
        streakNode.Active = Info.winning_num >= WINCOUNT_VIEW && (rankPointObj.Active || outcome.Kind == BattleKind.FREE_MATCHI);
        puzzleNameNode.Active = outcome.Kind == BattleKind.PUZZLE;
        puzzleTask.Active = puzzleNameNode.Active && !outcome.IsWon;
        puzzleName.Value = Stage.Instance<PuzzleBattles>().Name;
        FitPanel();

        if (outcome.IsInSeries)
            rankupBattleUI.SetDataResult(Info.promotions!);
        rrp.Initialize(Info, outcome.Rank);
        rmp.Initialize(Info.before, Info.after);
        rbp.Initialize(outcome.BattlePoints, Info.bp);
        winningStreak.SetAlpha(0);

        leftButton.Node.Active = !(outcome.IsWon && outcome.Kind is (BattleKind.STORY or BattleKind.PUZZLE));
        var arrow = Mode.ContinueText is "RESULT_NEXT" ? "next" : "back";
        buttons.DarkButton("RightButton", GetGameText(Mode.ContinueText), arrow, Continue, width: 240);
    }

    async Task Play()
    {
        await PlayEntry();
        if (outcome.UnlocksSeries)
            SoundManager.PlaySE(SE.Unlock);
        if (outcome.IsInSeries)
            await ShowSeriesResult(Info.promotions!);
        if (masterPointObj.Active)
            await rmp.Run();
        if (rankPointObj.Active)
            await rrp.AnimatePoints(AnnounceChange);
        if (battlePointNode.Active)
            await rbp.Run();
        if (streakNode.Active)
        {
            _ = winningStreak.Fade(1, 0.25f);
            await this.Tween(0, Info.winning_num, 0.5f, count => winningStreak.Value = GetGameText("RESULT_WIN_COUNT", (int)count));
        }
        await ShowNewOpponents();
        // After a won story battle the player waits for the next scene: show only completed missions, and continue after the last one.
        var isStoryVictory = outcome is { IsWon: true, Kind: BattleKind.STORY };
        if (isStoryVictory)
            DATA.advanced_missions = Array.FindAll(DATA.advanced_missions ?? [], static mission => mission.is_achieved);
        if (DATA.advanced_missions is { Length: > 0 })
            SceneManager.AddScene(SceneName.SceneMissionProgress, new MissionProgressParts(isStoryVictory ? Continue : static () => { }));
        await ActiveButton();
    }

    /// <summary>Ribbon and figure start where the battle's banner had them, then move to their own places.</summary>
    async Task PlayEntry()
    {
        var position = resultMenu.Position;
        resultMenu.Position = position with { Y = position.Y + InitialPanelTop - resultMenu.Size.Y };
        await Seconds(FadeSeconds);
        // The battle is now covered completely.
        battle?.Node.Hide();
        await resultMenu.MoveY(position.Y, 0.25f, Ease.InOutSine);
    }

    /// <summary>Announces the new rank, or the promotion series that was unlocked.</summary>
    async Task AnnounceChange()
    {
        if (outcome.UnlocksSeries)
        {
            var next = RPCPc.GetRankTable(RPCPc.GetRankTable(outcome.Rank)!.nextrank)!;
            await PlayBanner(new(Node, "The way is open", "ribbon-red", GetGameText("RESULT_UPRANK", next.promotion_num, next.promotion_won_count)), next.ID);
            return;
        }
        var isUp = Info.examination == "up";
        var rank = RPCPc.GetRankTable(outcome.Rank)!;
        await AnnounceRank(isUp ? rank.nextrank : rank.previousrank, isUp);
        LeaderMessage();
    }

    async Task ShowSeriesResult(promotion series)
    {
        await StampLastBattle(series);
        switch (series.result)
        {
            case 1:
                SoundManager.PlayBGM(BGM.Victory);
                var next = RPCPc.GetRankTable(outcome.Rank)!.nextrank;
                await AnnounceRank(next, isUp: true);
                await rankupBattleUI.SetRankMark(next);
                LeaderMessage();
                break;
            case 2:
                SoundManager.PlaySE(SE.Lost);
                await PlayBanner(new(Node, "Not this time", "ribbon-blue", "More rank points open the way again."), outcome.Rank);
                rankupBattleUI.ResetData(series);
                LeaderMessage();
                break;
            default:
                rankupBattleUI.SetNextRank();
                break;
        }
    }

    /// <summary>Drops a seal on the last battle, which then shows its result.</summary>
    async Task StampLastBattle(promotion series)
    {
        var seal = rankupBattleUI.GetLastPlayedSlot(series).Picture(outcome.IsWon ? "seal-victory" : "seal-defeat", 64, 70).At(Anchor.Top, 0, 8);
        seal.Node.Scale = new(4);
        seal.SetAlpha(0);
        _ = seal.Fade(1, 0.12f);
        await seal.Node.ScaleTo(1, 0.22f, Ease.InQuad);
        SoundManager.PlaySE(SE.Accept);
        await Seconds(0.5f);
        rankupBattleUI.ShowLastResult(series);
        await seal.Fade(0, 0.2f);
        seal.Node.Destroy();
    }

    Task AnnounceRank(int rankid, bool isUp)
    {
        var (oldRank, newRank) = (RPCPc.GetRankTable(outcome.Rank)!, RPCPc.GetRankTable(rankid)!);
        var title = newRank.rank > oldRank.rank ? "Promotion!" : isUp ? "Rank up" : "Rank down";
        return PlayBanner(new(Node, title, isUp ? "ribbon-red" : "ribbon-blue", GetGameText("RESULT_PROMOTIONS_RANKTEXT", newRank.name)), rankid);
    }

    async Task PlayBanner(AnnouncementBanner newBanner, int rankid)
    {
        banner = newBanner;
        await newBanner.Icon.SetRankIconAsync(rankid);
        await newBanner.Play();
        newBanner.Node.Destroy();
        banner = null;
    }

    async Task ShowNewOpponents()
    {
        foreach (var id in outcome.NewOpponents)
        {
            if (Array.Find(SD.sd_EnemyDeck, deck => deck.ID == id) is not { } deck)
                continue;
            var newBanner = banner = new(Node, "A new challenge", "ribbon-red", GetGameText("RESULT_NEW_CPUBATTLE", deck.name));
            newBanner.Icon.Show("", "seal-new");
            await newBanner.Play();
            newBanner.Node.Destroy();
        }
        (banner, DATA.practice_new_ids) = (null, null);
    }

    /// <summary>Shows the leader's comment on a new rank.</summary>
    void LeaderMessage()
    {
        if (Array.Find(SD.sd_CardMessage, row => row.ID == outcome.Leader.line) is not { } speech)
            return;
        leaderText.Value = outcome.IsWon ? speech.Message_rankup : speech.Message_rankdown;
        if (leaderText.Value.Length > 0)
            _ = leaderTextGroup.Fade(1, 0.25f);
    }

    async Task ActiveButton()
    {
        await ButtonCanvas.Fade(1, 0.25f);
        ButtonCanvas.CatchesPointer = true; // not sooner: the last tap may have been meant to skip
    }

    void ClearResult()
    {
        DATA.BattleResultInfo = null;
        SoundManager.StopVoice();
    }

    void PlayAgain()
    {
        SoundManager.PlaySE(SE.Accept);
        ClearResult();
        SoundManager.PlaySE(SE.Confirm);
        Mode.PlayAgain();
    }

    /// <summary>Continues, but only after everything has been shown.</summary>
    void Continue()
    {
        if (!ButtonCanvas.CatchesPointer)
            return;
        ClearResult();
        SoundManager.PlaySE(outcome.Kind == BattleKind.STORY ? SE.Confirm : SE.Back);
        Mode.Continue();
    }

    void ChooseDeck(int mode)
    {
        SoundManager.PlayBGM(BGM.Menus);
        SceneManager.AddScene(SceneName.SceneDeckSelect, mode);
    }

    void ReturnToBattleMenu() => SceneManager.GoHome(PARTSMENUTYPE.MULTI);
    void ReturnToRoom() => SceneManager.SetScene(SceneName.SceneMultiRoom);
    void ReturnToPuzzles() => SceneManager.SetScene(SceneName.SceneTacticsList, 0);
    void ReturnToStory() => SceneManager.SetScene(SceneName.SceneStory, outcome.IsWon
        ? new STORYPARAMS(Data.Story.leaderid, StoryProg.next, Stage.SingleStatus.selectstory)
        : new(Data.Story.leaderid, StoryProg.reset, 0));
}
