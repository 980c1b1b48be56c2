using QaGameLib.BattleCore;
using R3;
using RoomRx;

namespace Morvesk.Tests;

public sealed class RoomServiceManagerTests : IDisposable
{
    static readonly RoomPlayer Bert = new(1, "Bert", new() { ["ownerid"] = "bert" });

    readonly TestStage test = GameStage.Start();
    readonly Queue<ScriptedConnection> next = [];
    readonly List<ScriptedConnection> connections = [];
    readonly List<string> events = [];

    public RoomServiceManagerTests()
    {
        test.Stage.DATA.common = new() { uid = "anna" };
        Manager.CreateClient = () =>
        {
            connections.Add(next.TryDequeue(out var connection) ? connection : new());
            return connections[^1];
        };
        Manager.PlayerStatusChangedAsObservable().Subscribe(change => events.Add($"{change.player.UID} {change.status}"));
        Manager.ReceiveLogAsObservable().Subscribe(operation => events.Add($"{operation.pid} {operation.t}"));
        Manager.SetRoomServiceSetting(new() { userName = "Anna", playerValues = { ["ownerid"] = "anna" } });
    }

    RoomServiceManager Manager => test.Stage.Instance<RoomServiceManager>();

    public void Dispose() => test.Dispose();

    [Fact]
    public void A_connection_fails_only_after_three_attempts()
    {
        for (var i = 0; i < 5; i++)
            next.Enqueue(new() { IsDead = true });
        Assert.Equal(2, AssertFails<ConnectRoomServiceException>(Manager.ConnectAsync).Seconds, tolerance: 0.1);
        Assert.Equal(3, connections.Count);

        test.Run(Manager.ConnectAsync);
        Assert.Equal(6, connections.Count);
        Assert.True(Manager.IsConnected);
    }

    [Fact]
    public void A_room_that_the_service_refuses_to_open_fails_after_ten_seconds()
    {
        next.Enqueue(new() { Refusal = new(1, "No.") });
        Assert.Equal(10, AssertFails<RoomTimeoutException>(() => Manager.CreateRoomAsync([])).Seconds, tolerance: 0.1);
    }

    [Fact]
    public void A_full_room_is_reported_by_its_code()
    {
        next.Enqueue(new() { Refusal = new(RoomRefusal.Full, "Game full") });
        var failure = AssertFails<RoomJoinException>(Manager.JoinRoomAsync).Error;
        Assert.Equal((32765, "Game full"), (failure.code, failure.Message));
    }

    [Fact]
    public void After_a_cut_the_player_comes_back_and_hears_what_they_have_missed()
    {
        Join();
        connections[0].Receive(new Disconnected("cut"));
        Assert.Equal(["anna DISCONNECT"], DrainEvents());

        Manager.SetPlayerProperty("e", 1);
        next.Enqueue(new() { IsDead = true });
        test.RunSeconds(2.1);
        Assert.Equal(["anna DISCONNECT"], DrainEvents()); // the second try has reached the service
        Assert.Equal(1, connections[^1].PlayerProperties["e"]);

        connections[^1].Receive(Entered(Bert with { IsAway = true }), Called(new OpTurnEnd()), new PlayerReconnected(2));
        Assert.Equal(["bert DISCONNECT", "bert TURN_END", "anna CONNECT"], DrainEvents());

        connections[^1].Receive(new Disconnected("cut"));
        next.Enqueue(new() { Refusal = new(1, "Too late.") });
        test.RunSeconds(5);
        Assert.Equal(["anna DISCONNECT", "anna DISCONNECTED"], DrainEvents());
        Assert.Equal(4, connections.Count);
    }

    [Fact]
    public void A_player_who_leaves_or_plays_elsewhere_does_not_come_back()
    {
        Join();
        Manager.RoomServiceDisconnect();
        test.RunSeconds(5);
        Assert.Empty(DrainEvents());

        Join();
        connections[^1].Receive(new PlayerReplaced(), new Disconnected("replaced"));
        test.RunSeconds(5);
        Assert.Equal(["anna DISCONNECTED"], DrainEvents());
        Assert.Equal(2, connections.Count);
    }

    [Fact]
    public void A_battle_without_a_server_begins_though_a_room_is_being_left()
    {
        Join();
        Manager.RoomServiceDisconnect();
        Manager.offlineMode();
        test.RunSeconds(1);
        Assert.Equal("anna", Assert.Single(Manager.GetPPlayerInfos()).UID);

        test.Run(Manager.ConnectAsync);
        Assert.Null(Manager.room);
        Assert.True(Manager.IsConnected);
    }

    [Fact]
    public void Nobody_speaks_for_another_and_nonsense_is_dropped()
    {
        Join();
        connections[0].Receive(
            Called(new OpTurnEnd { pid = "anna" }),
            Called(RoomCall.ReceiveLog, RelayedOperation.Encrypt(new OpTurnEnd()), 1, 101),
            Called(RoomCall.ReceiveLog, RelayedOperation.Encrypt(new OpTurnEnd()), 1, (int)OP_TYPE.MOVE),
            Called(RoomCall.ReceiveLog, new byte[32], 1, (int)OP_TYPE.TURN_END),
            Called(RoomCall.ReceiveLog, new byte[31], 1, (int)OP_TYPE.TURN_END),
            Called(RoomCall.ReceiveLog, "%", 1, (int)OP_TYPE.TURN_END),
            Called(RoomCall.ReceiveLog, 1, 1, 1),
            Called(RoomCall.ReceiveLog),
            Called("Nonsense"));
        Assert.Equal(["bert TURN_END"], DrainEvents());
    }

    [Fact]
    public void Two_players_begin_together_or_not_at_all()
    {
        Join();
        var start = test.Stage.Run(Manager.SyncronizeGameStartAsync);
        test.RunSeconds(0.9);
        Assert.Empty(connections[0].SentCalls);
        test.RunSeconds(0.2);
        var call = Assert.Single(connections[0].SentCalls);
        connections[0].Receive(new RoomCalled(2, "anna", call), new RoomCalled(1, "bert", call));
        test.RunFrames(2);
        Assert.True(start.IsDone);

        Assert.Equal(3, AssertFails<RoomTimeoutException>(Manager.SyncronizeGameStartAsync).Seconds, tolerance: 0.1);
    }

    void Join()
    {
        var joining = test.Stage.Run(Manager.JoinRoomAsync);
        test.RunUntil(() => Manager.IsConnected);
        test.RunFrames(5);
        connections[^1].Receive(Entered(Bert));
        test.RunUntil(() => joining.IsDone);
    }

    static RoomEntered Entered(RoomPlayer other) => new("room", 2, 1, [], [other, new(2, "Anna", [])]);

    static RoomCalled Called(OpBase operation) => Called(RoomCall.ReceiveLog, RelayedOperation.Encrypt(operation), 1, (int)operation.t);

    static RoomCalled Called(string name, params RoomValue[] arguments) => new(1, "bert", new(name, arguments));

    /// <summary>What was reported since the last call.</summary>
    string[] DrainEvents()
    {
        string[] all = [.. events];
        events.Clear();
        return all;
    }

    (T Error, double Seconds) AssertFails<T>(Func<Task> work) where T : Exception
    {
        var startTime = test.Stage.Clock.RealNow;
        return (Assert.ThrowsAny<T>(() => test.Run(work)), test.Stage.Clock.RealNow - startTime);
    }
}
