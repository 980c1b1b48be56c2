using Morvesk;

namespace RoomRx;

/// <summary>
/// The way into rooms, in which players meet and fight. A battle against the computer has a room too, without a server, so that all
/// battles send and receive their operations alike.
/// </summary>
public sealed partial class RoomServiceManager(Node node) : SingletonComponent<RoomServiceManager>(node)
{
    public const string GameVersion = "0.0.5";

    const int MaxAttempts = 3;
    const float RetryDelay = 1;
    const float Timeout = 10;

    readonly RoomProperties ownProperties = [];
    RoomServiceSetting? setting;
    RoomServiceSetting activeSetting = new();

    /// <summary>Creates the connection to the service.</summary>
    public Func<IRoomClient> CreateClient { private get; set; } = () => new RelayClient(node.Stage);

    /// <summary>Whether there is a connection, even to a room without a server. Already true while it is being opened.</summary>
    public bool IsConnected => client is not null;

    /// <summary>Whether the last battle was won because the opponent's connection was lost. The next room that opens resets it.</summary>
    public bool IsDisconnectResult { get; set; }

    public bool IsMasterClient => room is { } currentRoom && currentRoom.Master == currentRoom.Me;

    /// <summary>This device's player.</summary>
    public RoomPlayer Player() => room?.Player(room.Me) ?? new(0, activeSetting.userName, ownProperties);

    /// <summary>All players of the room.</summary>
    public IReadOnlyList<RoomPlayer> GetPPlayerInfos() => room?.Players ?? [];

    public void SetRoomServiceSetting(RoomServiceSetting setting) => this.setting = setting;

    /// <summary>Connects with the current settings, and leaves any earlier room.</summary>
    public async Task ConnectAsync()
    {
        if (setting is null)
        {
            await NextFrame;
            throw new Failure("RoomServiceSetting is null");
        }
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                await ConnectRoomService(setting);
                return;
            }
            catch (Failure failure) when (attempt < MaxAttempts)
            {
                Stage.Log.Write("room", $"no connection: {failure.Message}");
                await RealSeconds(RetryDelay);
            }
        }
    }

    public async Task<Room> CreateRoomAsync(RoomProperties properties)
    {
        await ConnectAsync();
        return await ObservableCreateRoom(properties);
    }

    /// <summary>Joins the room of the settings.</summary>
    public async Task<Room> JoinRoomAsync()
    {
        await ConnectAsync();
        return await ObservableJoinRoom(setting!.roomId);
    }

    /// <summary>Opens a room for two.</summary>
    /// <exception cref="RoomTimeoutException">The room did not open in time. A refusal by the service ends like this too.</exception>
    public async Task<Room> ObservableCreateRoom(RoomProperties properties)
    {
        if (client is null || room is not null)
        {
            await NextFrame;
            throw new Failure("CreateRoomCoroutine failed.");
        }
        Send(async connection =>
        {
            if (await For(connection.Create(new(properties))) is { } refusal)
                Stage.Log.Write("room", $"no room: {refusal.Message}");
        });
        if (!await WaitFor(Timeout, () => room is not null))
            throw new RoomTimeoutException("Opening a room");
        return room!;
    }

    /// <exception cref="RoomJoinException">The service does not let the player in.</exception>
    public async Task<Room> ObservableJoinRoom(string roomId)
    {
        if (client is not { } connection)
        {
            await NextFrame;
            throw new Failure("ruvanet nerworking is not connected");
        }
        if (room is not null)
        {
            await NextFrame;
            throw new Failure("JoinRoom failed.");
        }
        if (await For(connection.Join(roomId)) is { } refusal)
            throw new RoomJoinException(refusal);
        await Until(() => room is not null || client != connection);
        return room ?? throw new ConnectRoomServiceException("The line was cut.");
    }

    /// <summary>Leaves the room and ends the connection, in the next frame.</summary>
    public void RoomServiceDisconnect()
    {
        StopReconnecting();
        OpReset();
        if (client is { } connection)
            _ = Run(() => Leave(connection));
        else
            room = null;
    }

    /// <summary>Enters a room without a server. It is ready at once.</summary>
    public void offlineMode()
    {
        StopReconnecting();
        OpReset();
        DropConnection(client);
        ownProperties.Clear();
        ownProperties[RoomProperties.PlayerUid] = DATA.common?.uid ?? "";
        var offline = new OfflineRoom();
        Use(offline);
        offline.Connect(CreateLogin());
        offline.Create([]);
    }

    /// <summary>Changes one of the player's properties.</summary>
    public void SetPlayerProperty(string key, RoomValue value)
    {
        ownProperties[key] = value;
        // Sent first: subscribers here may send more, which the others must get afterwards.
        if (room is not null)
            Send(connection => connection.SetPlayerProperties(new(ownProperties)));
        playerProperties.OnNext((Player(), new() { [key] = value }));
    }

    async Task ConnectRoomService(RoomServiceSetting setting)
    {
        if (client is not null)
        {
            RoomServiceDisconnect();
            await Until(() => client is null);
        }
        activeSetting = setting;
        ownProperties.Clear();
        foreach (var (key, value) in setting.playerValues)
            ownProperties[key] = value;

        var connection = UseNewClient();
        try
        {
            if (await OpenConnection(connection) is { } refusal)
                throw new Failure($"CustomAuthenticationFailed:{refusal.Message}");
        }
        catch (Failure)
        {
            DropConnection(connection);
            throw;
        }
    }

    /// <summary>Opens a connection and identifies the player.</summary>
    async Task<RoomRefusal?> OpenConnection(IRoomClient connection)
    {
        RoomRefusal? refusal = null;
        var opening = Run(async () =>
        {
            await For(connection.Open(activeSetting.serverUrl));
            refusal = await For(connection.Connect(CreateLogin()));
        });
        if (await Within(Timeout, opening))
            return refusal;
        opening.Stop();
        throw new RoomTimeoutException("Connecting");
    }

    RoomLogin CreateLogin() => new(activeSetting.authValues.GetValueOrDefault("token", ""), GameVersion, activeSetting.userName, new(ownProperties));

    async Task Leave(IRoomClient connection)
    {
        await NextFrame;
        try
        {
            if (connection == client && isInRoom)
                await For(connection.Leave());
        }
        catch (ConnectRoomServiceException)
        {
            // The connection is cut already; the service gives up the place by itself.
        }
        DropConnection(connection);
    }

    /// <summary>Sends a request that needs no answer. Without a connection it is dropped.</summary>
    void Send(Func<IRoomClient, Task> request)
    {
        if (client is { } connection)
            _ = Run(async () =>
            {
                try
                {
                    await For(request(connection));
                }
                catch (ConnectRoomServiceException failure)
                {
                    Stage.Log.Write("room", $"not sent: {failure.Message}");
                }
            });
    }

    /// <summary>Whether the condition comes true in time.</summary>
    async Task<bool> WaitFor(float seconds, Func<bool> condition)
    {
        var end = Stage.Clock.RealNow + seconds;
        await Until(() => condition() || Stage.Clock.RealNow >= end);
        return condition();
    }
}
