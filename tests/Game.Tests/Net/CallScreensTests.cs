namespace Morvesk.Tests;

public sealed class CallScreensTests
{
    [Fact]
    public void The_player_tries_again_in_the_dialog_while_the_screens_are_locked()
    {
        using var test = GameStage.Start();
        var server = new ScriptedServer { Result = _ => null };
        test.Stage.Register(new HttpClient(server));
        test.Stage.DefineURL.GAMESERVER_URL = "http://localhost/";
        var call = test.Stage.Run(async () => await test.Stage.RPCs.GetConnection());
        Assert.True(test.SceneManager.isLock());

        test.RunUntil(() => test.Sounds.Contains("effect 2006"), seconds: 30); // an error dialog is open
        server.Result = _ => "{}";
        test.Tap("Button_R");
        test.RunUntil(() => call.IsDone && !test.SceneManager.isLock());
        Assert.Equal(4, server.Calls.Count);
    }
}
