using R3;

namespace RoomRx;

partial class RoomServiceManager
{
    readonly Subject<Unit> leftRoom = new();
    readonly Subject<Unit> disconnected = new();
    readonly Subject<RoomPlayer> playerConnected = new();
    readonly Subject<RoomPlayer> playerDisconnected = new();
    readonly Subject<RoomServiceStatus> statusSubject = new();
    readonly BehaviorSubject<(RoomPlayer? Player, RoomProperties Changed)> playerProperties = new((null, []));
    readonly BehaviorSubject<RoomProperties> roomProperties = new([]);

    IRoomClient? client;
    bool isInRoom;
    bool shouldReconnect;
    Routine? reconnection;

    /// <summary>The room that the player is in, even while the connection is cut and the player may come back.</summary>
    public Room? room { get; private set; }

    /// <summary>Reports whenever a player of the room, this one included, comes, goes or is cut off.</summary>
    public Observable<RoomServiceStatus> PlayerStatusChangedAsObservable() => statusSubject;

    public Observable<RoomPlayer> OnPlayerConnectedAsObservable() => playerConnected;

    public Observable<RoomPlayer> OnPlayerDisconnectedAsObservable() => playerDisconnected;

    /// <summary>Subscribers get the last change at once; its player is null before the first one.</summary>
    public Observable<(RoomPlayer? Player, RoomProperties Changed)> OnPlayerPropertieChangedAsObservable() => playerProperties;

    /// <summary>Subscribers get the last change at once.</summary>
    public Observable<RoomProperties> OnRoomPropertiesChangedAsObservable() => roomProperties;

    /// <summary>Fires once: the next time that the player leaves a room or is cut off from it.</summary>
    public Observable<Unit> LeftRoomAsObservable() => leftRoom.Take(1);

    public Observable<Unit> OnDisconnected() => disconnected;

    protected override void OnDestroy() => client?.Dispose();

    /// <summary>Any earlier client must be closed already: this doesn't do it.</summary>
    IRoomClient UseNewClient() => Use(CreateClient());

    IRoomClient Use(IRoomClient connection)
    {
        client = connection;
        connection.NewsReceived += news =>
        {
            // News from an old connection is about a room that has been left.
            if (connection == client)
                HandleNews(news);
        };
        return connection;
    }

    /// <summary>Ends the connection, if it is still the one in use.</summary>
    void DropConnection(IRoomClient? connection)
    {
        if (connection is not null && connection == client)
            HandleNews(new Disconnected("We have left."));
    }

    /// <summary>From now on the end of the connection is intended, and nothing reconnects.</summary>
    void StopReconnecting()
    {
        shouldReconnect = false;
        reconnection?.Stop();
        reconnection = null;
    }

    void HandleNews(RoomNews news)
    {
        switch (news)
        {
            case RoomEntered entered:
                HandleEntry(entered);
                break;
            case RoomCalled called:
                Receive(called);
                break;
            case RoomLeft:
                StopReconnecting();
                HandleExit();
                break;
            case PlayerReplaced:
                HandleRoomLost();
                break;
            case Disconnected(var cause):
                Stage.Log.Write("room", $"disconnected: {cause}");
                HandleDisconnect();
                break;
            default:
                ApplyNews(news);
                break;
        }
    }

    void HandleEntry(RoomEntered entered)
    {
        isInRoom = shouldReconnect = true;
        if (room?.Name == entered.Name)
        {
            foreach (var missed in room.GetMissedNews(entered))
                ApplyNews(missed);
            return;
        }
        room = new(entered, ownProperties);
        playerProperties.OnNext((null, []));
        roomProperties.OnNext([]);
    }

    void HandleExit()
    {
        if (!isInRoom)
            return;
        isInRoom = false;
        if (!shouldReconnect)
            room = null;
        leftRoom.OnNext(default);
    }

    void HandleDisconnect()
    {
        client!.Dispose();
        client = null;
        HandleExit();
        disconnected.OnNext(default);
        if (!shouldReconnect)
        {
            room = null;
            return;
        }
        if (reconnection is null or { IsDone: true })
            reconnection = Run(Reconnect);
        Report(Player(), PLAYER_STATUS.DISCONNECT); // last: whoever hears of it may leave the room, which ends the attempts to return
    }

    /// <summary>Applies news of the room and its players, and tells the subscribers.</summary>
    void ApplyNews(RoomNews news)
    {
        if (room is not { } currentRoom)
            return;
        var leaving = news is PlayerLeft(var gone) ? currentRoom.Player(gone) : null;
        currentRoom.Apply(news);
        switch (news)
        {
            case RoomChanged(var changed):
                roomProperties.OnNext(changed);
                break;
            case PlayerChanged(var number, var changed):
                playerProperties.OnNext((currentRoom.Player(number), changed));
                break;
            case PlayerJoined(var player):
                playerConnected.OnNext(player);
                Report(player, PLAYER_STATUS.CONNECT);
                break;
            case PlayerLeft when leaving is not null:
                playerDisconnected.OnNext(leaving);
                Report(leaving, PLAYER_STATUS.DISCONNECTED);
                break;
            case PlayerDisconnected(var number):
                Report(currentRoom.Player(number), PLAYER_STATUS.DISCONNECT);
                break;
            case PlayerReconnected(var number):
                Report(currentRoom.Player(number), PLAYER_STATUS.CONNECT);
                break;
        }
    }

    void Report(RoomPlayer? player, PLAYER_STATUS status)
    {
        if (player is not null)
            statusSubject.OnNext(new(player, status));
    }

    /// <summary>Tries to return to the room for as long as the service keeps the place. The room itself reports the return.</summary>
    async Task Reconnect()
    {
        while (client is null)
        {
            await RealSeconds(RetryDelay);
            var connection = UseNewClient();
            try
            {
                if ((await OpenConnection(connection) ?? await For(connection.Rejoin(room!.Name))) is not { } refusal)
                    continue;
                Stage.Log.Write("room", $"the place is gone: {refusal.Message}");
                HandleRoomLost();
            }
            catch (Failure)
            {
                DropConnection(connection);
            }
        }
    }

    /// <summary>The place in the room is lost.</summary>
    void HandleRoomLost()
    {
        shouldReconnect = false;
        Report(Player(), PLAYER_STATUS.DISCONNECTED);
        room = null;
    }
}
