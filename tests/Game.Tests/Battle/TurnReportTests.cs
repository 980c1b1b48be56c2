using Morvesk.Gallery;
using QaGameLib.BattleCore;

namespace Morvesk.Tests;

public sealed class TurnReportTests : IDisposable
{
    readonly RpcStage game = new(Morvesk.Content.Data.GameData.Build());
    readonly QaGameManager battle;

    public TurnReportTests() => battle = new(game, PracticeBattles.Create(0));

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_report_that_finds_no_server_disturbs_nobody_and_goes_with_the_next()
    {
        game.Server.Result = number => number > 3 ? "{}" : null;
        game.Run(() => Report(new OpGameStart()));
        game.Run(() => Report(new OpMariganReady("first")));
        game.Run(() => Report(new OpMarigan([], "first")));

        Assert.Equal([1, 1, 1, 2, 1], game.Server.Calls.Select(CountOperations));
        Assert.Equal(battle.GameHash(), (string?)game.Server.Calls[^1].Param["report"]!["hash"]);
        Assert.Empty(game.Notices);
        Assert.Empty(game.LockChanges);
    }

    [Fact]
    public void The_last_report_waits_for_no_other_and_takes_along_what_nobody_has_confirmed()
    {
        game.Server.Delay = new TaskCompletionSource().Task; // a connection that is dead, but looks alive
        game.Stage.Run(() => Report(new OpGameStart()));
        game.RunUntil(() => game.Server.Calls.Count == 1);

        game.Server.Delay = Task.CompletedTask;
        game.Run(() => Report(new OpMariganReady("first"), isLast: true));
        Assert.Equal([1, 2], game.Server.Calls.Select(CountOperations));
    }

    [Fact]
    public void The_player_hears_when_the_last_report_fails()
    {
        game.Server.Result = number => number > 3 ? "{}" : null;
        game.TapsRightButton = _ => true;
        game.Run(() => Report(new OpGameStart(), isLast: true));
        Assert.Equal(["NETWORK_ERROR"], game.Notices);
        Assert.Equal(4, game.Server.Calls.Count);
    }

    Task Report(OpBase operation, bool isLast = false)
    {
        battle.PostOperation(operation);
        return game.Stage.RPCBattle.TurnEndLog(battle, isLast);
    }

    static int CountOperations(ScriptedServer.ReceivedCall call) => call.Param["report"]!["operations"]!.AsArray().Count;
}
