using Morvesk.Gallery;
using RoomRx;

namespace Morvesk.Tests;

public sealed class MatchingTests
{
    [Theory]
    [InlineData(true, "No such room")]
    [InlineData(false, "No battle")]
    public void A_player_who_finds_no_room_hears_what_to_do(bool canGoBack, string title)
    {
        using var game = GameStage.Start();
        var (stage, server) = (game.Stage, new ScriptedServer { Refusal = "ERR_ROOM" });
        Connect(stage, server);

        var hasGoneBack = false;
        var task = stage.Begin(async () => await stage.RPCBattle.MatchingAsync(MatchKind.ROOM_MATCHI, "12345", canGoBack ? () => hasGoneBack = true : null));
        game.WaitForServer(() => game.Texts.Contains(title));
        game.AnswerDialog("Button_C");
        game.RunUntil(() => task.IsCompleted);
        Assert.Equal((canGoBack, "12345"), (hasGoneBack, (string?)server.Calls[0].Param["matcing_pass"]));
        Assert.IsType<ReportedFailure>(task.Exception!.InnerException);
    }

    [Fact]
    public void The_computer_steps_in_for_an_opponent_who_does_not_begin()
    {
        using var game = GameStage.Start();
        var (stage, server) = (game.Stage, new ScriptedServer());
        Connect(stage, server);
        server.Result = number =>
        {
            server.Refusal = number == 1 ? "ERR_OPPONENT" : null; // for the next call
            return number == 1 ? """{"MatchingResponse":{"addr":"rooms","room_name":["shown"]}}""" : "{}";
        };
        var client = new FakeRoomClient(new(2, "Mei", []));
        stage.Instance<RoomServiceManager>().CreateClient = () => client;
        stage.DATA.pc = new() { tutorial_id = int.MaxValue, rank = 1 };
        stage.BattleSettings.Initialize();
        (stage.BattleSettings.battle_type, stage.BattleSettings.deckplayer) = (BattleKind.FREE_MATCHI, stage.RPCDeck.GetDefaultDecksParam()[0].GetDeckID());

        game.SetScene("SceneMatching");
        game.RunUntil(() => client.SentCalls.Count > 0);
        foreach (var player in (int[])[1, 2])
            client.Receive(new RoomCalled(player, $"{player}", client.SentCalls[0]));
        game.WaitForServer(() => server.Calls.Count == 3);
        Assert.Equal(["PVPMatchingFunction/matchingInformationRequest", "Battle/battleStart", "battle/singleBattleStart"], server.Calls.Select(call => call.Method));
        Assert.Contains("The computer steps in", game.Texts);
    }

    static void Connect(Stage stage, ScriptedServer server)
    {
        stage.Register(new HttpClient(server));
        stage.DefineURL.GAMESERVER_URL = "http://localhost/";
        (stage.RPCClient.nativesettionid, stage.RPCClient.SSK) = (ScriptedServer.Session, ScriptedServer.Key);
    }
}
