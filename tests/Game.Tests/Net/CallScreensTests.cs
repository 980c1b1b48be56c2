namespace Morvesk.Tests;

public sealed class CallScreensTests
{
    [Fact]
    public void The_player_tries_again_once_for_all_lost_calls_while_the_screens_are_locked()
    {
        using var test = GameStage.Start();
        var server = new ScriptedServer { Result = _ => null };
        test.Stage.Register(new HttpClient(server));
        test.Stage.DefineURL.GAMESERVER_URL = "http://localhost/";
        var calls = Enumerable.Range(0, 2).Select(_ => test.Stage.Run(async () => await test.Stage.RPCs.GetConnection())).ToArray();
        Assert.True(test.SceneManager.isLock());

        test.RunUntil(() => test.Journal.Count(entry => entry.Text.Contains("got no answer")) == 2, seconds: 30);
        server.Result = _ => "{}";
        test.AnswerDialog("Button_R");
        test.RunUntil(() => calls.All(call => call.IsDone) && !test.SceneManager.isLock());
        Assert.Equal(8, server.Calls.Count);
    }
}
