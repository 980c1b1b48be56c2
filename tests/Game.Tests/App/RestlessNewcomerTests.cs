using System.Numerics;

namespace Morvesk.Tests;

/// <summary>
/// Somebody taps and drags anywhere, and only now and then what leads on. They close the game at any time, and the server dies on them. Still
/// they come home, with all that is theirs.
/// </summary>
public sealed class RestlessNewcomerTests
{
    const int Packs = 10, Presents = 2, MaxTouches = 10_000;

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

        for (var touches = 0; game.Stage.DATA.pc?.tutorial_id != TutorialStep.TUTORIAL_FINISH || game.Test.Screen?.SceneID != SceneName.SceneHomeMyPage; touches++)
        {
            Assert.True(touches < MaxTouches, $"At step {game.Stage.DATA.pc?.tutorial_id} there is: {string.Join(" | ", game.Test.Texts)}");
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
            // Else they would close the game again and again before a slow server has let them in.
            if (touches % 10 == 0)
                connection.WaitForAnswer();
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
