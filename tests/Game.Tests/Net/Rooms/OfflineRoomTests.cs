using QaGameLib.BattleCore;
using R3;
using RoomRx;

namespace Morvesk.Tests;

public sealed class OfflineRoomTests : IDisposable
{
    readonly TestStage test = GameStage.Start();
    readonly List<OpBase> receivedOperations = [];

    public OfflineRoomTests()
    {
        test.Stage.DATA.common = new() { uid = "anna" };
        Manager.offlineMode();
        Manager.ReceiveLogAsObservable().Subscribe(receivedOperations.Add);
    }

    RoomServiceManager Manager => test.Stage.Instance<RoomServiceManager>();

    public void Dispose() => test.Dispose();

    [Fact]
    public void An_operation_is_received_before_the_send_call_returns()
    {
        var sent = new OpUseCard(7, null, new());
        Send(sent);

        Assert.Equal(Json.Write(sent).Replace("\"pid\":\"\"", "\"pid\":\"anna\""), Json.Write(Assert.Single(receivedOperations)));
    }

    [Fact]
    public void The_computers_operations_keep_its_id()
    {
        Send(new OpTurnEnd { pid = "cpu" });
        Assert.Equal("cpu", Assert.Single(receivedOperations).pid);
    }

    [Fact]
    public void What_the_player_points_at_is_for_others()
    {
        Send(new OpUserSelecting());
        Assert.Empty(receivedOperations);
    }

    [Fact]
    public void What_a_leader_says_comes_back_to_the_sender()
    {
        var emotions = new List<RoomEmotion>();
        Manager.ReceiveEmotionAsObservable().Subscribe(emotions.Add);
        Manager.SendEmotion(1000001, "Emo_1", 1, 220, "Anna");
        Assert.Equal([new(1000001, "Emo_1", 1, 220, "Anna")], emotions);
    }

    [Fact]
    public void A_latecomer_gets_only_the_operations_of_this_battle()
    {
        Send(new OpTurnEnd());
        var replayed = new List<OpBase>();
        Manager.ReceiveLogAsObservable().Subscribe(replayed.Add);
        Assert.Single(replayed);

        test.Stage.DATA.cheat_detected = 1;
        Manager.offlineMode();
        replayed.Clear();
        Manager.ReceiveLogAsObservable().Subscribe(replayed.Add);
        Assert.Empty(replayed);
        Assert.Equal(0, test.Stage.DATA.cheat_detected);
    }

    [Fact]
    public void The_player_is_alone_in_the_room_until_they_leave()
    {
        Manager.SetPlayerProperty("e", 1);
        Assert.True(Manager.IsMasterClient);
        Assert.All(Manager.GetPPlayerInfos(), player => Assert.True(player is { UID: "anna", IsTurnEnd: true }));

        var events = new List<string>();
        Manager.LeftRoomAsObservable().Subscribe(_ => events.Add("left"));
        Manager.OnDisconnected().Subscribe(_ => events.Add("disconnected"));
        Manager.PlayerStatusChangedAsObservable().Subscribe(status => events.Add($"{status}"));
        Manager.RoomServiceDisconnect();
        test.RunSeconds(5);

        Assert.Equal(["left", "disconnected"], events);
        Assert.False(Manager.IsConnected);
        Assert.Empty(Manager.GetPPlayerInfos());
    }

    [Fact]
    public void Without_settings_the_player_stays_put()
    {
        var connecting = test.Stage.Run(async () => Assert.Equal("RoomServiceSetting is null", (await Assert.ThrowsAsync<Failure>(Manager.ConnectAsync)).Message));
        test.RunFrames(2);
        Assert.True(connecting.IsDone);
        Assert.Single(Manager.GetPPlayerInfos());
    }

    /// <summary>Not a frame passes.</summary>
    void Send(OpBase operation) => Assert.True(test.Stage.Run(() => Manager.SendLog(operation)).IsDone);
}
