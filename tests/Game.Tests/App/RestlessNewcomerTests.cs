using System.Diagnostics;
using System.Numerics;

namespace Morvesk.Tests;

/// <summary>
/// Somebody taps and drags anywhere, and only now and then what leads on. They close the game at any time, and the server dies on them. Still
/// they come home, with all that is theirs.
/// </summary>
public sealed class RestlessNewcomerTests
{
    const int Packs = 10, Presents = 2;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Nobody_is_ever_stuck(int seed)
    {
        var random = new Random(seed);
        using var server = new RealServer { FirstTutorialStep = TutorialStep.INIT_DOWNLOAD };
        server.Stop();
        server.Start();
        using var connection = new CrashingServerConnection(server, new(seed)) { CrashChance = 0.05 };
        using var game = new LaunchedGame(server) { Connection = connection, HasRealHome = true };
        game.Launch();
        game.RunUntil(() => game.Stage.DATA.user_cards is not null, act: true);
        var cards = CountCards();

        var watch = Stopwatch.StartNew();
        while (game.Stage.DATA.pc?.tutorial_id != TutorialStep.TUTORIAL_FINISH || game.Test.Screen?.SceneID != SceneName.SceneHomeMyPage)
        {
            Assert.True(watch.Elapsed < TimeSpan.FromMinutes(3), $"At step {game.Stage.DATA.pc?.tutorial_id} there is: {string.Join(" | ", game.Test.Texts)}");
            switch (random.Next(400))
            {
                case 0:
                    game.Launch();
                    break;
                case < 20:
                    game.Test.Back();
                    break;
                case < 150:
                    game.Continue();
                    break;
                default:
                    Touch(game.Test, random);
                    break;
            }
            game.Test.RunFrames(random.Next(1, 20));
            Thread.Sleep(1);
        }
        Assert.Equal((cards + Packs, Presents), (CountCards(), game.Stage.DATA.user_present_count));

        int CountCards() => game.Stage.DATA.user_cards!.Sum(card => card.card_num);
    }

    static void Touch(TestStage test, Random random)
    {
        test.Send(Input.Press(test.Stage.Window.ToPixels(new(random.Next(-320, 320), random.Next(-568, 568)))));
        if (random.Next(3) == 0)
            test.Move(new Vector2(random.Next(-200, 200), random.Next(-300, 300)), frames: random.Next(1, 10));
        test.Release();
    }
}
