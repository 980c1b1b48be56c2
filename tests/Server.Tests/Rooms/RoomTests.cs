using System.Runtime.CompilerServices;
using Microsoft.Extensions.Time.Testing;
using RoomRx;

namespace Morvesk.Server.Tests;

public sealed class RoomTests
{
    readonly FakeTimeProvider clock = new();
    readonly Rooms rooms;
    readonly Peer anna, bert, carl;

    public RoomTests()
    {
        rooms = new(clock);
        (anna, bert, carl) = (new(rooms, "anna"), new(rooms, "bert"), new(rooms, "carl"));
        anna.Connect();
        anna.Create();
        bert.Connect();
        Assert.Null(bert.Join(anna));
    }

    [Fact]
    public void Both_players_hear_everything_in_the_same_order()
    {
        Parallel.ForEach([anna, bert], peer =>
        {
            for (var i = 0; i < 400; i++)
                peer.Calls(new("Event", [i, 0]));
        });
        var heard = anna.Heard().OfType<RoomCalled>().Select(call => (call.Uid, call.Call.Arguments[0].Number)).ToArray();
        Assert.Equal(800, heard.Length);
        Assert.Equal(heard, bert.Heard().OfType<RoomCalled>().Select(call => (call.Uid, call.Call.Arguments[0].Number)));
    }

    [Theory]
    [InlineData(BattleKind.FREE_MATCHI, "", RoomRefusal.Full)]
    [InlineData(BattleKind.RANK_MATCHI, "", 1)]
    [InlineData(BattleKind.FREE_MATCHI, "12345", 1)]
    public void A_stranger_finds_no_place(BattleKind kind, string code, int refusal)
    {
        carl.Connect(kind, code);
        Assert.Equal(refusal, carl.Join(anna)!.Code);
    }

    [Fact]
    public void A_player_removed_by_the_master_is_out_and_may_go_elsewhere()
    {
        bert.Line.Remove(1);
        Assert.True(anna.Calls(new("Event", [1, 0])), "Only the master sends others out.");

        anna.Line.Remove(2);
        anna.Heard();
        Assert.False(bert.Calls(new("Event", [1, 0])));
        Assert.Empty(anna.Heard());
        bert.Create();
    }

    [Fact]
    public void A_place_is_kept_for_ten_seconds_and_then_the_room_has_a_new_master()
    {
        var room = anna.Room;
        anna.Line.Cut();
        clock.Advance(TimeSpan.FromSeconds(9));
        Assert.Null(anna.Return(room));
        anna.Line.Cut();
        bert.Heard();
        clock.Advance(TimeSpan.FromSeconds(10));
        Assert.Equal([new PlayerGone(1), new MasterChanged(2)], bert.Heard());
        Assert.NotNull(anna.Return(room));
    }

    [Fact]
    public async Task A_new_connection_replaces_the_old_one()
    {
        var (room, old) = (anna.Room, anna.Line);
        bert.Heard();
        Assert.Null(anna.Return(room));
        Assert.Equal([new PlayerAway(1), new PlayerReturned(1)], bert.Heard());
        Assert.Contains(new PlayerReplaced(), anna.Heard());
        Assert.NotNull(await old.Rejoin(room));
        old.Cut();
        Assert.Empty(bert.Heard());
        Assert.True(anna.Calls(new("Event", [1, 0])));
    }

    [Fact]
    public async Task Missing_parts_of_a_request_do_no_harm()
    {
        Assert.False(await anna.Line.Call(null!));
        Assert.False(await anna.Line.Call(new(null!, null!)));
        await anna.Line.SetRoomProperties(null!);
        await anna.Line.SetPlayerProperties(null!);
        var stranger = rooms.Enter(new Peer.Wire(carl));
        Assert.NotNull(await stranger.Connect(null!));
        Assert.NotNull(await stranger.Connect(new(null!, Visitor.Version, null!, null!)));
        carl.Connect();
        Assert.NotNull(await carl.Line.Create(null!));
        Assert.NotNull(await carl.Line.Join(null!));
        Assert.NotNull(await carl.Line.Rejoin(null!));
    }

    [Fact]
    public void A_player_who_has_the_number_of_a_room_finds_it_though_it_is_full()
    {
        var number = rooms.Numbers.Take("anna")!;
        anna.Connect(BattleKind.ROOM_MATCHI, number);
        anna.Create();
        carl.Connect(BattleKind.ROOM_MATCHI, number);
        Assert.Equal([anna.Room], rooms.Offer(carl.Ticket));
        bert.Connect(BattleKind.ROOM_MATCHI, number);
        bert.Join(anna);
        Assert.Equal([anna.Room], rooms.Offer(carl.Ticket));
        Assert.Empty(rooms.Offer(anna.Ticket));
        Assert.Empty(rooms.Offer(carl.Ticket with { Code = "1" }));
    }

    [Fact]
    public async Task A_number_is_free_again_when_its_room_closes_or_none_was_opened()
    {
        var number = rooms.Numbers.Take("carl")!;
        carl.Connect(BattleKind.ROOM_MATCHI, number);
        carl.Create();
        await carl.Line.Leave();
        Assert.NotNull(await carl.Line.Create([])); // others may have it by now

        number = rooms.Numbers.Take("carl")!;
        carl.Connect(BattleKind.ROOM_MATCHI, number);
        clock.Advance(TimeSpan.FromMinutes(1));
        rooms.Numbers.Take("anna");
        Assert.NotNull(await carl.Line.Create([]));
    }

    [Fact]
    public void Delayed_work_runs_even_if_nothing_refers_to_it()
    {
        var happens = false;
        Promise();
        GC.Collect();
        GC.WaitForPendingFinalizers();
        clock.Advance(TimeSpan.FromSeconds(1));
        Assert.True(happens);

        // A method of its own, or the timer would still be in use.
        [MethodImpl(MethodImplOptions.NoInlining)]
        void Promise() => rooms.After(TimeSpan.FromSeconds(1), () => happens = true);
    }

    [Fact]
    public void Nobody_can_take_all_numbers()
    {
        for (var i = 0; i < 1000; i++)
            rooms.Numbers.Take("anna");
        var taken = Enumerable.Range(0, 90_000).Select(player => rooms.Numbers.Take($"{player}")).TakeWhile(number => number is not null).ToHashSet();
        Assert.Equal(80_999, taken.Count);
        clock.Advance(TimeSpan.FromMinutes(1));
        Assert.NotNull(rooms.Numbers.Take("bert"));
    }
}
