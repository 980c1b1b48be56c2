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
        using var test = GameStage.Start();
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
        stage.Clock.Scale = 16;
        var hasPassed = false;
        var learning = stage.Run(async () => hasPassed = await new Tour("lesson", [$"learn {next} within 300"], GameWords.All).Play(stage, ""));
        test.Until(() => learning.IsDone, 400);
        Assert.True(hasPassed, string.Join('\n', test.Journal.TakeLast(5).Select(entry => entry.Text)));
    }

    sealed class Stop(Node node) : SceneBase(node);
}
