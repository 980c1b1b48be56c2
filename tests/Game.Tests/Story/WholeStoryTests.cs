using System.Globalization;
using Morvesk.Content.Story;
using Xunit.Abstractions;
using static Morvesk.StoryParts;

namespace Morvesk.Tests;

/// <summary>All nights that are there, from the first stage to the last ending, on their real screens and the real server.</summary>
public sealed class WholeStoryTests : IDisposable
{
    readonly ITestOutputHelper output;
    readonly RealServer server = new();
    readonly CrashingServerConnection connection;
    readonly LaunchedGame game;
    readonly HashSet<(string Scene, string Line)> lines = [];
    readonly List<int> battles = [], clearedStages = [];
    int endings, openedNights;

    public WholeStoryTests(ITestOutputHelper output)
    {
        this.output = output;
        connection = new(server, new(1));
        game = new(server) { Connection = connection };
        game.Launch();
        game.PlayTo("SceneHome");
        Test.Define("SceneTips", node => new Battlefield(node, this));
        var settings = Stage.LocalStore.GetSetting();
        settings.automessage = 0;
        Stage.LocalStore.SetSetting(settings);
    }

    TestStage Test => game.Test;
    Stage Stage => game.Stage;
    DATAPOOL MasterData => server.MasterData;

    public void Dispose()
    {
        game.Dispose();
        server.Dispose();
    }

    [Fact]
    public void A_player_who_keeps_tapping_hears_every_line_wins_every_battle_and_sees_all_stories_through()
    {
        var book = StoryBook.Read(MasterData);
        foreach (var night in MasterData.sd_SingleScenario)
        {
            ChooseLeader(night.ID);
            Test.WaitForServer(() => endings == night.ID, Continue);
        }
        game.WaitFor("SceneSelectLeader");
        Assert.All(Test.Root.GetAllInChildren<LeaderPage>(), static page => Assert.True(page.compicon!.Active));

        Assert.Equal(MasterData.sd_SingleScenario.Length - 1, openedNights);

        var stages = MasterData.sd_SingleStage.Where(static stage => stage.menu_type != StoryStageKind.Heading).ToArray();
        Assert.Equal(stages.Select(static stage => stage.ID), clearedStages);
        Assert.Equal(book.Battles.Select(static battle => battle.Stage), battles);
        var scenes = MasterData.sd_SingleStageClient.SelectMany(static step => step.event_type.Zip(step.event_detail))
            .Where(static next => next.First is StoryEvent.Scene or StoryEvent.Ending);
        Assert.Equal(scenes.Sum(next => book.FindScene(next.Second)!.Select(static row => row.message).Distinct().Count()), lines.Count);
        output.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{clearedStages.Count} stages, {battles.Count} battles, {lines.Count} lines, {endings} endings"));
    }

    [Fact]
    public void Back_at_any_moment_and_a_server_that_dies_again_and_again_leave_nobody_in_a_dead_end()
    {
        var random = new Random(1);
        connection.CrashChance = 0.25;
        // One by one: on a busy machine all together would take longer than anybody waits for a server.
        foreach (var stage in MasterData.sd_SingleStage.Where(static stage => stage.scenario_id == 1))
            Test.WaitForServer(() => HasCleared(stage.ID), () =>
            {
                if (random.Next(12) == 0)
                    Test.Back();
                else
                    ResumeStory();
            });
        connection.CrashChance = 0;
        Assert.InRange(connection.CrashCount, 5, int.MaxValue);
    }

    /// <summary>Whether the player has cleared that stage of the first story.</summary>
    bool HasCleared(int stage) =>
        Stage.DATA.user_play_data is [var furthest, ..] && (furthest.story_id, furthest.status).CompareTo((stage, StoryState.Cleared)) >= 0;

    void ChooseLeader(int scenario)
    {
        var settings = Stage.LocalStore.GetSetting();
        settings.last_leader = Array.FindIndex(MasterData.sd_SingleScenario, night => night.ID == scenario);
        Stage.LocalStore.SetSetting(settings);
        Stage.Instance<SceneManager>().SetScene(SceneName.SceneSelectLeader, (int)SceneSelectLeader.SelectLeader.STORY_BATTLE);
        game.WaitFor("SceneSelectLeader");
        game.Tap("Button_Accept");
        game.WaitFor("SceneStory");
    }

    /// <summary>Goes on with the first story, even from the title.</summary>
    void ResumeStory()
    {
        if (Test.DialogManager.isOpenDialog() || Test.Screen?.SceneID is "SceneTitle" or "SceneDownload")
            game.Continue();
        else if (Test.Screen is { IsCompleteInitialize: true, SceneID: "SceneHome" })
            Test.SceneManager.SetScene(SceneName.SceneSelectLeader, (int)SceneSelectLeader.SelectLeader.STORY_BATTLE);
        else if (Test.Screen is { IsCompleteInitialize: true, SceneID: "SceneSelectLeader" } && !Test.SceneManager.isLock())
            Test.Tap("Button_Accept");
        else
            Continue();
    }

    /// <summary>Taps whatever leads on, once it can be tapped. With one deck for each leader nobody is asked for it.</summary>
    void Continue()
    {
        if (Test.Screen is not { IsCompleteInitialize: true } screen || Test.SceneManager.isLock())
            return;
        switch (screen.SceneID)
        {
            case "SceneAdventure":
                RecordLine();
                break;
            case "SceneStory":
                AdvanceStory();
                break;
            case "SceneSelectLeader":
                endings = Stage.SingleStatus.selectscenario;
                break;
        }
    }

    void RecordLine()
    {
        var line = Test.Root.GetAllInChildren<AdventureStage>().First().Line.Value;
        if (line.Length > 0)
            lines.Add(($"{Stage.DATA.story_detail!.action_id}", line));
        Test.Tap("TouchArea");
    }

    void AdvanceStory()
    {
        var (isRunning, isRewardOpen) =
            (Test.Root.GetAllInChildren<StoryRunner>().First().IsRunning, Test.Root.GetAllInChildren<StoryRewards>().First().IsOpen);
        // A tap while a stage is played would begin another one over it.
        Assert.Equal(isRunning, Test.Root.Find("SceneStory")!.Find("Mask")!.Active);
        if (isRewardOpen && Test.Root.Find("RewardClose") is not null)
        {
            clearedStages.Add(Stage.SingleStatus.selectstory);
            Assert.Equal(Stage.Data.Story.GetSingleStory(clearedStages[^1])!.reward_num, Stage.DATA.story_detail!.reward.Select(static item => item.item_num));
            Test.Tap("RewardClose");
        }
        else if (isRewardOpen)
        {
            openedNights++;
            Test.Tap("AddScenarioClose");
        }
        else if (!isRunning)
            Test.Tap($"{StoryMenuScrollViewCell.BUTTON_MENU}-{Stage.SingleStatus.laststory}-{Stage.SingleStatus.IndexOf(Stage.SingleStatus.laststory)}");
    }

    /// <summary>Where the battle would be seen: it is fought and reported, and the story goes on as after its result.</summary>
    sealed class Battlefield(Node node, WholeStoryTests story) : SceneBase(node)
    {
        protected override async Task InitializeScreenCoroutine()
        {
            story.server.Clock.Advance(TimeSpan.FromMinutes(1)); // battles that end any closer together bring nothing
            if (SimulatedBattle.SimulateMany(new StaticDataPool(story.MasterData), DATA.battleinit!)
                .FirstOrDefault(static battle => battle.IsWon) is not { } battle)
            {
                await Stage.Instance<StoryBattles>().ChooseDeckAndStart(); // a few beginnings cannot be won: then it is fought again
                return;
            }
            story.battles.Add(Stage.SingleStatus.selectstory);
            var points = DATA.pc!.bp;
            await Stage.RPCBattle.TurnEndLog(battle.Game, isLast: true);
            await Stage.RPCBattle.BattleResult(battle.Id, BattleKind.STORY, 0, "won", "", new(), [], 0, 0);
            Assert.Equal((0, points + 20), (DATA.cheat_detected, DATA.BattleResultInfo!.bp));
            SceneManager.SetScene(SceneName.SceneStory, new STORYPARAMS(Data.Story.leaderid, StoryProg.next, Stage.SingleStatus.selectstory));
        }
    }

    sealed record StaticDataPool(DATAPOOL SD) : IStaticDataPool;
}
