using System.Net;
using Lib;
using Microsoft.AspNetCore.Connections;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.Logging.Abstractions;
using Microsoft.Extensions.Time.Testing;
using RoomRx;

namespace Morvesk.Server.Tests;

/// <summary>Calls from elsewhere. Those of other tests come from this machine, which has no limits.</summary>
public sealed class LimitTests : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("morvesk-limits-");
    readonly RoomCall ready = new(RoomCall.SyncGameStart, []);
    readonly FakeTimeProvider clock = new();
    readonly Services services;

    public LimitTests() => services = new(
        new(Path.Combine(folder.FullName, "players.db")), new(folder.FullName), new(new TestContent(), Path.Combine(folder.FullName, "bundle-cache")), new(folder.FullName), new(clock),
        NullLogger.Instance, clock) { FirstTutorialStep = 0, HasTools = false, GetLineForFriends = () => throw new NotSupportedException() };

    public void Dispose()
    {
        services.Database.Dispose();
        folder.Delete(recursive: true);
    }

    [Theory]
    [InlineData("192.168.0.7", "::ffff:192.168.0.7", true)]
    [InlineData("192.168.0.7", "192.168.0.8", false)]
    [InlineData("2001:db8::1", "2001:db8::5:6:7:8", true)]
    [InlineData("2001:db8::1", "2001:db8:0:ff::1", true)] // one household has 256 networks
    [InlineData("2001:db8::1", "2001:db8:0:100::1", false)]
    [InlineData("127.0.0.1", "127.0.0.1", false)]
    [InlineData("::1", "::1", false)]
    public void A_household_shares_a_limit_for_a_while(string address, string other, bool isReached)
    {
        var limit = new RateLimit(clock, 3, TimeSpan.FromMinutes(1));
        for (var i = 0; i < 3; i++)
            limit.Acquire(IPAddress.Parse(address));
        Assert.Equal(isReached, limit.IsReached(IPAddress.Parse(other)));
        clock.Advance(TimeSpan.FromMinutes(1));
        Assert.False(limit.IsReached(IPAddress.Parse(other)));
    }

    [Fact]
    public async Task A_player_who_tries_one_number_after_another_finds_no_room_even_with_the_right_one()
    {
        var (room, number) = OpenRoom();

        for (var i = 0; i < 10; i++)
        {
            Assert.Equal([room], await FindRooms("10.0.0.2", MatchKind.ROOM_MATCHI, number));
            Assert.Empty(await FindRooms("10.0.0.1", i % 2 == 0 ? MatchKind.ROOM_MATCHI : MatchKind.URL_MATCHI, $"{i}"));
        }
        Assert.Empty(await FindRooms("10.0.0.1", MatchKind.ROOM_MATCHI, number));
        Assert.Empty(await FindRooms("10.0.0.1", MatchKind.URL_MATCHI, number));
        clock.Advance(TimeSpan.FromMinutes(1));
        Assert.Equal([room], await FindRooms("10.0.0.1", MatchKind.URL_MATCHI, number));
    }

    [Fact]
    public async Task Friends_who_use_an_old_invitation_lock_nobody_out()
    {
        var (room, number) = OpenRoom();
        for (var i = 0; i < 20; i++)
            Assert.Empty(await FindRooms("10.0.0.1", MatchKind.URL_MATCHI, "1"));
        Assert.Equal([room], await FindRooms("10.0.0.1", MatchKind.ROOM_MATCHI, number));
    }

    [Fact]
    public async Task A_household_can_register_twenty_players_at_once_but_not_a_thousand()
    {
        for (var i = 0; i < 20; i++)
            await Register();
        var (count, refusal) = (20, default(BadHttpRequestException));
        for (; count < 1000 && refusal is null; count++)
            refusal = await Record.ExceptionAsync(Register) as BadHttpRequestException;
        Assert.Equal(StatusCodes.Status429TooManyRequests, refusal?.StatusCode);
    }

    [Theory]
    [InlineData("is not ready")]
    [InlineData("says what no game understands")]
    [InlineData("is ready before the other game listens")]
    [InlineData("is ready as the other game goes")]
    [InlineData("is ready")]
    [InlineData("is ready, and begins without a deck")]
    public async Task A_player_who_searches_and_never_begins_meets_nobody_for_a_minute(string behaviour)
    {
        var (idler, player) = (new Peer(services.Rooms, await Register()), new Peer(services.Rooms, await Register()));
        var isReady = behaviour is "is ready" or "is ready, and begins without a deck";
        foreach (var peer in (Peer[])[idler, player])
        {
            peer.Connect();
            peer.Create();
        }
        if (behaviour is "is ready before the other game listens")
            idler.TryCall(ready);
        clock.Advance(TimeSpan.FromSeconds(1));
        player.TryCall(ready);
        if (behaviour is "says what no game understands")
            idler.TryCall(ready with { Arguments = [1] });
        if (!isReady)
            clock.Advance(TimeSpan.FromSeconds(2));
        else
        {
            idler.TryCall(ready);
            var wait = Duels.SetReadyAndWait(services.Rooms, player.Uid, player.Room);
            if (behaviour is "is ready")
                clock.Advance(TimeSpan.FromSeconds(5));
            else
                await Duels.SetReadyAndWait(services.Rooms, idler.Uid, idler.Room);
            await wait;
            await Assert.ThrowsAsync<Refusal>(() => Begin(player));
            if (behaviour is not "is ready")
                await Assert.ThrowsAsync<Refusal>(() => Begin(idler));
        }
        if (behaviour is "is ready as the other game goes")
            idler.TryCall(ready);

        services.Rooms.Leave(player.Uid);
        player.Create();
        if (isReady) // then the idler's game goes too
        {
            services.Rooms.Leave(idler.Uid);
            idler.Create();
        }
        var other = new Peer(services.Rooms, "other");
        other.Connect();
        Assert.Equal([player.Room], services.Rooms.FindJoinable(other.Ticket));
        for (var seconds = 0; seconds < 60; seconds++)
        {
            Assert.Empty(services.Rooms.FindJoinable(idler.Ticket));
            Assert.NotSame(services.Rooms.Find(player.Room), services.Rooms.Find(idler.Room));
            clock.Advance(TimeSpan.FromSeconds(1));
        }
        clock.Advance(TimeSpan.FromSeconds(1));
        Assert.Same(services.Rooms.Find(player.Room), services.Rooms.Find(idler.Room));
    }

    [Fact]
    public async Task A_player_is_not_excluded_when_the_other_began_too_early()
    {
        var (hasty, player) = (new Peer(services.Rooms, await Register()), new Peer(services.Rooms, "player"));
        hasty.Connect();
        hasty.Create();
        await Duels.SetReadyAndWait(services.Rooms, hasty.Uid, hasty.Room); // there is nobody to wait for
        player.Connect();
        player.Join(hasty);
        _ = Duels.SetReadyAndWait(services.Rooms, hasty.Uid, hasty.Room); // and once more
        await Assert.ThrowsAsync<Refusal>(() => Begin(hasty));
        Assert.False(services.Rooms.IsExcluded(player.Uid));
    }

    [Theory]
    [InlineData(1)] // sooner than a game can be ready
    [InlineData(3)]
    public void Players_who_were_ready_or_had_no_time_to_get_ready_still_meet_others(int seconds)
    {
        var (player, hasty) = (new Peer(services.Rooms, "1"), new Peer(services.Rooms, "2"));
        foreach (var peer in (Peer[])[player, hasty])
        {
            peer.Connect();
            peer.Create();
        }
        clock.Advance(TimeSpan.FromSeconds(1));
        hasty.TryCall(ready);
        if (seconds > 1)
            player.TryCall(ready);
        clock.Advance(TimeSpan.FromSeconds(seconds - 1));
        services.Rooms.Leave(hasty.Uid);
        services.Rooms.Leave(player.Uid);
        player.Create();
        Assert.Single(services.Rooms.FindJoinable(hasty.Ticket));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_player_who_leaves_one_opponent_after_another_before_the_battle_waits_longer_and_longer(bool kicksOpponent)
    {
        var leaver = new Peer(services.Rooms, "leaver");
        leaver.Connect();
        Assert.Equal([0, 0, 1, 2, 4], Enumerable.Range(0, 5).Select(MeasureWaitMinutes));

        int MeasureWaitMinutes(int number)
        {
            var player = new Peer(services.Rooms, $"{number}");
            player.Connect();
            leaver.Create();
            clock.Advance(TimeSpan.FromMilliseconds(1)); // the room belongs to whoever came first
            player.Create();
            var seconds = 0;
            for (; services.Rooms.Find(player.Room) != services.Rooms.Find(leaver.Room); seconds++)
                clock.Advance(TimeSpan.FromSeconds(1));
            if (kicksOpponent)
                leaver.Service.Remove(services.Rooms.Find(player.Room)!.Find(player.Uid)!.UniqueNumber);
            services.Rooms.Leave(leaver.Uid);
            services.Rooms.Leave(player.Uid);
            return seconds / 60;
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)] // the server was slow for both
    public void Players_who_leave_idle_opponents_still_meet_others(bool isReady)
    {
        var player = new Peer(services.Rooms, "player");
        player.Connect();
        for (var i = 0; i < 5; i++)
        {
            player.Create();
            var idler = new Peer(services.Rooms, $"{i}");
            idler.Connect();
            idler.Create();
            Assert.Same(services.Rooms.Find(player.Room), services.Rooms.Find(idler.Room));
            clock.Advance(TimeSpan.FromSeconds(1));
            if (isReady)
                player.TryCall(ready);
            clock.Advance(TimeSpan.FromSeconds(2));
            services.Rooms.Leave(player.Uid);
            services.Rooms.Leave(idler.Uid);
        }
    }

    [Theory]
    [InlineData(false, 0, 2)]
    [InlineData(true, 5, 0)] // the game has asked for the battle, and now hears that there is none
    public void Strangers_who_take_turns_cannot_get_a_player_excluded(bool isReady, int secondsBetween, int secondsAfter)
    {
        var player = new Peer(services.Rooms, "player");
        player.Connect();
        for (var i = 0; i < 3; i++)
        {
            player.Create();
            var (first, other) = (new Peer(services.Rooms, $"{i}"), new Peer(services.Rooms, $"{i} too"));
            first.Connect();
            other.Connect();
            Assert.Null(first.Join(player)); // as long as the player is not excluded
            clock.Advance(TimeSpan.FromSeconds(1));
            if (isReady)
                player.TryCall(ready);
            services.Rooms.Leave(first.Uid);
            clock.Advance(TimeSpan.FromSeconds(secondsBetween));
            other.Join(player);
            clock.Advance(TimeSpan.FromSeconds(secondsAfter));
            services.Rooms.Leave(player.Uid);
        }
    }

    /// <returns>A room in which somebody waits for a friend, and its number.</returns>
    (string Room, string Number) OpenRoom()
    {
        var host = new Peer(services.Rooms, "host");
        var number = services.Rooms.Numbers.Reserve(host.Uid)!;
        host.Connect(BattleKind.ROOM_MATCHI, number);
        host.Create();
        return (host.Room, number);
    }

    Task<Duel> Begin(Peer peer) => CallFrom("10.0.0.1", call =>
    {
        call.Player = call.Players.Find(peer.Uid)!;
        return services.Duels.Start(call, peer.Room);
    });

    /// <returns>The uid of a new player.</returns>
    Task<string> Register() => CallFrom("10.0.0.1", call =>
    {
        Login.Register(call, new RegisterUserParam { name = "Liu" });
        return call.Player.Uid;
    });

    [Theory]
    [InlineData(1024)]
    [InlineData(1_000_000)]
    public void A_player_who_keeps_opening_connections_keeps_nobody_else_out(int maxFiles)
    {
        var (closed, count) = (new TaskCompletionSource(), 0);
        var admit = new ConnectionLimit(maxFiles).Admit(_ =>
        {
            count++;
            return closed.Task;
        });
        Assert.InRange(Open("10.0.0.1", 10_000) + Open("10.0.0.2", 10_000) + Open("10.0.0.3", 10_000), 200, Math.Min(1500, maxFiles / 2));
        Assert.Equal(0, Open("10.0.0.1", 1));
        Assert.Equal(20, Open("10.0.0.4", 20));
        closed.SetResult();
        Assert.Equal(200, Open("10.0.0.1", 200));

        int Open(string sender, int number)
        {
            count = 0;
            for (var i = 0; i < number; i++)
                _ = admit(new DefaultConnectionContext { RemoteEndPoint = new IPEndPoint(IPAddress.Parse(sender), i) });
            return count;
        }
    }

    /// <returns>The rooms that are offered.</returns>
    Task<string[]> FindRooms(string sender, MatchKind kind, string number) => CallFrom(sender, call =>
    {
        call.Player = new Player { Id = 1, Rank = 1 };
        try
        {
            return ((MatchingResponse)Matches.Request(call, new Matching { battle_type = kind, matcing_pass = number })[nameof(DATAPOOL.MatchingResponse)]!).room_name;
        }
        catch (Refusal refusal) when (refusal.Code == ErrorCode.Room)
        {
            return [];
        }
    });

    Task<T> CallFrom<T>(string sender, Func<Call, T> work) =>
        services.Database.Run(db => work(new(services, db, "https://10.0.0.9/") { Sender = IPAddress.Parse(sender) }));
}
