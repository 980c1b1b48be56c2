namespace Morvesk.Tests;

public sealed class SceneHomeLoginBonusTests : IDisposable
{
    readonly HomeGame game = new(static data => data.sd_HomeBanner = [], allowErrors: true);

    public void Dispose() => game.Dispose();

    /// <param name="bonuses">Sheet, day, next sheet and next day of each.</param>
    /// <param name="taps">Until the news comes.</param>
    [Theory]
    [InlineData(2, 2, 3, 2, 4)]
    [InlineData(2, 1, 7, 2, 1)] // on another sheet
    [InlineData(1, 2, 10, 0, 0)]
    [InlineData(3, 1, 1, 1, 2, 2, 10, 0, 0)]
    [InlineData(1, 99, 1, 0, 0, 2, 10, 0, 0)] // nobody knows the first sheet
    public void Each_gift_is_shown_and_then_the_news(int taps, params int[] bonuses)
    {
        game.Answers["Home/index"] = $$"""{"common":{"time":{{HomeGame.Now}}},"login_bonus":[{{string.Join(',', bonuses.Chunk(4).Select(bonus =>
            $$$"""{"id":{{{bonus[0]}}},"count":{{{bonus[1]}}},"next":{"id":{{{bonus[2]}}},"count":{{{bonus[3]}}}}}"""))}}]}""";
        game.Publish(1);
        game.Test.SceneManager.SetScene(SceneName.SceneHome);
        game.Test.RunUntil(() => game.Test.Root.Find(SceneName.SceneHome) is { ActiveInTree: true });
        Assert.True(game.Test.SceneManager.CheckScene("SceneLoginBonusNormal"), "The curtain rises on a page that is covered at once.");
        for (; taps > 0; taps--)
        {
            game.WaitFor("SceneLoginBonusNormal");
            game.Test.RunUntil(() => game.Test.Screen!.Node.Find("Button_Next") is { ActiveInTree: true });
            if (taps % 2 == 0)
                game.Test.Tap("Button_Next");
            else
                game.Test.Back();
        }
        game.WaitFor("SceneInformation");
        game.Test.Tap("Button_Close");
        game.Test.RunUntil(() => !game.Test.SceneManager.CheckScene("SceneHomeLoginBonus"));
        Assert.Null(game.Test.Stage.DATA.login_bonus);
    }
}
