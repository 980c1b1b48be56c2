using QaGameLib.BattleCore;
using R3;
using RoomRx;

namespace Morvesk;

/// <summary>
/// Waits for a player whose connection is lost: time stands still, and a count runs. If he does not come back in time, he has lost.
/// </summary>
public sealed class BattleNetworkView : BattleComponent
{
    /// <summary>Seconds to come back in.</summary>
    public const int DISCONNECT_COUNT = 90, ROOM_DISCONNECT_COUNT = 3;

    bool isOwnLineGone, isOpponentGone;

    /// <summary>When the first of them went; none while both are there.</summary>
    double? since;

    int shown;

    public BattleNetworkView(Node node) : base(node) =>
        GameManager.Subscribe(RoomServiceManager.PlayerStatusChangedAsObservable().Subscribe(change => Follow(change.player.Number == RoomServiceManager.Player().Number, change.status)));

    public int GetDisconnectCount() =>
        BattleSettings.battle_type == BattleKind.ROOM_MATCHI ? ROOM_DISCONNECT_COUNT : DISCONNECT_COUNT;

    protected override void OnUpdate()
    {
        if (since is not { } start)
            return;
        var left = GetDisconnectCount() - (int)(Stage.Clock.RealNow - start);
        if (left != shown)
            DisconnectView.SetTime(Game("NET_OUTTIME", shown = left));
        if (left > 0)
            return;
        since = null;
        if (isOwnLineGone)
            _ = Launch(LoseRoot);
        else
            WinRoot();
    }

    void Follow(bool isOwn, PLAYER_STATUS status)
    {
        var isGone = status != PLAYER_STATUS.CONNECT;
        if (isOwn)
            isOwnLineGone = isGone;
        else
            isOpponentGone = isGone;
        var isWaiting = isOwnLineGone || isOpponentGone;
        GameManager.TurnPose(isWaiting);
        if (BattleData.turnPlayer != BattleData.myActor)
            GameUI.SubText(!isWaiting);
        if (!isWaiting)
        {
            since = null;
            DisconnectView.Hide();
            return;
        }
        if (since is null)
        {
            since = Stage.Clock.RealNow;
            shown = GetDisconnectCount();
            DisconnectView.SetTime(Game("NET_OUTTIME", shown));
        }
        DisconnectView.Show(Game(isOwnLineGone ? "NET_PLAYER_ERROR" : "NET_ENEMY_ERROR"));
    }

    /// <summary>The battle has gone on without this device, so its engine knows nothing of the end.</summary>
    async Task LoseRoot()
    {
        // A late return would play the end a second time.
        RoomServiceManager.RoomServiceDisconnect();
        GameManager.SetEnd(false);
        await BattleServer.BattleResult(
            BattleOperationCore.BattleID, BattleSettings.battle_type, GameManager.GetMyLeader().GetCardData().ID, "lose",
            BattleOperationCore.OtherPlayerUID, BattleOperationCore.Result, GameManager.game.DeckHash(GameManager.game.data.init),
            GameManager.game.data.currentTurn, ResultCode.NetworkWin);
        DisconnectView.Hide();
        Screens.AddScene(SceneName.SceneGameResult);
        GameLock.ReleaseMask();
    }

    /// <summary>The room has seen it too, and lets the engines of both hear it.</summary>
    void WinRoot()
    {
        DisconnectView.Hide();
        BattleOperationCore.OperationCore(new OpNetworkResult());
    }
}
