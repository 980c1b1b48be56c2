using Morvesk.Server;
using R3;
using RoomRx;

namespace Morvesk.Tests;

/// <summary>What players see of each other in the rooms of a server.</summary>
public sealed class MeetingTests : IDisposable
{
    readonly Meeting meeting = new();
    readonly Guest anna, bert;

    public MeetingTests()
    {
        (anna, bert) = (meeting.Enter("anna"), meeting.Enter("bert"));
        meeting.Pair(anna, bert);
    }

    public void Dispose() => meeting.Dispose();

    [Fact]
    public void Both_see_the_same_room()
    {
        anna.Manager.SetRoomProperty("board", 4);
        anna.Manager.SetRoomProperty("stage", 11020);
        bert.Manager.SetPlayerProperty("ready", 1);
        bert.Manager.SetPlayerProperty("ownerid", "anna");
        meeting.Seconds(1);

        foreach (var manager in new[] { anna.Manager, bert.Manager })
        {
            Assert.Equal((4, 11020, "anna", 1), (manager.room.Board, manager.room.Stage, manager.room.Owner, manager.room.BattleType));
            Assert.Equal(["ANNA False", "BERT True"], manager.GetPPlayerInfos().Select(player => $"{player.Name} {player.IsReady}"));
        }
        Assert.Equal(["anna", "bert"], anna.Manager.GetPPlayerInfos().Select(player => player.UID));
        Assert.True(anna.Manager.IsMasterClient && !bert.Manager.IsMasterClient);
    }

    [Fact]
    public void The_opponent_sees_a_players_account_and_not_their_claims()
    {
        foreach (var (key, value) in new[] { ("emblem", "abc"), ("title", "999999"), ("rank", "16"), ("win", "150"), ("message", "?"), ("deck", "") })
            bert.Manager.SetPlayerProperty(key, value);
        meeting.Seconds(1);
        var seen = anna.Manager.GetPPlayerInfos()[1];
        Assert.Equal(("BERT", 1, 1, 1), (seen.Name, seen.Emblem, seen.Title, seen.Rank));
        Assert.Equal((99, 0, 0), (seen.Win, seen.Message, seen.Deck));
    }

    [Fact]
    public void What_somebody_says_because_of_a_change_is_heard_after_the_change()
    {
        var known = new List<bool>();
        using var asking = anna.Manager.OnPlayerPropertieChangedAsObservable().Where(news => news.Changed.ContainsKey("ready"))
            .Subscribe(_ => anna.Manager.RaiseEvent(1, 1));
        using var hearing = bert.Manager.RoomServiceEventAsObservable().Subscribe(_ => known.Add(bert.Manager.GetPPlayerInfos()[0].IsReady));
        anna.Manager.SetPlayerProperty("ready", 1);
        meeting.Seconds(1);
        Assert.Equal([true], known);
    }

    [Fact]
    public void A_third_player_finds_the_room_full()
    {
        var carl = meeting.Enter("carl");
        carl.Seek(BattleKind.FREE_MATCHI, anna.Manager.room!.Name);
        Assert.Equal(32765, Assert.Throws<RoomJoinException>(() => meeting.Run(carl, carl.Manager.JoinRoomAsync)).code);
    }

    [Fact]
    public void Players_begin_together()
    {
        var beginnings = new[] { anna, bert }.Select(guest => guest.Stage.Run(guest.Manager.SyncronizeGameStartAsync)).ToArray();
        meeting.Seconds(1.2);
        Assert.All(beginnings, beginning => Assert.True(beginning.IsDone));
    }

    [Fact]
    public void A_brief_disconnection_is_reported_and_mended()
    {
        var (seen, felt) = (Presence(anna), Presence(bert));
        bert.IsCut = true;
        anna.Manager.RaiseEvent(1, 2);
        anna.Manager.SetPlayerProperty("ready", 1);
        meeting.Seconds(5);
        Assert.Equal(2, anna.Manager.GetPPlayerInfos().Count);

        bert.IsCut = false;
        meeting.Seconds(2);
        Assert.Equal(["bert DISCONNECT", "bert CONNECT"], seen);
        Assert.Equal("bert CONNECT", felt[^1]);
        Assert.All(bert.Manager.GetPPlayerInfos(), player => Assert.Equal(player.UID == "anna", player.IsReady));
    }

    [Fact]
    public void A_player_who_stays_away_too_long_has_left()
    {
        var (seen, felt) = (Presence(anna), Presence(bert));
        bert.IsCut = true;
        meeting.Seconds(11);
        bert.IsCut = false;
        meeting.Seconds(2);
        Assert.Equal(["bert DISCONNECT", "bert DISCONNECTED"], seen);
        Assert.Equal("bert DISCONNECTED", felt[^1]);
        Assert.Single(anna.Manager.GetPPlayerInfos());
        Assert.Empty(bert.Manager.GetPPlayerInfos());
    }

    [Fact]
    public void When_both_are_cut_off_for_a_moment_both_are_back()
    {
        var (seen, felt) = (Presence(anna), Presence(bert));
        (anna.IsCut, bert.IsCut) = (true, true);
        meeting.Seconds(5);
        anna.IsCut = false;
        meeting.Seconds(2);
        Assert.Equal(["bert DISCONNECT", "anna CONNECT"], seen[^2..]);
        bert.IsCut = false;
        meeting.Seconds(2);
        Assert.Equal("bert CONNECT", seen[^1]);
        Assert.Equal(["anna CONNECT", "bert CONNECT"], felt[^2..]);
    }

    [Fact]
    public void The_master_can_send_the_other_player_out()
    {
        var felt = Presence(bert);
        bert.Manager.CloseConnection("anna");
        anna.Manager.CloseConnection("bert");
        meeting.Seconds(5);
        Assert.Single(anna.Manager.GetPPlayerInfos());
        Assert.Null(bert.Manager.room);
        Assert.True(bert.Manager.IsConnected);
        Assert.Empty(felt);
    }

    [Fact]
    public void A_player_who_connects_elsewhere_takes_over_their_own_place()
    {
        var other = meeting.Enter("bert");
        other.Seek(BattleKind.FREE_MATCHI, anna.Manager.room!.Name);
        var felt = Presence(bert);
        meeting.Run(other, other.Manager.ConnectAsync);
        meeting.Seconds(5);
        Assert.Equal(["bert DISCONNECTED"], felt);
        Assert.True(other.Manager.IsConnected && !bert.Manager.IsConnected);
    }

    static List<string> Presence(Guest guest)
    {
        var seen = new List<string>();
        guest.Manager.PlayerStatusChangedAsObservable().Subscribe(change => seen.Add($"{change.player.UID} {change.status}"));
        return seen;
    }
}
