using Morvesk.Gallery;
using QaGameLib.BattleCore;
using RoomRx;

namespace Morvesk.Tests;

/// <summary>The battle as a player meets it, without a window.</summary>
public sealed class SceneGameTests
{
    [Fact]
    public void Marked_cards_of_the_opening_hand_are_exchanged_and_the_others_stay()
    {
        using var test = Open();
        test.RunUntil(() => test.Stage.Get<InitializeDraw>().CanMarkCards, 30);
        test.RunSeconds(2);
        var game = test.Stage.Get<GameManager>().game;
        var hand = game.data.players[game.data.myActor].hand;

        test.Tap($"Unit_{hand[1].sdata.name}_{hand[1].uid}");
        test.Tap("Button_InitializeDrawAccept");
        test.RunUntil(() => test.Stage.Get<InitializeDraw>().CheckFinish(), 60);

        var newHand = game.data.players[game.data.myActor].hand;
        Assert.DoesNotContain(hand[1], newHand);
        Assert.Superset(hand.Except([hand[1]]).ToHashSet(), newHand.ToHashSet());
    }

    [Fact]
    public void A_battle_that_cannot_begin_leads_home()
    {
        using var test = GameStage.Start(allowErrors: true);
        test.Define(SceneName.SceneHome, static node => new Home(node));
        test.Stage.DATA.battleinit = new();
        test.SceneManager.SetScene(SceneName.SceneGame);
        test.AnswerDialog("Button_C");
        test.WaitFor(SceneName.SceneHome);
    }

    [Fact]
    public void A_field_whose_pictures_are_missing_can_be_fought_on()
    {
        using var test = Open(stage => stage.Assets.Source = new ArtWithoutFields(stage.Assets.Source!));
        test.RunUntil(() => test.Stage.Get<InitializeDraw>().CanMarkCards, 30);
    }

    [Fact]
    public void A_tap_ends_the_whole_opening()
    {
        using var test = Open();
        test.Tap("FormationSkip");
        test.RunSeconds(0.5f);
        Assert.DoesNotContain("Tap to go on", test.Texts);
        Assert.DoesNotContain(test.Stage.Get<GameManager>().GetStage().name, test.Texts);
    }

    [Theory]
    [InlineData(null, 4)] // seen to its end
    [InlineData(0.6f, 0.9f)] // ended while the general is still calling
    public void A_formation_takes_four_seconds_and_a_tap_skips_it(float? tap, float seconds)
    {
        using var test = GameStage.Start();
        ScenarioBattle.Open(test.Stage, """
            game
            player
              "Xiang Yu" c5
              "Chu Spearmen" c4
            enemy
              "Liu Bang" c1

            form "Xiang Yu"
            """);
        test.RunUntil(() => test.Sounds.Contains($"effect {SE.Formation}"), 20);
        var startTime = test.Stage.Clock.Now;
        if (tap is { } time)
        {
            test.RunSeconds(time);
            test.Tap("FormationSkip");
        }
        test.RunUntil(() => !test.Stage.Get<FormationWindow>().FormationActive, 6);
        Assert.InRange(test.Stage.Clock.Now - startTime, 0, seconds);
        test.RunSeconds(0.5);
        Assert.Contains("End turn", test.Texts);
        Assert.DoesNotContain("Arrowhead", test.Texts);
    }

    [Fact]
    public void A_battle_continues_when_an_animation_fails()
    {
        using var test = GameStage.Start(allowErrors: true);
        ScenarioBattle.Open(test.Stage, """
            game
            player
              "Xiang Yu" c5
            enemy
              "Liu Bang" c1
            """);
        test.RunUntil(() => test.Stage.Root.GetAllInChildren<ScenarioBattle>().Any(battle => battle.HasPlayedScenario), 60);
        var command = new FailingCommand(test.Screen!.Node);
        command.SetData(new(TL_Type.FORMATION), new(test.Stage.Get<GameManager>().game.data));

        test.Run(() => test.Stage.Get<BattleCommandManager>().LogCommandStart(command));
        test.RunSeconds(0.5);

        Assert.Contains("End turn", test.Texts);
        test.Tap("Button_Menu");
        test.WaitFor(SceneName.SceneGameMenu);
    }

    [Fact]
    public void Once_a_leader_has_fallen_all_lights_go_out_and_the_other_cheers_even_if_the_attacker_fell()
    {
        using var battle = new ScenarioScreen("""
            player
              "Liu Bang" c6
              "Han Spearmen" c2 3/1
            enemy
              "Xiang Yu" c1 3/2
            """);
        var (own, other) = (battle.Manager.GetMyLeader(), battle.GetUnit(2, 0));
        Assert.True(battle.Stage.Get<FieldUnitCursor>().IsStandHighlighted(own));
        battle.Post(new OpMove(battle.GetUnit(2, 1).qaUnit.uid, 2, 0));

        battle.Test.RunUntil(() => other.IsDying, 30);
        Assert.DoesNotContain("End turn", battle.Test.Texts);
        Assert.False(battle.Stage.Get<FieldUnitCursor>().IsStandHighlighted(own));
        Assert.Equal(own, battle.Manager.GetFinishUnit(win: true));
    }

    [Fact]
    public void Nobody_is_asked_to_end_the_turn_in_which_a_skill_has_felled_a_leader()
    {
        using var battle = new ScenarioScreen("""
            player points 9
              "Liu Bang" c5
              "Zhongli Mo" hand
            enemy
              "Xiang Yu" c1 3/1
            """);
        var (card, other) = (battle.GetCard("Zhongli Mo").qaUnit, battle.GetUnit(2, 0));
        battle.Post(new OpUseCard(card.uid, new(1, 4), new(card.abilities[0].sd.ID, [(short)other.qaUnit.uid])));

        battle.Test.RunUntil(() => other.IsDying, 30);
        Assert.False(battle.Test.Root.Find("Button_TurnEnd")!.ActiveInTree);
    }

    // Seconds that the battle allows for, including the last fade.
    [Theory]
    [InlineData(CutsceneName.TurnChange, 1.15f)]
    [InlineData(CutsceneName.TurnOrder, 1.5f)]
    [InlineData(CutsceneName.Opening, 2.5f)]
    [InlineData(CutsceneName.FormationCall, 1.15f)]
    [InlineData(CutsceneName.SummonEpic, 0.8f)]
    [InlineData("formation-5", 2.8f)]
    public void Every_cut_scene_ends_by_itself_in_time(string scene, float seconds)
    {
        using var test = Open();
        test.RunUntil(() => test.Stage.Get<InitializeDraw>().CanMarkCards, 30);
        var startTime = test.Stage.Clock.Now;
        test.Run(() => test.Stage.Get<ICutsceneAnimator>().PlayCutscene(scene));
        Assert.Equal(seconds, test.Stage.Clock.Now - startTime, 0.1);
    }

    [Fact]
    public void Nobody_waits_for_a_friend_who_is_back_in_the_room()
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        battle.Test.Define(SceneName.SceneMultiRoom, static node => new SampleScreen(node));
        battle.Stage.BattleSettings.battle_type = BattleKind.ROOM_MATCHI;
        battle.Stage.Instance<RoomServiceManager>().room!.Apply(new PlayerJoined(new(2, "Mei", [])));
        battle.Stage.Get<BattleOperationCore>().OperationCore(new OpRetire(battle.Game.data.myActor, 0));
        battle.Test.RunSeconds(30);
        Assert.Contains(SceneName.SceneMultiRoom, battle.Test.SceneHistory);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void When_a_lost_connection_decides_a_battle_only_the_winner_has_lost_the_opponent(bool isWon)
    {
        using var battle = InteractiveBattle.PlayToFirstTurn();
        battle.Test.Define(SceneName.SceneMultiRoom, static node => new SampleScreen(node));
        battle.Stage.BattleSettings.battle_type = BattleKind.ROOM_MATCHI;
        var data = battle.Game.data;
        var winner = data.players[isWon ? data.myActor : data.myActor.Reverse()];
        battle.Stage.Get<BattleOperationCore>().OperationCore(new OpNetworkResult { pid = winner.uid });
        battle.Test.RunUntil(() => battle.Test.SceneHistory.Contains(SceneName.SceneMultiRoom), 30);
        Assert.Equal(isWon, battle.Stage.Instance<RoomServiceManager>().IsDisconnectResult);
    }

    static TestStage Open(Action<Stage>? change = null)
    {
        var test = GameStage.Start();
        change?.Invoke(test.Stage);
        var start = PracticeBattles.Create(1);
        test.Stage.DATA.common = new() { uid = start.uid };
        test.Stage.DATA.pc = new() { tutorial_id = int.MaxValue };
        test.Stage.DATA.battleinit = start;
        test.Stage.BattleSettings.battle_type = BattleKind.FREE;
        test.Stage.Instance<RoomServiceManager>().offlineMode();
        test.SetScene(SceneName.SceneGame);
        return test;
    }

    sealed class FailingCommand(Node node) : BattleCommandBase(node)
    {
        public override async Task LogCoroutineCommand()
        {
            CutsceneAnimator.SkipMask(true);
            CameraUtil.ActiveUICamera(false);
            await GameUI.ViewUI(false, VIEW_UI.ALL);
            throw new InvalidOperationException("It fails.");
        }
    }

    sealed class Home(Node node) : SceneBase(node)
    {
        public override SceneBase GetCurrentSceneHome() => this;
    }

    sealed class ArtWithoutFields(IAssetSource fallback) : IAssetSource
    {
        public bool IsInstant => true;

        public object? Load(string bundle, string name, Type type) => bundle.StartsWith("stage-bundle") ? null : fallback.Load(bundle, name, type);
    }
}
