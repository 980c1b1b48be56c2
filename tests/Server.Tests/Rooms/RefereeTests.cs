using QaGameLib.BattleCore;
using RoomRx;

namespace Morvesk.Server.Tests;

/// <summary>A player in full control of their game can send anything. The other player's battle goes on, or is won.</summary>
public sealed class RefereeTests
{
    public static TheoryData<string, Func<QaGameManager, OpBase>> Attempts => new()
    {
        { "gives up for the other", _ => new OpRetire(Actor.PLAYER, 0) },
        { "accuses the other of cheating", _ => new OpRetire(Actor.PLAYER, 1) },
        { "gives up as if the server had judged him", _ => new OpRetire(Actor.ENEMY, 1) },
        { "ends the other's turn", _ => new OpTurnEnd("first") },
        { "ends a turn that is not his", _ => new OpTurnEnd("second") },
        { "wins over a player who is connected", _ => new OpNetworkResult() },
        { "moves out of turn", game => new OpMove(game.data.players[Actor.ENEMY].leader.uid, 3, 2) },
        { "moves the other's leader", game => new OpMove(game.data.players[Actor.PLAYER].leader.uid, 3, 4) },
        { "begins the battle again", _ => new OpGameStart() },
        { "has seen the opening again", _ => new OpOpeningEnd("second") },
        { "deals again", _ => new OpMariganReady() },
        { "exchanges in mid-battle", _ => new OpMarigan([], "second") },
        { "points at something as the other", _ => new OpUserSelecting(1, Actor.PLAYER) },
        { "points at something as nobody", _ => new OpUserSelecting(1, (Actor)77) },
        { "sends a book", _ => new OpMarigan(Enumerable.Range(1, 5000), "second") },
    };

    public static TheoryData<string, RoomCall> Nonsense => new()
    {
        { "no bytes", new(RoomCall.ReceiveLog, [1, 1, 1]) },
        { "no Base64", new(RoomCall.ReceiveLog, ["%", 1, 6]) },
        { "half a block", new(RoomCall.ReceiveLog, [new byte[31], 1, 6]) },
        { "zeros", new(RoomCall.ReceiveLog, [new byte[64], 1, 6]) },
        { "another kind than it says", new(RoomCall.ReceiveLog, [RelayedOperation.Encrypt(new OpTurnEnd("first")), 1, (int)OP_TYPE.RETIRE]) },
        { "a kind that nobody sends", new(RoomCall.ReceiveLog, [RelayedOperation.Encrypt(new OpTurnEnd("first")), 1, 101]) },
        { "nothing", new(RoomCall.ReceiveLog, []) },
    };

    [Theory]
    [MemberData(nameof(Attempts))]
    public void What_a_player_may_not_do_is_not_passed_on(string attempt, Func<QaGameManager, OpBase> createOperation)
    {
        var battle = new RefereedBattle().Begin();
        battle.First.DrainNews();
        Assert.False(battle.Second.TrySend(createOperation(battle.Second.Game!)), $"Whoever {attempt} is let through.");
        AssertUndisturbed(battle);
    }

    [Theory]
    [MemberData(nameof(Nonsense))]
    public void Nonsense_is_not_passed_on(string what, RoomCall call)
    {
        var battle = new RefereedBattle().Begin();
        battle.First.DrainNews();
        Assert.False(battle.Second.TryCall(call), $"{what} is let through.");
        AssertUndisturbed(battle);
    }

    [Fact]
    public void The_opening_keeps_its_order()
    {
        var battle = new RefereedBattle();
        Assert.True(battle.Second.TrySend(new OpOpeningEnd("second")));
        Assert.False(battle.Second.TrySend(new OpMariganReady()), "The other has not seen the opening.");
        Assert.False(battle.Second.TrySend(new OpMarigan([], "second")), "There are no cards yet.");
        Assert.True(battle.First.TrySend(new OpOpeningEnd("first")));
        Assert.True(battle.First.TrySend(new OpMariganReady()));
        Assert.True(battle.Second.TrySend(new OpMarigan([], "second")));
        Assert.False(battle.Second.TrySend(new OpTurnStart()), "The other is still choosing.");
        battle.AssertInSync();
    }

    [Fact]
    public void A_player_who_shouts_is_heard_only_for_a_while_and_harms_nobody()
    {
        var battle = new RefereedBattle().Begin();
        battle.First.DrainNews();
        for (var i = 0; i < 10_000; i++)
        {
            battle.Second.TryCall(new("ReceiveEmotion", [1, new string('!', 10_000), 0, 0, ""], IsBuffered: true));
            battle.Second.TrySend(new OpUserSelecting(501, Actor.ENEMY));
        }
        Assert.InRange(battle.First.DrainNews().Length, 1, 500);
        Assert.True(battle.First.TrySend(new OpTurnEnd("first")));

        Assert.True(battle.Second.IsDropped);
        battle.ResetGame(battle.Second);
        Assert.Null(battle.Second.Rejoin(battle.Room.Name));
        Assert.True(battle.Second.TrySend(new OpTurnEnd("second")));
        battle.AssertInSync();

        battle.Second.Service.HandleDisconnect();
        battle.Second.DrainNews();
        battle.Second.Rejoin(battle.Room.Name);
        Assert.DoesNotContain(battle.Second.DrainNews(), news => news is RoomCalled { Call.Name: not RoomCall.ReceiveLog });
    }

    [Fact]
    public void Endless_failed_attempts_fill_no_memory_and_lose_the_battle()
    {
        var battle = new RefereedBattle().Begin();
        for (var second = 0; second < 100; second++)
        {
            for (var i = 0; i < 40; i++)
                Assert.False(battle.First.TrySend(new OpMarigan(Enumerable.Range(1, 50), "first")));
            battle.RunSeconds(1);
        }
        Assert.InRange(battle.Referee.Game.GetAllOperations().Count, 500, 600);

        for (var second = 0; battle.Referee.IsRunning && second < 300; second++)
        {
            battle.RunSeconds(1);
            if (battle.First.IsDropped)
                battle.First.Rejoin(battle.Room.Name);
        }
        Assert.Equal("second", battle.Referee.Winner);
    }

    [Fact]
    public void The_master_of_a_room_cannot_disturb_its_battle()
    {
        var battle = new RefereedBattle().Begin();
        var (master, other) = (battle.First, battle.Second);
        other.DrainNews();
        master.Service.ClearBuffer();
        master.Service.Remove(2);
        master.Service.SetRoomProperties(new() { ["stage"] = 1 });
        master.Service.SetPlayerProperties(new() { [RoomProperties.PlayerUid] = other.Uid });
        Assert.Empty(other.DrainNews());

        // A player who restarts the game hears the whole battle once more.
        other.Service.HandleDisconnect();
        battle.ResetGame(other);
        Assert.Null(other.Rejoin(battle.Room.Name));
        battle.AssertInSync();
        Assert.True(master.TrySend(new OpTurnEnd("first")));
        Assert.Equal("first", other.DrainNews().OfType<RoomCalled>().Last().Uid);
    }

    [Theory]
    [InlineData("the opening")]
    [InlineData("the exchange")]
    [InlineData("his turn")]
    public void Silence_loses_though_the_silent_player_always_comes_back(string phase)
    {
        var battle = new RefereedBattle();
        if (phase == "the opening")
            battle.Second.TrySend(new OpOpeningEnd("second"));
        else if (phase == "the exchange")
            battle.Open().Second.TrySend(new OpMarigan([], "second"));
        else
            battle.Begin();

        battle.RunSeconds(179);
        Assert.False(battle.First.IsDropped);
        for (var seconds = 179; battle.Referee.IsRunning && seconds < 400; seconds++)
        {
            battle.RunSeconds(1);
            if (battle.First.IsDropped)
                battle.First.Rejoin(battle.Room.Name);
        }
        Assert.Equal(("second", ResultCode.NetworkWin), (battle.Referee.Winner, battle.Second.Game!.data.resultCode));
        Assert.False(battle.Second.IsDropped);
    }

    [Fact]
    public void A_player_who_acts_now_and_then_but_never_ends_the_turn_has_lost()
    {
        var battle = new RefereedBattle().Begin();
        for (var turn = 0; turn < 8; turn++)
            Assert.All(battle.Peers, player => Assert.True(player.TrySend(new OpTurnEnd(player.Uid)))); // until a player can do much in one

        for (var second = 1; battle.Referee.IsRunning && second < 400; second++)
        {
            battle.RunSeconds(1);
            if (battle.First.IsDropped)
                battle.First.Rejoin(battle.Room.Name);
            if (second % 170 == 0)
                Assert.True(TryPlayUnit(battle.First));
        }
        Assert.Equal("second", battle.Referee.Winner);
    }

    [Fact]
    public void Only_one_turn_of_a_battle_can_be_too_long()
    {
        var battle = new RefereedBattle().Begin();
        battle.RunSeconds(180);
        Assert.True(battle.First.IsDropped);
        battle.First.Rejoin(battle.Room.Name);
        battle.RunSeconds(175);
        Assert.All(battle.Peers, player => Assert.True(player.TrySend(new OpTurnEnd(player.Uid))));

        battle.RunSeconds(179);
        Assert.True(battle.Referee.IsRunning);
        battle.RunSeconds(1);
        battle.RunSeconds(5);
        Assert.Equal("second", battle.Referee.Winner);
    }

    [Fact]
    public void The_time_for_a_turn_stands_still_while_nobody_waits_and_does_not_begin_anew()
    {
        var battle = new RefereedBattle().Begin();
        for (var cut = 0; cut < 3; cut++)
        {
            battle.RunSeconds(50);
            battle.Second.Service.HandleDisconnect();
            battle.RunSeconds(60);
            battle.Second.Rejoin(battle.Room.Name);
        }
        battle.RunSeconds(29);
        Assert.False(battle.First.IsDropped);
        battle.RunSeconds(1);
        Assert.True(battle.First.IsDropped);
    }

    [Fact]
    public void A_player_who_goes_away_again_and_again_gains_no_time()
    {
        var battle = new RefereedBattle().Begin();
        for (var round = 0; battle.Referee.IsRunning && round < 10; round++)
        {
            battle.First.Service.HandleDisconnect();
            battle.RunSeconds(80);
            battle.First.Rejoin(battle.Room.Name);
            battle.RunSeconds(1);
        }
        Assert.Equal("second", battle.Referee.Winner);
    }

    [Theory]
    [InlineData(BattleKind.FREE_MATCHI, 87, false)]
    [InlineData(BattleKind.FREE_MATCHI, 89, true)]
    [InlineData(BattleKind.RANK_MATCHI, 87, false)]
    [InlineData(BattleKind.ROOM_MATCHI, 3, true)]
    public void Only_a_player_who_was_away_for_the_whole_countdown_has_lost(BattleKind kind, int seconds, bool hasLost)
    {
        var battle = new RefereedBattle(kind).Begin();
        battle.First.Service.HandleDisconnect();
        battle.RunSeconds(seconds);
        Assert.Equal(hasLost, battle.Second.TrySend(new OpNetworkResult()));

        Assert.Null(battle.First.Rejoin(battle.Room.Name));
        Assert.Equal(!hasLost, battle.First.TrySend(new OpTurnEnd("first")));
        Assert.Equal((hasLost ? "second" : null, hasLost ? 1 : 0), (battle.Referee.Winner, battle.EndCount));
        battle.AssertInSync();
    }

    // When the first player and the second one go and come back, in seconds; 0 for never.
    [Theory]
    [InlineData(0, 5, 0, 5, true, null)] // both for a moment
    [InlineData(0, 0, 0, 0, false, null)] // both for good
    [InlineData(0, 0, 50, 110, false, "second")] // the first for good; the second is back in time, but that game says nothing
    [InlineData(0, 0, 50, 0, false, null)] // the second could win, but is away
    [InlineData(0, 60, 50, 0, false, "first")]
    public void Nobody_wins_while_away(int firstCutStart, int firstCutEnd, int secondCutStart, int secondCutEnd, bool isRunning, string? winner)
    {
        var battle = new RefereedBattle().Begin();
        for (var second = 0; second < 170; second++)
        {
            UpdateConnection(battle.First, firstCutStart, firstCutEnd);
            UpdateConnection(battle.Second, secondCutStart, secondCutEnd);
            battle.RunSeconds(1);

            void UpdateConnection(Peer peer, int cutStart, int cutEnd)
            {
                if (second == cutStart)
                    peer.Service.HandleDisconnect();
                else if (second == cutEnd)
                    peer.Rejoin(battle.Room.Name);
            }
        }
        Assert.Equal((isRunning, winner), (battle.Referee.IsRunning, battle.Referee.Winner));
        Assert.Equal(isRunning ? 0 : 1, battle.EndCount);
    }

    [Fact]
    public void Two_operations_at_the_same_moment_have_different_fingerprints()
    {
        // The report of an honest player may end with either of them, and must not be judged by the other one.
        var battle = new RefereedBattle().Begin();
        battle.First.TrySend(new OpTurnEnd("first"));
        var move = CreateMove(battle.Second);
        var end = new OpTurnEnd("second") { tl = move.tl };
        foreach (var operation in new OpBase[] { move, end })
        {
            Assert.True(battle.Second.TrySend(operation));
            operation.pid = "second";
            Assert.Equal(battle.First.Game!.GameHash(), battle.Referee.FindHashAfter(operation));
        }
    }

    [Fact]
    public void After_the_end_nothing_is_accepted()
    {
        var battle = new RefereedBattle().Begin();
        Assert.True(battle.First.TrySend(new OpRetire(Actor.PLAYER, 0)));
        Assert.False(battle.First.TrySend(new OpTurnEnd("first")));
        Assert.False(battle.Second.TrySend(new OpRetire(Actor.ENEMY, 0)));
        Assert.Equal(("second", 1), (battle.Referee.Winner, battle.EndCount));
        battle.AssertInSync();
    }

    [Fact]
    public void A_player_who_gives_up_has_lost_though_the_winner_is_not_there()
    {
        var battle = new RefereedBattle().Begin();
        battle.First.Service.HandleDisconnect();
        Assert.True(battle.Second.TrySend(new OpRetire(Actor.ENEMY, 0)));
        Assert.Equal("first", battle.Referee.Winner);
    }

    [Fact]
    public void The_winner_does_not_wait_for_a_game_that_has_left()
    {
        var battle = new RefereedBattle().Begin();
        battle.Rooms.RunLocked(() => battle.Referee.GiveUp("first"));
        Assert.Equal("second", battle.Referee.Winner);
        Assert.Equal(ResultCode.NetworkWin, battle.Referee.Game.data.resultCode);
    }

    [Fact]
    public void A_player_caught_cheating_has_lost_in_both_games()
    {
        var battle = new RefereedBattle().Begin();
        battle.Rooms.RunLocked(() => battle.Referee.Retire("first"));
        Assert.Equal("second", battle.Referee.Winner);
        Assert.All(battle.Peers, peer => Assert.Equal(ResultCode.Cheat, peer.Game!.data.resultCode));
    }

    static bool TryPlayUnit(Peer peer)
    {
        var player = peer.Game!.data.currentPlayer;
        return player.hand.FirstOrDefault(card => !card.IsSpell() && card.CheckUseCard() == Playability.Playable) is { } card
            && peer.TrySend(new OpUseCard(card.uid, player.PutSpaces()[0], null));
    }

    static OpMove CreateMove(Peer peer)
    {
        var unit = peer.Game!.data.currentPlayer.leader;
        var cell = unit.EnableRange().First(entry => entry.type == RANGE_TYPE.MOVE && entry.status == RANGE_STATUS.ENABLE).Pos;
        return new(unit.uid, cell.x, cell.y);
    }

    /// <summary>The first player has heard nothing, and goes on.</summary>
    static void AssertUndisturbed(RefereedBattle battle)
    {
        Assert.Empty(battle.First.DrainNews());
        Assert.True(battle.First.TrySend(new OpTurnEnd("first")));
        Assert.True(battle.Second.TrySend(new OpTurnEnd("second")));
        Assert.True(battle.Referee.IsRunning);
        battle.AssertInSync();
    }
}
