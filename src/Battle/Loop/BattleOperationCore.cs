using QaGameLib.BattleCore;
using R3;
using RoomRx;

namespace Morvesk;

/// <summary>
/// The only path for operations: out through the room, and into the engine only when they come back from there, so both players' engines
/// process the same operations in the same order.
/// </summary>
public sealed class BattleOperationCore(Node node, QaGameManager game) : BattleComponent(node)
{
    /// <summary>Seconds before an unanswered operation is sent again.</summary>
    const float ResendInterval = 10;

    readonly HashSet<long> pending = [];
    int reconnectCount;

    /// <summary>Whether an operation is on its way. Until it is back, no other may be started.</summary>
    public bool WaitOperation => pending.Count > 0;

    public string BattleID => game.data.battleId;

    public string OtherPlayerUID => game.data.players[game.data.myActor.Reverse()].uid;

    public QaMission Result => game.mission;

    /// <summary>Sends an operation until it comes back. Its effects arrive as commands.</summary>
    public void OperationCore(OpBase operation)
    {
        _ = Run(() => SendOperation(operation));
        BattleField.ReleaseCursor();
    }

    /// <summary>Begins the battle. Operations that the opponent has sent meanwhile follow right after.</summary>
    public void GameStart()
    {
        game.GameStart();
        QueueResult();
        RoomServiceManager.ReceiveLogAsObservable().Subscribe(ReceiveOperation).DisposeWith(this);
        RoomServiceManager.PlayerStatusChangedAsObservable()
            .Where(change => change.status == PLAYER_STATUS.CONNECT).Subscribe(_ => reconnectCount++).DisposeWith(this);
    }

    void ReceiveOperation(OpBase operation)
    {
        pending.Remove(operation.tl);
        // A lesson continues with a few words after the last blow. Operations sent meanwhile must not be shown.
        if (game.IsTutorial && game.data.isGameEnd)
            return;
        game.PostOperation(operation);
        if (game.IsTutorial && game.data.isGameEnd)
            TutorialManager.MarkLessonPassed();
        QueueResult();
    }

    void QueueResult()
    {
        var result = game.GetResult();
        if (result.timeline.Length > 0)
            BattleCommandManager.Add(result);
    }

    async Task SendOperation(OpBase operation)
    {
        // A selection is only sent to the opponent and never comes back.
        if (operation.t == OP_TYPE.USER_SELECTING)
        {
            await Send(operation);
            return;
        }
        pending.Add(operation.tl);
        while (pending.Contains(operation.tl))
        {
            var previousCount = reconnectCount;
            if (!await Send(operation))
            {
                Stage.Log.Write("battle", $"the room refused {operation}");
                pending.Remove(operation.tl);
                return;
            }
            var resendTime = Stage.Clock.RealNow + ResendInterval;
            await Until(() => !pending.Contains(operation.tl) || reconnectCount != previousCount || Stage.Clock.RealNow >= resendTime);
        }
    }

    /// <returns>False if sending it again is pointless.</returns>
    async Task<bool> Send(OpBase operation)
    {
        try
        {
            return await RoomServiceManager.SendLog(operation);
        }
        catch (ConnectRoomServiceException)
        {
            // Either the connection comes back, or the battle ends without it.
            return true;
        }
    }
}
