using Morvesk.Server;
using R3;
using RoomRx;

namespace Morvesk.Tests;

/// <summary>What players see of each other in the rooms of a server.</summary>
public sealed class MeetingTests : IDisposable
{
    readonly PlayerMeeting meeting = new();
    readonly Guest anna, bert;

    public MeetingTests()
    {
        (anna, bert) = (meeting.AddGuest("anna"), meeting.AddGuest("bert"));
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
        meeting.RunSeconds(1);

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
        meeting.RunSeconds(1);
        var opponent = anna.Manager.GetPPlayerInfos()[1];
        Assert.Equal(("BERT", 1, 1, 1), (opponent.Name, opponent.Emblem, opponent.Title, opponent.Rank));
        Assert.Equal((99, 0, 0), (opponent.Win, opponent.Message, opponent.Deck));
    }

    [Fact]
    public void What_somebody_says_because_of_a_change_is_heard_after_the_change()
    {
        var readyStates = new List<bool>();
        using var asking = anna.Manager.OnPlayerPropertieChangedAsObservable().Where(news => news.Changed.ContainsKey("ready"))
            .Subscribe(_ => anna.Manager.SendEventToAll(1, 1));
        using var hearing = bert.Manager.RoomServiceEventAsObservable().Subscribe(_ => readyStates.Add(bert.Manager.GetPPlayerInfos()[0].IsReady));
        anna.Manager.SetPlayerProperty("ready", 1);
        meeting.RunSeconds(1);
        Assert.Equal([true], readyStates);
    }

    [Fact]
    public void A_third_player_finds_the_room_full()
    {
        var carl = meeting.AddGuest("carl");
        carl.PrepareMatch(BattleKind.FREE_MATCHI, anna.Manager.room!.Name);
        Assert.Equal(32765, Assert.Throws<RoomJoinException>(() => meeting.Run(carl, carl.Manager.JoinRoomAsync)).code);
    }

    [Fact]
    public void Players_begin_together()
    {
        var starts = new[] { anna, bert }.Select(guest => guest.Stage.Run(guest.Manager.SyncronizeGameStartAsync)).ToArray();
        meeting.RunSeconds(1.2);
        Assert.All(starts, start => Assert.True(start.IsDone));
    }

    [Fact]
    public void A_brief_disconnection_is_reported_and_mended()
    {
        var (annaEvents, bertEvents) = (RecordPresence(anna), RecordPresence(bert));
        bert.IsDisconnected = true;
        anna.Manager.SendEventToAll(1, 2);
        anna.Manager.SetPlayerProperty("ready", 1);
        meeting.RunSeconds(5);
        Assert.Equal(2, anna.Manager.GetPPlayerInfos().Count);

        bert.IsDisconnected = false;
        meeting.RunSeconds(2);
        Assert.Equal(["bert DISCONNECT", "bert CONNECT"], annaEvents);
        Assert.Equal("bert CONNECT", bertEvents[^1]);
        Assert.All(bert.Manager.GetPPlayerInfos(), player => Assert.Equal(player.UID == "anna", player.IsReady));
    }

    [Fact]
    public void A_player_who_stays_away_too_long_has_left()
    {
        var (annaEvents, bertEvents) = (RecordPresence(anna), RecordPresence(bert));
        bert.IsDisconnected = true;
        meeting.RunSeconds(11);
        bert.IsDisconnected = false;
        meeting.RunSeconds(2);
        Assert.Equal(["bert DISCONNECT", "bert DISCONNECTED"], annaEvents);
        Assert.Equal("bert DISCONNECTED", bertEvents[^1]);
        Assert.Single(anna.Manager.GetPPlayerInfos());
        Assert.Empty(bert.Manager.GetPPlayerInfos());
    }

    [Fact]
    public void When_both_are_cut_off_for_a_moment_both_are_back()
    {
        var (annaEvents, bertEvents) = (RecordPresence(anna), RecordPresence(bert));
        (anna.IsDisconnected, bert.IsDisconnected) = (true, true);
        meeting.RunSeconds(5);
        anna.IsDisconnected = false;
        meeting.RunSeconds(2);
        Assert.Equal(["bert DISCONNECT", "anna CONNECT"], annaEvents[^2..]);
        bert.IsDisconnected = false;
        meeting.RunSeconds(2);
        Assert.Equal("bert CONNECT", annaEvents[^1]);
        Assert.Equal(["anna CONNECT", "bert CONNECT"], bertEvents[^2..]);
    }

    [Fact]
    public void The_master_can_send_the_other_player_out()
    {
        var bertEvents = RecordPresence(bert);
        bert.Manager.CloseConnection("anna");
        anna.Manager.CloseConnection("bert");
        meeting.RunSeconds(5);
        Assert.Single(anna.Manager.GetPPlayerInfos());
        Assert.Null(bert.Manager.room);
        Assert.True(bert.Manager.IsConnected);
        Assert.Empty(bertEvents);
    }

    [Fact]
    public void A_player_who_connects_elsewhere_takes_over_their_own_place()
    {
        var other = meeting.AddGuest("bert");
        other.PrepareMatch(BattleKind.FREE_MATCHI, anna.Manager.room!.Name);
        var bertEvents = RecordPresence(bert);
        meeting.Run(other, other.Manager.ConnectAsync);
        meeting.RunSeconds(5);
        Assert.Equal(["bert DISCONNECTED"], bertEvents);
        Assert.True(other.Manager.IsConnected && !bert.Manager.IsConnected);
    }

    static List<string> RecordPresence(Guest guest)
    {
        var events = new List<string>();
        guest.Manager.PlayerStatusChangedAsObservable().Subscribe(change => events.Add($"{change.player.UID} {change.status}"));
        return events;
    }
}
