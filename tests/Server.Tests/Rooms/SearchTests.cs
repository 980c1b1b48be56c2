using Microsoft.Extensions.Time.Testing;
using RoomRx;

namespace Morvesk.Server.Tests;

/// <summary>Players look for an opponent, and the relay brings them together.</summary>
public sealed class SearchTests
{
    readonly FakeTimeProvider clock = new();
    readonly Rooms rooms;

    public SearchTests() => rooms = new(clock);

    [Fact]
    public void Players_who_search_at_the_same_moment_find_somebody()
    {
        var players = Enumerable.Range(0, 200).Select(number => ConnectPeer($"{number}")).ToArray();
        Parallel.ForEach(players, player => player.Create()); // nobody was offered a room
        Assert.Equal(100, players.Select(player => rooms.Find(player.Room)).Distinct().Count());
        Assert.All(players, player => Assert.Equal(2, rooms.Find(player.Room)!.Members.Count));
    }

    // The second player comes this many seconds after the first.
    [Theory]
    [InlineData(2, 9, 3, 6)]
    [InlineData(1, 16, 0, 14)]
    [InlineData(5, 6, 0, 0)]
    [InlineData(16, 1, 20, 20)]
    public void The_further_apart_two_ranks_are_the_longer_they_wait(int rank, int otherRank, int delay, int matchTime)
    {
        var first = ConnectPeer("first", BattleKind.RANK_MATCHI, rank);
        first.Create();
        RunSeconds(delay);
        var second = ConnectPeer("second", BattleKind.RANK_MATCHI, otherRank);
        Assert.Equal(matchTime == delay, rooms.FindJoinable(second.Ticket) is [_]);
        second.Create();

        var waited = delay;
        for (; rooms.Find(first.Room)!.Members.Count < 2; waited++)
            RunSeconds(1);
        Assert.Equal(matchTime, waited);
    }

    [Fact]
    public void The_nearest_rank_comes_first_and_then_the_longest_wait()
    {
        var waiting = new[] { 1, 9, 5, 13 }.Select(rank => ConnectPeer($"{rank}", BattleKind.RANK_MATCHI, rank)).ToArray();
        foreach (var player in waiting)
            player.Create();
        RunSeconds(2.5); // not long enough for any of them
        var late = ConnectPeer("late", BattleKind.RANK_MATCHI, 7);
        Assert.Equal([waiting[1].Room, waiting[2].Room], rooms.FindJoinable(late.Ticket));
        late.Create();
        Assert.Same(rooms.Find(waiting[1].Room), rooms.Find(late.Room));
        Assert.NotNull(ConnectPeer("stranger", BattleKind.RANK_MATCHI, 16).Join(waiting[0]));
    }

    [Fact]
    public void Two_who_have_met_are_left_alone_however_long_somebody_else_waits()
    {
        var players = new[] { 1, 15, 16 }.Select(rank => ConnectPeer($"{rank}", BattleKind.RANK_MATCHI, rank)).ToArray();
        foreach (var player in players)
            player.Create();
        RunSeconds(30);
        Assert.Equal([1, 2, 2], players.Select(player => rooms.Find(player.Room)!.Members.Count));
    }

    [Fact]
    public void A_player_moved_to_another_room_still_sees_the_name_of_their_own()
    {
        var (host, guest) = (ConnectPeer("host"), ConnectPeer("guest"));
        host.Create();
        guest.Create();
        Assert.NotEqual(host.Room, guest.Room);

        var entered = guest.DrainNews().OfType<RoomEntered>().ToArray();
        Assert.Equal([1, 2], entered.Select(news => news.Players.Length));
        Assert.Single(entered.Select(news => (news.Name, news.Me)).Distinct());
        Assert.NotEqual(entered[1].Me, entered[1].Master);
        Assert.True(host.TryCall(new("Event", [1, 2])));
        Assert.Contains(guest.DrainNews(), news => news is RoomCalled { Uid: "host" });

        guest.Service.HandleDisconnect();
        Assert.Null(guest.Rejoin(entered[0].Name));
        Assert.Equal(2, guest.DrainNews().OfType<RoomEntered>().Single().Players.Length);
    }

    [Fact]
    public void Players_whose_opponent_left_before_the_battle_are_found_again()
    {
        var (one, other, visitor) = (ConnectPeer("one"), ConnectPeer("other"), ConnectPeer("visitor"));
        foreach (var player in (Peer[])[one, other])
        {
            player.Create();
            visitor.Join(player);
            _ = Duels.SetReadyAndWait(rooms, visitor.Uid, visitor.Room);
            rooms.Leave(visitor.Uid);
        }
        RunSeconds(4);
        Assert.NotSame(rooms.Find(one.Room), rooms.Find(other.Room));
        RunSeconds(1);
        Assert.Same(rooms.Find(one.Room), rooms.Find(other.Room));
        Assert.False(rooms.Find(one.Room)!.ReadyCheck.IsAbsent(one.Uid)); // that was another battle
    }

    [Fact]
    public void Nobody_takes_two_places()
    {
        var (host, guest) = (ConnectPeer("host"), ConnectPeer("guest"));
        host.Create();
        var room = host.Room;
        host.Service.HandleDisconnect();
        host.Connect();
        Assert.NotNull(host.Join(room));

        host.Create();
        Assert.Null(rooms.Find(room));
        Assert.Null(guest.Join(host));
    }

    Peer ConnectPeer(string uid, BattleKind kind = BattleKind.FREE_MATCHI, int rank = 1)
    {
        var peer = new Peer(rooms, uid);
        Assert.Null(peer.Connect(kind, rank: rank));
        return peer;
    }

    void RunSeconds(double seconds)
    {
        for (var end = clock.GetUtcNow() + TimeSpan.FromSeconds(seconds); clock.GetUtcNow() < end;)
            clock.Advance(TimeSpan.FromSeconds(Math.Min(1, (end - clock.GetUtcNow()).TotalSeconds)));
    }
}
