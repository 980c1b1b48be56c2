using Morvesk.Gallery;
using RoomRx;

namespace Morvesk.Tests;

public sealed class LessonTests
{
    [Theory]
    [InlineData(1, SceneName.SceneTutorialBg)]
    [InlineData(2, SceneName.SceneTutorialBg)]
    [InlineData(3, SceneName.SceneHome)]
    public void Whoever_does_what_the_hand_shows_wins(int number, string next)
    {
        using var test = Begin(number, next);
        var stage = test.Stage;
        stage.Clock.Scale = 16;
        var hasPassed = false;
        var learning = stage.Run(async () => hasPassed = await new Tour("lesson", [$"learn {next} within 300"], GameWords.All).Play(stage, ""));
        test.Until(() => learning.IsDone, 400);
        Assert.True(hasPassed, string.Join('\n', test.Journal.TakeLast(5).Select(entry => entry.Text)));
    }

    /// <summary>While he is asked for something, while he is left to himself, and while the other side plays.</summary>
    [Theory]
    [InlineData(1, SceneName.SceneTutorialBg, "")]
    [InlineData(2, SceneName.SceneTutorialBg, RowType.CHANGE_AI)]
    [InlineData(2, SceneName.SceneTutorialBg, RowType.END_BUTTON)]
    [InlineData(3, SceneName.SceneHome, "")]
    public void Whoever_has_had_enough_has_won_and_goes_on(int number, string next, string row)
    {
        using var test = Begin(number, next);
        test.Until(() => test.Stage.Root.GetAll<TutorialCursor>().Any(cursor => cursor.IsSpeaking), 60);
        if (row.Length > 0)
            LearnUntil(test, row);
        test.Seconds(0.5);
        test.Back();
        test.Seconds(1);
        test.Tap("SceneGameMenu/Button_Retire");
        test.Seconds(1);
        test.Tap("SceneGameMenuRetire/Button_Retire");
        test.Until(() => test.Stage.Root.GetAll<Stop>().Any(), 60);
    }

    /// <summary>Follows the hand until a row of this type has begun, or, for the end of a turn, is done.</summary>
    static void LearnUntil(TestStage test, string row)
    {
        var script = test.Stage.One<GameManager>();
        Func<bool> isThere = row == RowType.CHANGE_AI ? script.TutorialFree : () => script.game.data.turnPlayer != script.game.data.myActor;
        test.Stage.Clock.Scale = 16;
        var learning = test.Stage.Run(() => new Tour("lesson", [$"learn nothing within 300"], GameWords.All).Play(test.Stage, ""));
        test.Until(isThere, 300);
        learning.Stop();
        test.Stage.Clock.Scale = 1;
    }

    static TestStage Begin(int number, string next)
    {
        var test = GameStage.Start();
        var stage = test.Stage;
        test.Define(next, static node => new Stop(node));
        var lesson = stage.One<IStaticDataPool>().SD.sd_TutorialBattle.First(row => row.ID == number);
        stage.DATA.common = new() { uid = "me" };
        stage.DATA.pc = new() { tutorial_id = int.MaxValue };
        stage.DATA.battleinit = lesson.Create(stage.One<IStaticDataPool>().SD, "me");
        (stage.BattleSettings.battle_type, stage.BattleSettings.tutorial_type) = (BattleKind.TUTORIAL, number);
        stage.BattleSettings.Solo();
        stage.Put<IBattleServer>(new SilentServer());
        stage.Instance<RoomServiceManager>().offlineMode();
        test.SetScene(SceneName.SceneGame);
        return test;
    }

    sealed class Stop(Node node) : SceneBase(node);
}
