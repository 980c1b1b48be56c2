using System.Numerics;
using Morvesk.Gallery;
using QaGameLib.BattleCore;
using RoomRx;

namespace Morvesk.Tests;

public sealed class LessonTests
{
    [Theory]
    [InlineData(1, SceneName.SceneTutorialBg)]
    [InlineData(2, SceneName.SceneTutorialBg)]
    [InlineData(3, SceneName.SceneHome)]
    public void A_player_who_follows_the_hand_wins(int number, string next)
    {
        using var test = Begin(number, next);
        var stage = test.Stage;
        stage.Clock.Scale = 16;
        var hasPassed = false;
        var tour = stage.Run(async () => hasPassed = await new Tour("lesson", [$"learn {next} within 300"], GameTourCommands.All).Play(stage, ""));
        test.RunUntil(() => tour.IsDone, 400);
        Assert.True(hasPassed, string.Join('\n', test.Journal.TakeLast(5).Select(entry => entry.Text)));
    }

    /// <summary>While something is asked of the player, while they are left alone, and while the other side plays.</summary>
    [Theory]
    [InlineData(1, SceneName.SceneTutorialBg, "")]
    [InlineData(2, SceneName.SceneTutorialBg, TutorialRowType.CHANGE_AI)]
    [InlineData(2, SceneName.SceneTutorialBg, TutorialRowType.END_BUTTON)]
    [InlineData(3, SceneName.SceneHome, "")]
    public void A_player_who_quits_a_lesson_has_passed_it_and_moves_on(int number, string next, string rowType)
    {
        using var test = Begin(number, next);
        test.RunUntil(() => test.Stage.Root.GetAllInChildren<TutorialCursor>().Any(cursor => cursor.IsSpeechOpen), 60);
        if (rowType.Length > 0)
            PlayLessonUntil(test, rowType);
        test.RunSeconds(0.5);
        test.Back();
        test.RunSeconds(1);
        test.Tap("SceneGameMenu/Button_Retire");
        test.RunSeconds(1);
        test.Tap("SceneGameMenuRetire/Button_Retire");
        test.RunUntil(() => test.Stage.Root.GetAllInChildren<Stop>().Any(), 60);
    }

    [Fact]
    public void The_first_turn_begins_as_soon_as_the_cards_are_dealt()
    {
        using var test = Begin(1, SceneName.SceneTutorialBg);
        test.RunUntil(() => test.Stage.Get<GameUI>().IsMenuEnable, 60);
        test.RunUntil(() => test.Stage.Get<InitializeDraw>().CheckFinish(), 2);
    }

    [Fact]
    public void Nobody_moves_any_more_once_a_lesson_is_decided()
    {
        using var test = Begin(3, SceneName.SceneHome);
        PlayLessonUntil(test, TutorialRowType.CHANGE_AI);
        var (operations, data) = (test.Stage.Get<BattleOperationCore>(), test.Stage.Get<GameManager>().game.data);
        var turn = data.currentTurn;
        operations.OperationCore(new OpRetire(data.myActor.Reverse(), 0));
        operations.OperationCore(new OpTurnEnd(data.players[data.myActor].uid));
        test.RunFrames(5);
        Assert.Equal((true, turn), (data.isGameEnd, data.currentTurn));
    }

    [Fact]
    public void Only_what_the_hand_shows_can_be_done()
    {
        using var test = Begin(1, SceneName.SceneTutorialBg);
        var cursor = SkipToGesture(test);
        var battle = test.Stage.Get<GameManager>().game;
        var before = battle.GameHash();
        var (from, to) = cursor.Gesture!.Value;

        Drag(test, from, from + new Vector2(110, 0)); // the right unit, another cell
        Drag(test, from + new Vector2(-110, 110), to!.Value); // the leader, the right cell
        test.Tap("Button_TurnEnd");
        test.RunSeconds(1);
        Assert.Equal(before, battle.GameHash());

        Drag(test, from, to.Value);
        test.RunUntil(() => battle.GameHash() != before);
        var swordsmen = battle.data.FindCard(102)!;
        Assert.Equal((new Position(2, 2), 3, 3, UNIT_STATUS.DESTROY), (swordsmen.pos, swordsmen.ATK(), swordsmen.HP(), battle.data.FindCard(202)!.status));
    }

    [Fact]
    public void A_picture_stays_while_the_subject_is_the_same()
    {
        using var test = Begin(1, SceneName.SceneTutorialBg);
        test.RunUntil(() => test.Stage.Root.GetAllInChildren<TutorialCursor>().Any(cursor => cursor.IsSpeechOpen), 60);
        var cursor = test.Stage.Get<TutorialCursor>();
        var window = test.Find("Speech").Find("Picture")!;

        cursor.ViewEmote(new() { message = "One", gra_id = "fight" });
        test.RunSeconds(2);
        Assert.Equal((true, 0), (window.Active, window.Position.X));
        cursor.ViewEmote(new() { message = "Two", gra_id = "fight" });
        test.RunSeconds(0.2);
        Assert.Equal(0, window.Position.X);
        cursor.ViewEmote(new() { message = "Three", gra_id = "card" });
        test.RunSeconds(0.3);
        Assert.True(window.Position.X < 0);
        test.RunSeconds(2);
        Assert.Equal(0, window.Position.X);
    }

    [Fact]
    public void Cells_stay_lit_while_a_speech_continues_about_them()
    {
        using var test = Begin(1, SceneName.SceneTutorialBg, static data =>
        {
            var speech = data.sd_TutorialOperation.First(static row => row is { tutorial_id: 1, type: TutorialRowType.EMOTE });
            data.sd_TutorialOperation =
                [CreateRow(TutorialRowType.EMOTE_MARKER, what: 3), CreateRow(TutorialRowType.EMOTE_OTHER_MARKER), CreateRow(TutorialRowType.EMOTE)];

            staticdata.TutorialOperation CreateRow(string type, int what = 0) =>
                new() { tutorial_id = 1, actor = speech.actor, dialog_id = speech.dialog_id, type = type, what = what };
        });
        var cell = new Position(1, 1);
        foreach (var isHighlighted in (bool[])[true, true, false])
        {
            test.RunUntil(() => test.Stage.Root.GetAllInChildren<TutorialCursor>().Any(cursor => cursor.IsSpeechOpen), 60);
            test.RunSeconds(0.5);
            Assert.Equal(isHighlighted, test.Stage.Get<BattleField>().GetField(cell)!.Node.Get<Canvas>() is not null);
            test.Tap("EmoteMask");
            test.RunSeconds(0.5);
        }
    }

    static TutorialCursor SkipToGesture(TestStage test)
    {
        test.RunUntil(() => test.Stage.Root.GetAllInChildren<TutorialCursor>().Any(cursor => cursor.IsSpeechOpen), 60);
        var cursor = test.Stage.Get<TutorialCursor>();
        test.RunSeconds(0.5);
        test.Tap("EmoteMask");
        test.RunUntil(() => cursor.Gesture is not null);
        return cursor;
    }

    static void Drag(TestStage test, Vector2 from, Vector2 to)
    {
        test.Send(Input.Press(test.Stage.Window.ToPixels(from)));
        test.Move(to - from, frames: 10);
        test.Release();
        test.RunSeconds(0.3);
    }

    /// <summary>Follows the hand until a row of this type has begun, or, for the end of a turn, is done.</summary>
    static void PlayLessonUntil(TestStage test, string rowType)
    {
        var manager = test.Stage.Get<GameManager>();
        Func<bool> isReached = rowType == TutorialRowType.CHANGE_AI ? manager.TutorialFree : () => manager.game.data.turnPlayer != manager.game.data.myActor;
        test.Stage.Clock.Scale = 16;
        var tour = test.Stage.Run(() => new Tour("lesson", [$"learn nothing within 300"], GameTourCommands.All).Play(test.Stage, ""));
        test.RunUntil(isReached, 300);
        tour.Stop();
        test.Stage.Clock.Scale = 1;
    }

    static TestStage Begin(int number, string next, Action<DATAPOOL>? change = null)
    {
        var test = GameStage.Start(change);
        var stage = test.Stage;
        test.Define(next, static node => new Stop(node));
        var lesson = stage.Get<IStaticDataPool>().SD.sd_TutorialBattle.First(row => row.ID == number);
        stage.DATA.common = new() { uid = "me" };
        stage.DATA.pc = new() { tutorial_id = int.MaxValue };
        stage.DATA.battleinit = lesson.Create(stage.Get<IStaticDataPool>().SD, "me");
        (stage.BattleSettings.battle_type, stage.BattleSettings.tutorial_type) = (BattleKind.TUTORIAL, number);
        stage.BattleSettings.Solo();
        stage.Register<IBattleServer>(new NullBattleServer());
        stage.Instance<RoomServiceManager>().offlineMode();
        test.SetScene(SceneName.SceneGame);
        return test;
    }

    sealed class Stop(Node node) : SceneBase(node);
}
