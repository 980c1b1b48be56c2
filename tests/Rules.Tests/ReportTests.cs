using Morvesk.Arena.Scenarios;

namespace Morvesk.Rules.Tests;

/// <summary>What the game server learns about a battle.</summary>
public class ReportTests
{
    [Fact]
    public void A_report_holds_the_operations_since_the_last_one_and_they_can_be_read_back()
    {
        var battle = new TestBattle().Begin();
        battle.Engine.Report();
        battle.Engine.PostOperation(new OpUserSelecting(1, Actor.PLAYER));
        battle.EndTurn();
        var report = battle.Engine.Report();

        var end = Assert.IsType<OpTurnEnd>(Assert.Single(report.operations.ToOpBase()));
        Assert.Equal("a", end.pid);
        Assert.Equal(1, report.turn);
        Assert.Equal(battle.Engine.GameHash(), report.hash);
        Assert.Empty(battle.Engine.Report().operations);
    }

    [Fact]
    public void A_deck_has_the_same_fingerprint_in_any_order()
    {
        var battle = new TestBattle();
        var before = battle.Engine.DeckHash(battle.Start);
        Array.Reverse(battle.Start.decks[0].deck);
        Assert.Equal(before, battle.Engine.DeckHash(battle.Start));
        Assert.NotEqual(before[0], before[1]);
        battle.Start.uid = "b";
        Assert.Equal(before.Reverse(), battle.Engine.DeckHash(battle.Start));
    }

    [Fact]
    public void A_stored_battle_ends_the_same_way_when_replayed()
    {
        var battle = new TestBattle().Begin();
        for (var turn = 0; turn < 3; turn++)
            battle.EndTurn();
        var stored = Json.Read<BattleCheckData>(Json.Write(new BattleCheckData(battle.Engine)));
        var replay = new QaGameManager(battle, stored.battleinit);
        replay.GameStart();
        foreach (var operation in stored.operations.ToOpBase())
            replay.PostOperation(operation);
        Assert.Equal(stored.hash, replay.GameHash());
    }

    [Fact]
    public void An_operation_keeps_its_form_when_sent_and_read_back()
    {
        var play = new OpUseCard(5, new(1, 2), new(7, [3])) { tl = 9 };
        var text = Json.Write(play);
        Assert.Equal("""{"t":3,"pid":"","tl":9,"u":5,"p":{"x":1,"y":2},"tgs":{"id":7,"us":[3],"p":[]}}""", text);
        Assert.Equal(text, Json.Write(new ReportOperation(play).Deserialize()));
        // An operation without a choice comes from a device that has none to make.
        var bare = (OpUseCard)new ReportOperation { op = 3, v = """{"u":5}""" }.Deserialize();
        Assert.Equal((0, 0, Position.Default), (bare.tgs!.id, bare.tgs.us.Length, bare.p));
    }

    [Fact]
    public void An_operation_cannot_pass_itself_off_as_one_that_reports_leave_out()
    {
        var battle = new TestBattle().Begin();
        battle.Engine.Report();
        battle.Engine.PostOperation(new ReportOperation { op = 6, v = """{"t":11,"pid":"a","tl":1}""" }.Deserialize());
        Assert.Equal(6, Assert.Single(battle.Engine.Report().operations).op);
    }

    [Fact]
    public void No_two_operations_share_a_stamp()
    {
        var stamps = new System.Collections.Concurrent.ConcurrentBag<long>();
        Parallel.For(0, 10_000, _ => stamps.Add(new OpBounce().tl));
        Assert.Equal(stamps.Count, stamps.Distinct().Count());
    }

    [Fact]
    public void Missions_count_for_the_side_that_acted()
    {
        var scenario = new Scenario("""
            card Arrow treasure
              CAME_ON 6: 16 3
            player
              Leader c6
              Arrow hand
              Swords hand
            enemy
              Rival c1
              Spears b3

            play Arrow
            play Swords b6
            end turn
            """);
        Assert.Null(scenario.Run());
        var (own, other) = (scenario.Battle.mission.p, scenario.Battle.mission.e);
        Assert.Equal((1, 1, 1, 3), (own.d, own.t, own.c2, own.ld));
        Assert.Equal((0, 0, 0, 0), (other.d, other.t, other.c2, other.ld));

        var archive = scenario.Battle.Archive();
        Assert.Equal((3, 0, new Position(2, 5)), (archive.damage, archive.hand, archive.pos));
        Assert.Equal(0, scenario.Battle.Archive().damage);
    }
}
