using Morvesk;
using QaGameLib.BattleCore;
using R3;

namespace RoomRx;

partial class RoomServiceManager
{
    const string ReceiveEmotion = "ReceiveEmotion";

    readonly Subject<Unit> asyncSubject = new();
    readonly Subject<RoomEmotion> emotions = new();
    ReplaySubject<OpBase> receive = new();

    /// <summary>The operations of the battle, even those that came before anybody subscribed. <see cref="OpReset"/> ends it.</summary>
    public Observable<OpBase> ReceiveLogAsObservable() => receive;

    /// <summary>
    /// Sends an operation to both players. It comes back to its sender too; without a server, before this returns. Only what the player
    /// points at is sent to the other player alone.
    /// </summary>
    /// <returns>False when it was refused: sent again, it would be refused again.</returns>
    /// <exception cref="ConnectRoomServiceException">The player is in no room now, but may be soon.</exception>
    public async Task<bool> SendLog(OpBase op)
    {
        if (client is not { } connection || !isInRoom)
            throw new ConnectRoomServiceException("The player is not in a room now.");
        var isForAll = op.t != OP_TYPE.USER_SELECTING;
        return await For(connection.Call(new(RoomCall.ReceiveLog, [RelayedOperation.Encrypt(op), 1, (int)op.t], isForAll, isForAll)));
    }

    /// <summary>Clears the operations and the verdict of the previous battle.</summary>
    public void OpReset()
    {
        receive.Dispose();
        receive = new();
        DATA.cheat_detected = 0;
    }

    /// <summary>Lets a leader say a line on both screens. This device shows it when it comes back from the room.</summary>
    public void SendEmotion(int id, string textId, int type, int voiceID, string name) =>
        Send(connection => connection.Call(new(ReceiveEmotion, [id, textId, type, voiceID, name])));

    /// <summary>The lines that all players' leaders say, this player's included.</summary>
    public Observable<RoomEmotion> ReceiveEmotionAsObservable() => emotions;

    /// <summary>Waits until both players are ready to begin.</summary>
    /// <exception cref="RoomTimeoutException">The other player is not ready in time.</exception>
    public async Task SyncronizeGameStartAsync()
    {
        var readyCount = 0;
        using var subscription = asyncSubject.Subscribe(_ => readyCount++);
        _ = Run(async () =>
        {
            await RealSeconds(BattleTimes.DelayBeforeReady);
            Send(connection => connection.Call(new(RoomCall.SyncGameStart, [])));
        });
        if (!await WaitFor(BattleTimes.ReadyTimeout, () => readyCount >= 2))
            throw new RoomTimeoutException("Beginning together");
    }

    /// <summary>Calls of other players may contain anything. What isn't understood is dropped.</summary>
    void Receive(RoomCalled called)
    {
        var call = called.Call;
        try
        {
            switch (call.Name, call.Arguments)
            {
                case (RoomCall.ReceiveLog, [var bytes, _, var kind]):
                    ReceiveLog(bytes.Bytes, (OP_TYPE)kind.Number, called.Uid);
                    break;
                case (ReceiveEmotion, [var leader, var text, var side, var voice, var name]):
                    emotions.OnNext(new(leader.Number, text.Text, side.Number, voice.Number, name.Text, isFromOpponent: called.Sender != Player().Number));
                    break;
                case (RoomCall.SyncGameStart, []):
                    asyncSubject.OnNext(default);
                    break;
                case (ReceiveEvent, [var code, var content]):
                    events.OnNext(new(code.Number, content.Number, called.Sender));
                    break;
                default:
                    throw new FormatException("There is no such call.");
            }
        }
        catch (FormatException error)
        {
            Stage.Log.Write("room", $"dropped a call {call.Name}: {error.Message}");
        }
    }

    void ReceiveLog(byte[] bytes, OP_TYPE kind, string sender)
    {
        var operation = RelayedOperation.Decrypt(bytes, kind) ?? throw new FormatException($"It holds no operation of kind {kind}.");
        // On a server, the relay says who has sent the operation. Without one, the computer's moves come through here too.
        if (operation.pid.Length == 0 || client is not OfflineRoom)
            operation.pid = sender;
        receive.OnNext(operation);
    }
}
