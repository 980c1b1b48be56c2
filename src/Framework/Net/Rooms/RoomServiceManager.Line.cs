using R3;

namespace RoomRx;

partial class RoomServiceManager
{
    readonly Subject<Unit> leftRoom = new();
    readonly Subject<Unit> disconnected = new();
    readonly Subject<RoomPlayer> playerConnected = new();
    readonly Subject<RoomPlayer> playerDisconnected = new();
    readonly Subject<RoomServiceStatus> statusSubject = new();
    readonly BehaviorSubject<(RoomPlayer? Player, RoomTable Changed)> playerProperties = new((null, []));
    readonly BehaviorSubject<RoomTable> roomProperties = new([]);

    IRoomClient? client;
    bool isInside;
    bool comesBack;
    Routine? watcher;

    /// <summary>The room that the player is in, even while the connection is cut and the player may come back.</summary>
    public Room? room { get; private set; }

    /// <summary>Reports whenever a player of the room, this one included, comes, goes or is cut off.</summary>
    public Observable<RoomServiceStatus> PlayerStatusChangedAsObservable() => statusSubject;

    public Observable<RoomPlayer> OnPlayerConnectedAsObservable() => playerConnected;

    public Observable<RoomPlayer> OnPlayerDisconnectedAsObservable() => playerDisconnected;

    /// <summary>Subscribers get the last change at once; its player is null before the first one.</summary>
    public Observable<(RoomPlayer? Player, RoomTable Changed)> OnPlayerPropertieChangedAsObservable() => playerProperties;

    /// <summary>Subscribers get the last change at once.</summary>
    public Observable<RoomTable> OnRoomPropertiesChangedAsObservable() => roomProperties;

    /// <summary>Fires once: the next time that the player leaves a room or is cut off from it.</summary>
    public Observable<Unit> LeftRoomAsObservable() => leftRoom.Take(1);

    public Observable<Unit> OnDisconnected() => disconnected;

    protected override void OnDestroy() => client?.Dispose();

    IRoomClient Dial() => Use(NewClient());

    IRoomClient Use(IRoomClient line)
    {
        client = line;
        line.Told += news =>
        {
            // News from an old connection is about a room that has been left.
            if (line == client)
                Hear(news);
        };
        return line;
    }

    /// <summary>Ends the connection, if it is still the one in use.</summary>
    void Hang(IRoomClient? line)
    {
        if (line is not null && line == client)
            Hear(new Disconnected("We have left."));
    }

    /// <summary>From now on the end of the connection is intended, and nothing reconnects.</summary>
    void StayAway()
    {
        comesBack = false;
        watcher?.Stop();
        watcher = null;
    }

    void Hear(RoomNews news)
    {
        switch (news)
        {
            case RoomEntered entered:
                Enter(entered);
                break;
            case RoomCalled called:
                Receive(called);
                break;
            case RoomLeft:
                StayAway();
                Exit();
                break;
            case PlayerReplaced:
                GiveUp();
                break;
            case Disconnected(var cause):
                Stage.Log.Write("room", $"disconnected: {cause}");
                Disconnect();
                break;
            default:
                Follow(news);
                break;
        }
    }

    void Enter(RoomEntered entered)
    {
        isInside = comesBack = true;
        if (room?.Name == entered.Name)
        {
            foreach (var missed in room.Missed(entered))
                Follow(missed);
            return;
        }
        room = new(entered, properties);
        playerProperties.OnNext((null, []));
        roomProperties.OnNext([]);
    }

    void Exit()
    {
        if (!isInside)
            return;
        isInside = false;
        if (!comesBack)
            room = null;
        leftRoom.OnNext(default);
    }

    void Disconnect()
    {
        client!.Dispose();
        client = null;
        Exit();
        disconnected.OnNext(default);
        if (!comesBack)
        {
            room = null;
            return;
        }
        Report(Player(), PLAYER_STATUS.DISCONNECT);
        if (watcher is null or { IsDone: true })
            watcher = Run(ObservableReconnectAndJoinRoom);
    }

    /// <summary>Applies news of the room and its players, and tells the subscribers.</summary>
    void Follow(RoomNews news)
    {
        if (room is not { } here)
            return;
        var leaving = news is PlayerGone(var gone) ? here.Player(gone) : null;
        here.Hear(news);
        switch (news)
        {
            case RoomChanged(var changed):
                roomProperties.OnNext(changed);
                break;
            case PlayerChanged(var number, var changed):
                playerProperties.OnNext((here.Player(number), changed));
                break;
            case PlayerJoined(var player):
                playerConnected.OnNext(player);
                Report(player, PLAYER_STATUS.CONNECT);
                break;
            case PlayerGone when leaving is not null:
                playerDisconnected.OnNext(leaving);
                Report(leaving, PLAYER_STATUS.DISCONNECTED);
                break;
            case PlayerAway(var number):
                Report(here.Player(number), PLAYER_STATUS.DISCONNECT);
                break;
            case PlayerReturned(var number):
                Report(here.Player(number), PLAYER_STATUS.CONNECT);
                break;
        }
    }

    void Report(RoomPlayer? player, PLAYER_STATUS status)
    {
        if (player is not null)
            statusSubject.OnNext(new(player, status));
    }

    /// <summary>Tries to return to the room for as long as the service keeps the place. The room itself reports the return.</summary>
    async Task ObservableReconnectAndJoinRoom()
    {
        while (client is null)
        {
            await RealSeconds(SecondsBetweenTries);
            var line = Dial();
            try
            {
                if ((await Enter(line) ?? await For(line.Rejoin(room!.Name))) is not { } refusal)
                    continue;
                Stage.Log.Write("room", $"the place is gone: {refusal.Message}");
                GiveUp();
            }
            catch (Failure)
            {
                Hang(line);
            }
        }
    }

    /// <summary>The place in the room is lost.</summary>
    void GiveUp()
    {
        comesBack = false;
        Report(Player(), PLAYER_STATUS.DISCONNECTED);
        room = null;
    }
}
