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
                peer.TryCall(new("Event", [i, 0]));
        });
        var received = anna.DrainNews().OfType<RoomCalled>().Select(call => (call.Uid, call.Call.Arguments[0].Number)).ToArray();
        Assert.Equal(800, received.Length);
        Assert.Equal(received, bert.DrainNews().OfType<RoomCalled>().Select(call => (call.Uid, call.Call.Arguments[0].Number)));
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
        bert.Service.Remove(1);
        Assert.True(anna.TryCall(new("Event", [1, 0])), "Only the master sends others out.");

        anna.Service.Remove(2);
        anna.DrainNews();
        Assert.False(bert.TryCall(new("Event", [1, 0])));
        Assert.Empty(anna.DrainNews());
        bert.Create();
    }

    [Fact]
    public async Task A_host_who_comes_back_after_the_guest_still_chooses_the_field()
    {
        var number = rooms.Numbers.Reserve("anna")!;
        anna.Connect(BattleKind.ROOM_MATCHI, number);
        anna.Create();
        bert.Connect(BattleKind.ROOM_MATCHI, number);
        bert.Join(anna);
        await anna.Service.Leave();
        anna.Join(bert);
        await anna.Service.SetRoomProperties(new() { ["stage"] = 1 });
        Assert.Contains(bert.DrainNews(), static news => news is RoomChanged);
    }

    [Fact]
    public void A_place_is_kept_for_ten_seconds_and_then_the_room_has_a_new_master()
    {
        var room = anna.Room;
        anna.Service.HandleDisconnect();
        clock.Advance(TimeSpan.FromSeconds(9));
        Assert.Null(anna.Rejoin(room));
        anna.Service.HandleDisconnect();
        bert.DrainNews();
        clock.Advance(TimeSpan.FromSeconds(10));
        Assert.Equal([new PlayerLeft(1), new MasterChanged(2)], bert.DrainNews());
        Assert.NotNull(anna.Rejoin(room));
    }

    [Fact]
    public void Players_who_have_been_together_for_a_whole_night_can_still_return()
    {
        clock.Advance(TimeSpan.FromHours(12));
        anna.Service.HandleDisconnect();
        Assert.Null(anna.Rejoin(anna.Room));
    }

    [Fact]
    public async Task A_new_connection_replaces_the_old_one()
    {
        var (room, old) = (anna.Room, anna.Service);
        bert.DrainNews();
        Assert.Null(anna.Rejoin(room));
        Assert.Equal([new PlayerDisconnected(1), new PlayerReconnected(1)], bert.DrainNews());
        Assert.Contains(new PlayerReplaced(), anna.DrainNews());
        Assert.NotNull(await old.Rejoin(room));
        old.HandleDisconnect();
        Assert.Empty(bert.DrainNews());
        Assert.True(anna.TryCall(new("Event", [1, 0])));
    }

    [Fact]
    public async Task Missing_parts_of_a_request_do_no_harm()
    {
        Assert.False(await anna.Service.Call(null!));
        Assert.False(await anna.Service.Call(new(null!, null!)));
        await anna.Service.SetRoomProperties(null!);
        await anna.Service.SetPlayerProperties(null!);
        var stranger = rooms.Connect(new Peer.Connection(carl));
        Assert.NotNull(await stranger.Connect(null!));
        Assert.NotNull(await stranger.Connect(new(null!, RoomService.Version, null!, null!)));
        carl.Connect();
        Assert.NotNull(await carl.Service.Create(null!));
        Assert.NotNull(await carl.Service.Join(null!));
        Assert.NotNull(await carl.Service.Rejoin(null!));
    }

    [Fact]
    public void A_player_who_has_the_number_of_a_room_finds_it_though_it_is_full()
    {
        var number = rooms.Numbers.Reserve("anna")!;
        anna.Connect(BattleKind.ROOM_MATCHI, number);
        anna.Create();
        carl.Connect(BattleKind.ROOM_MATCHI, number);
        Assert.Equal([anna.Room], rooms.FindJoinable(carl.Ticket));
        bert.Connect(BattleKind.ROOM_MATCHI, number);
        bert.Join(anna);
        Assert.Equal([anna.Room], rooms.FindJoinable(carl.Ticket));
        Assert.Empty(rooms.FindJoinable(anna.Ticket));
        Assert.Empty(rooms.FindJoinable(carl.Ticket with { Code = "1" }));
    }

    [Fact]
    public async Task A_number_is_free_again_when_its_room_closes_or_none_was_opened()
    {
        var number = rooms.Numbers.Reserve("carl")!;
        carl.Connect(BattleKind.ROOM_MATCHI, number);
        carl.Create();
        await carl.Service.Leave();
        Assert.NotNull(await carl.Service.Create([])); // others may have it by now

        number = rooms.Numbers.Reserve("carl")!;
        carl.Connect(BattleKind.ROOM_MATCHI, number);
        clock.Advance(TimeSpan.FromMinutes(1));
        rooms.Numbers.Reserve("anna");
        Assert.NotNull(await carl.Service.Create([]));
    }

    [Fact]
    public void Delayed_work_runs_even_if_nothing_refers_to_it()
    {
        var hasRun = false;
        Schedule();
        GC.Collect();
        GC.WaitForPendingFinalizers();
        clock.Advance(TimeSpan.FromSeconds(1));
        Assert.True(hasRun);

        // A method of its own, or the timer would still be in use.
        [MethodImpl(MethodImplOptions.NoInlining)]
        void Schedule() => rooms.RunAfter(TimeSpan.FromSeconds(1), () => hasRun = true);
    }

    [Fact]
    public void Nobody_can_take_all_numbers()
    {
        for (var i = 0; i < 1000; i++)
            rooms.Numbers.Reserve("anna");
        var taken = Enumerable.Range(0, 90_000).Select(player => rooms.Numbers.Reserve($"{player}")).TakeWhile(number => number is not null).ToHashSet();
        Assert.Equal(80_999, taken.Count);
        clock.Advance(TimeSpan.FromMinutes(1));
        Assert.NotNull(rooms.Numbers.Reserve("bert"));
    }
}
