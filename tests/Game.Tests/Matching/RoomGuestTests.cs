using Morvesk.Gallery;
using QaGameLib.BattleCore;
using R3;
using RoomRx;

namespace Morvesk.Tests;

/// <summary>A room for two, whose other player can send whatever they like.</summary>
public sealed class RoomGuestTests : IDisposable
{
    const string Uid = "1000001", GuestUid = "1000002";
    const int Guest = 2;

    readonly TestStage test = GameStage.Start();
    readonly ScriptedServer server = new();
    readonly FakeRoomClient client = new(new(Guest, "Mei", new() { [RoomProperties.PlayerUid] = GuestUid }));

    public RoomGuestTests()
    {
        var stage = test.Stage;
        stage.Register(new HttpClient(server));
        stage.DefineURL.GAMESERVER_URL = "http://localhost/";
        (stage.RPCClient.nativesettionid, stage.RPCClient.SSK) = (ScriptedServer.Session, ScriptedServer.Key);
        (stage.DATA.common, stage.DATA.pc, stage.DATA.MatchingResponse) = (new() { uid = Uid }, new() { tutorial_id = int.MaxValue }, new() { matching_pass = "48213" });
        stage.BattleSettings.Initialize();
        Rooms.CreateClient = () => client;
        Rooms.SetRoomServiceSetting(stage.BattleSettings.CreateRoomServiceSetting());
        EnterRoom(Uid);
        stage.BattleSettings.deckplayer = stage.RPCDeck.GetDefaultDecksParam()[0].GetDeckID();
        test.SetScene("SceneMultiRoom");
    }

    RoomServiceManager Rooms => test.Stage.Instance<RoomServiceManager>();

    public void Dispose() => test.Dispose();

    [Fact]
    public void Nonsense_leaves_the_room_usable()
    {
        client.Receive(new PlayerChanged(Guest, new() { [RoomProperties.Emblem] = "abc", [RoomProperties.Title] = 999999, [RoomProperties.Rank] = "-3", ["win"] = "150", ["message"] = "9999" }));
        test.RunSeconds(1);
        Assert.Contains("99 won here", test.Texts);
        test.Tap("Button_Ready");
        test.RunSeconds(2);
        Assert.True(Rooms.Player().IsReady);
    }

    [Fact]
    public void No_battle_begins_before_both_are_ready_and_a_refused_one_can_be_begun_again()
    {
        server.Refusal = "ERR_OPPONENT";
        Accept();
        test.Tap("Button_Ready");
        test.RunSeconds(2);
        Accept();
        Assert.Empty(server.Calls);

        client.Receive(new PlayerChanged(Guest, new() { ["ready"] = 1 }));
        Accept();
        test.WaitForServer(() => test.Texts.Contains("No battle"));
        test.AnswerDialog("Button_C");
        test.RunSeconds(1);
        Assert.False(Rooms.Player().IsReady);

        test.Tap("Button_Ready");
        Accept();
        test.WaitForServer(() => server.Calls.Count(call => call.Method == "Battle/battleStart") == 2);
    }

    [Fact]
    public void A_double_tap_on_cancel_does_not_declare_the_player_ready_again()
    {
        test.Tap("Button_Ready");
        test.RunSeconds(2);
        test.Tap("Button_Cancel");
        test.RunSeconds(0.15);
        test.Tap("Button_Ready"); // in the same place
        test.RunSeconds(1);
        Assert.False(Rooms.Player().IsReady);
        test.Tap("Button_Ready");
        test.RunSeconds(1);
        Assert.True(Rooms.Player().IsReady);
    }

    [Fact]
    public void A_host_who_is_ready_before_the_guest_sees_the_room_holds_nobody_up()
    {
        LeaveRoomScreen();
        EnterRoom(GuestUid);
        client.Receive(new PlayerChanged(Guest, new() { ["ready"] = 1 }));
        test.SetScene("SceneMultiRoom");
        test.Tap("Button_Ready");
        test.RunSeconds(2);
        Assert.True(Rooms.Player().IsReady);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_room_outlives_a_battle_that_the_guest_has_left_only_if_they_are_back(bool isBack)
    {
        LeaveRoomScreen();
        EnterRoom(Uid);
        if (!isBack)
            client.Receive(new PlayerDisconnected(Guest));
        Rooms.IsDisconnectResult = true;
        test.SceneManager.SetScene(SceneName.SceneMultiRoom);
        test.RunSeconds(3);
        Assert.Equal(!isBack, test.Texts.Contains("The room is closed"));
    }

    [Fact]
    public void A_guest_who_was_ready_before_the_host_heard_of_it_holds_nobody_up()
    {
        client.Receive(new PlayerLeft(Guest));
        client.Receive(new PlayerJoined(new(Guest, "Mei", new() { [RoomProperties.PlayerUid] = GuestUid, ["ready"] = 1 })));
        test.Tap("Button_Ready");
        test.RunSeconds(2);
        Assert.True(Rooms.Player().IsReady);
    }

    [Fact]
    public void A_field_that_the_host_chose_while_cut_off_reaches_the_guest()
    {
        test.Stage.BattleSettings.boardType = BattleSettings.SmallBoardType;
        client.Receive(new RoomChanged(new() { ["board"] = BattleSettings.LargeBoardType })); // what the room still knows when the host is back
        client.Receive(new PlayerReconnected(Rooms.Player().Number));
        test.RunSeconds(1);
        Assert.Equal(BattleSettings.SmallBoardType, Rooms.room.Board);
    }

    [Fact]
    public void A_guest_who_leaves_cancels_the_hosts_readiness()
    {
        test.Tap("Button_Ready");
        test.RunSeconds(2);
        client.Receive(new PlayerLeft(Guest));
        test.RunSeconds(1);
        Assert.False(Rooms.Player().IsReady);
        test.Tap("Button_Deru");
        test.AnswerDialog("Button_R");
        test.WaitForDialog();
        Assert.Contains("The room is closed", test.Texts);
    }

    [Fact]
    public void Only_the_guest_whom_the_host_meant_is_sent_away()
    {
        test.Tap("Button_Kick");
        test.WaitForDialog();
        client.Receive(new PlayerLeft(Guest));
        client.Receive(new PlayerJoined(new(Guest + 1, "Lin", new() { [RoomProperties.PlayerUid] = "1000003" })));
        test.AnswerDialog("Button_R");
        test.RunSeconds(1);
        Assert.Contains("Lin", test.Texts);
    }

    [Fact]
    public void A_guest_who_was_away_is_asked_again()
    {
        client.Receive(new PlayerChanged(Guest, new() { ["ready"] = 1 }));
        client.Receive(new PlayerDisconnected(Guest));
        test.Tap("Button_Ready");
        test.RunSeconds(6);
        var callCount = client.SentCalls.Count;
        client.Receive(new PlayerReconnected(Guest));
        Assert.Equal(callCount + 1, client.SentCalls.Count);
    }

    [Fact]
    public void A_guest_who_is_ready_but_never_begins_holds_nobody_up()
    {
        client.Receive(new PlayerChanged(Guest, new() { ["ready"] = 1 }));
        test.Tap("Button_Ready");
        for (var change = 0; change < 200 && Rooms.Player().IsReady; change++)
        {
            client.Receive(new PlayerChanged(Guest, new() { ["message"] = $"{change % 8}" }));
            test.RunSeconds(0.1);
            if (change > 20)
                test.Tap("Button_Cancel");
        }
        Assert.False(Rooms.Player().IsReady);
        Assert.InRange(client.SentCalls.Count, 1, 5);
    }

    [Fact]
    public void A_restored_connection_leaves_the_room_open()
    {
        client.Receive(new Disconnected("pulled"));
        test.RunSeconds(3);
        Assert.DoesNotContain("The room is closed", test.Texts);
        test.Tap("Button_Ready");
        test.RunSeconds(2);
        Assert.True(Rooms.Player().IsReady);

        client.Receive(new RoomLeft());
        test.WaitForDialog();
        Assert.Contains("The room is closed", test.Texts);
    }

    [Fact]
    public void A_player_who_was_cut_off_after_a_battle_does_not_hear_it_again_in_the_next_one()
    {
        server.Refusal = "ERR_OPPONENT"; // as far as the call that begins the battle
        var operation = new OpRetire(Actor.PLAYER, 0);
        client.Receive(new RoomCalled(Guest, GuestUid, new(RoomCall.ReceiveLog, [RelayedOperation.Encrypt(operation), 1, (int)operation.t])));
        client.Receive(new PlayerChanged(Guest, new() { ["ready"] = 1 }));
        test.Tap("Button_Ready");
        Accept();
        test.WaitForServer(() => server.Calls.Any(call => call.Method == "Battle/battleStart"));
        Rooms.ReceiveLogAsObservable().Subscribe(late => Assert.Fail($"{late}")).Dispose();
    }

    [Fact]
    public void A_battle_that_the_room_still_keeps_is_cleared_before_the_next_one()
    {
        client.KeepsBattle = true; // the host was cut off on the way back
        client.Receive(new PlayerChanged(Guest, new() { ["ready"] = 1 }));
        test.Tap("Button_Ready");
        test.RunSeconds(1);
        Assert.False(client.KeepsBattle);
    }

    [Fact]
    public void A_room_whose_server_has_stopped_says_so()
    {
        client.IsDown = true;
        client.Receive(new Disconnected("stopped"));
        test.RunSeconds(20);
        Assert.Contains("Your connection was lost.", test.Texts);
        client.IsDown = false;
        test.RunSeconds(2); // the room stays left: a late return would be an error
    }

    [Fact]
    public void A_player_who_lost_their_own_connection_is_told_so()
    {
        LeaveRoomScreen();
        test.SceneManager.SetScene(SceneName.SceneMultiRoom);
        test.WaitForDialog();
        Assert.Contains("Your connection was lost.", test.Texts);
    }

    [Fact]
    public void A_player_whose_place_was_lost_during_the_battle_does_not_hear_that_the_friend_has_left()
    {
        LeaveRoomScreen();
        EnterRoom(GuestUid);
        client.Receive(new PlayerReplaced()); // the same as when a server that was restarted refuses the return
        test.SceneManager.SetScene(SceneName.SceneMultiRoom);
        test.WaitForDialog();
        Assert.Contains("Your connection was lost.", test.Texts);
    }

    [Fact]
    public void A_room_in_which_nothing_happens_closes()
    {
        test.FrameRate = 1;
        test.RunSeconds(14 * 60);
        client.Receive(new PlayerChanged(Guest, new() { ["message"] = "1" }));
        test.RunSeconds(14 * 60);
        Assert.DoesNotContain("The room is closed", test.Texts);
        test.RunSeconds(70);
        Assert.Contains("Nothing has happened here for a long time.", test.Texts);
    }

    void EnterRoom(string owner)
    {
        var opening = test.Stage.Begin(() => Rooms.CreateRoomAsync(new() { ["o"] = owner }));
        test.RunUntil(() => opening.IsCompleted);
    }

    /// <summary>Goes on to another screen, which leaves the room too.</summary>
    void LeaveRoomScreen()
    {
        test.Define(SceneName.SceneGameResult, static node => new SampleScreen(node));
        test.SetScene(SceneName.SceneGameResult);
        test.RunSeconds(1);
    }

    void Accept()
    {
        const int startEvent = 1, acceptance = 2;
        client.Receive(new RoomCalled(Guest, GuestUid, new("Event", [startEvent, acceptance])));
        test.RunSeconds(0.5);
    }
}
