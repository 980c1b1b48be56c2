using Microsoft.Extensions.Logging.Abstractions;
using Morvesk.Gallery;
using Morvesk.Server;
using QaGameLib.BattleCore;

namespace Morvesk.Tests;

public sealed class ComputerBattleTests : IStaticDataPool
{
    const int Battles = 100;

    public DATAPOOL SD { get; } = Morvesk.Content.Data.GameData.Build();

    /// <summary>With all decks, on all stages.</summary>
    [Fact]
    public void No_honest_player_is_ever_doubted() => Parallel.For(0, Battles, number =>
    {
        var start = PracticeBattles.Create(number);
        var battle = new SimulatedBattle(this, start, number);
        var server = new ComputerBattle(this, Json.Read<battle_init_data>(Json.Write(start)), NullLogger.Instance);
        while (!battle.IsOver)
        {
            var data = battle.Game.data;
            if (data.isGameStart && data.currentPlayer.actor != battle.Me)
                battle.Post(new OpTurnEnd(data.players[battle.Me].uid)); // a moment too late
            if (!battle.Step() && !battle.IsOver)
                continue;
            var report = battle.Game.Report();
            foreach (var operation in report.operations)
                server.ReceiveIfNew(operation);
            server.CheckHash(report.hash);
            Assert.False(server.HasCheated, $"battle {number}, turn {report.turn}");
        }
        Assert.Equal((true, battle.IsWon), (server.IsOver, server.End.IsWon));
    });

    /// <summary>All of it is legal, and both engines agree on the board.</summary>
    [Fact]
    public void A_computer_that_only_ends_its_turns_is_not_believed()
    {
        var start = PracticeBattles.Create(1);
        var battle = new SimulatedBattle(this, start);
        var server = new ComputerBattle(this, Json.Read<battle_init_data>(Json.Write(start)), NullLogger.Instance);
        while (!battle.IsOver && !server.HasCheated)
        {
            if (battle.Game.data is { isGameStart: true, currentPlayer: var side } && side.actor != battle.Me)
                battle.Post(new OpTurnEnd(side.uid));
            else
                battle.Step();
            var report = battle.Game.Report();
            foreach (var operation in report.operations)
                server.ReceiveIfNew(operation);
            server.CheckHash(report.hash);
        }
        Assert.True(server.HasCheated);
    }

    [Fact]
    public void A_player_who_never_stops_reporting_loses()
    {
        var start = PracticeBattles.Create(1);
        var server = new ComputerBattle(this, start, NullLogger.Instance);
        for (var i = 0; i < ComputerBattle.MaxOperations; i++)
            server.ReceiveIfNew(new(new OpOpeningEnd("first")));
        Assert.False(server.IsOver);
        server.ReceiveIfNew(new(new OpOpeningEnd("first")));
        Assert.Equal((true, true), (server.IsOver, server.End.IsCheat));

        server = new ComputerBattle(this, start, NullLogger.Instance);
        var report = new ReportOperation(new OpOpeningEnd("first"));
        report.v += new string(' ', ComputerBattle.MaxCharacters);
        server.ReceiveIfNew(report);
        Assert.True(server.IsOver);
    }

    /// <summary>A player who dealt at will could replace spent cards, and when it rains is nobody's choice.</summary>
    [Fact]
    public void No_battle_begins_before_hands_and_weather_are_drawn()
    {
        var start = PracticeBattles.Create(1);
        var server = new ComputerBattle(this, start, NullLogger.Instance);
        server.ReceiveIfNew(new(new OpMarigan([], "first")));
        server.ReceiveIfNew(new(new OpMarigan([], "second")));
        server.ReceiveIfNew(new(new OpTurnStart()));
        Assert.True(server.HasCheated);
    }
}
