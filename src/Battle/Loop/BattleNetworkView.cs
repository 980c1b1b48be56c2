using QaGameLib.BattleCore;
using R3;
using RoomRx;

namespace Morvesk;

/// <summary>
/// Waits for a player whose connection is lost: the turn timer is paused, and a countdown runs. A player who isn't back in time loses. Each
/// player has their own countdown.
/// </summary>
public sealed class BattleNetworkView : BattleComponent
{
    /// <summary>Seconds to reconnect.</summary>
    public const int DISCONNECT_COUNT = BattleTimes.Absence, ROOM_DISCONNECT_COUNT = BattleTimes.RoomBattleAbsence;

    /// <summary>When each connection was lost; none while connected.</summary>
    double? ownDisconnectTime, opponentDisconnectTime;

    bool hasClaimedWin;
    int shown;

    public BattleNetworkView(Node node) : base(node) =>
        GameManager.AddSubscription(RoomServiceManager.PlayerStatusChangedAsObservable().Subscribe(change => UpdateConnection(change.player.Number == RoomServiceManager.Player().Number, change.status)));

    public int GetDisconnectCount() =>
        BattleSettings.battle_type == BattleKind.ROOM_MATCHI ? ROOM_DISCONNECT_COUNT : DISCONNECT_COUNT;

    protected override void OnUpdate()
    {
        // While this device is offline, it can't know how long the opponent has been away.
        if ((ownDisconnectTime ?? opponentDisconnectTime) is not { } disconnectTime)
            return;
        if (GameManager.game.data.isGameEnd)
        {
            (ownDisconnectTime, opponentDisconnectTime) = (null, null);
            DisconnectView.Hide();
            return;
        }
        var left = Math.Max(0, GetDisconnectCount() - (int)(Stage.Clock.RealNow - disconnectTime));
        if (left != shown)
            DisconnectView.SetTime(GetGameText("NET_OUTTIME", shown = left));
        if (left > 0)
            return;
        if (ownDisconnectTime is not null)
            Lose();
        else if (!hasClaimedWin)
        {
            // The room has noticed the absence too, and passes this operation on to both engines.
            hasClaimedWin = true;
            BattleOperationCore.OperationCore(new OpNetworkResult());
        }
    }

    void UpdateConnection(bool isOwn, PLAYER_STATUS status)
    {
        if (GameManager.game.data.isGameEnd)
            return;
        if (isOwn)
            ownDisconnectTime = GetDisconnectTime(ownDisconnectTime, status);
        else
            (opponentDisconnectTime, hasClaimedWin) = (GetDisconnectTime(opponentDisconnectTime, status), false);

        var isWaiting = (ownDisconnectTime ?? opponentDisconnectTime) is not null;
        GameManager.TurnPose(isWaiting);
        // Ask the engine: the screen may still be showing the end of the opponent's turn, after which nothing would remove the shade.
        if (GameManager.game.data.turnPlayer != BattleData.myActor)
            GameUI.SetHandDimmed(!isWaiting);
        if (isWaiting)
            DisconnectView.Show(GetGameText(ownDisconnectTime is not null ? "NET_PLAYER_ERROR" : "NET_ENEMY_ERROR"));
        else
            DisconnectView.Hide();
        if (isOwn && status == PLAYER_STATUS.DISCONNECTED)
            Lose(); // the seat is lost: waiting no longer helps
    }

    double? GetDisconnectTime(double? before, PLAYER_STATUS status) => status == PLAYER_STATUS.CONNECT ? null : before ?? Stage.Clock.RealNow;

    void Lose()
    {
        (ownDisconnectTime, opponentDisconnectTime) = (null, null);
        _ = RunGuarded(LoseRoot);
    }

    /// <summary>The battle has gone on without this device, so only the server knows how it ended.</summary>
    async Task LoseRoot()
    {
        DisconnectView.SetTime(""); // a server that has stopped is asked for much longer
        // Reconnecting late would play the end a second time.
        RoomServiceManager.RoomServiceDisconnect();
        GameManager.SetEnd(false);
        var hasResult = await BattleServer.BattleResult(
            BattleOperationCore.BattleID, BattleSettings.battle_type, GameManager.GetMyLeader().GetCardData().ID, "lose",
            BattleOperationCore.OtherPlayerUID, BattleOperationCore.Result, GameManager.game.DeckHash(GameManager.game.data.init),
            GameManager.game.data.currentTurn, ResultCode.NetworkWin);
        DisconnectView.Hide();
        GameLock.ReleaseMask();
        if (!hasResult)
        {
            ReturnToBattleMenu();
            return;
        }
        GameManager.SetEnd(DATA.BattleResultInfo is { winning_num: > 0 });
        LocalStore.IsBattle = false;
        Screens.AddScene(SceneName.SceneGameResult);
    }
}
