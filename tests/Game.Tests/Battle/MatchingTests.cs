namespace Morvesk.Tests;

public sealed class MatchingTests
{
    [Theory]
    [InlineData(true, "No such room")]
    [InlineData(false, "No battle")]
    public void Who_finds_no_room_hears_what_he_can_do(bool hasWayBack, string title)
    {
        using var game = GameStage.Start();
        var (stage, server) = (game.Stage, new ScriptedServer { Refusal = "ERR_ROOM" });
        stage.Put(new HttpClient(server));
        stage.DefineURL.GAMESERVER_URL = "http://localhost/";
        (stage.RPCClient.nativesettionid, stage.RPCClient.SSK) = (ScriptedServer.Session, ScriptedServer.Key);

        var hasGoneBack = false;
        var end = stage.Begin(async () => await stage.RPCBattle.MatchingAsync(MatchKind.ROOM_MATCHI, "12345", hasWayBack ? () => hasGoneBack = true : null));
        game.UntilServed(() => game.Texts.Contains(title));
        game.Answer("Button_C");
        game.Until(() => end.IsCompleted);
        Assert.Equal((hasWayBack, "12345"), (hasGoneBack, (string?)server.Calls[0].Param["matcing_pass"]));
        Assert.IsType<ReportedFailure>(end.Exception!.InnerException);
    }
}
