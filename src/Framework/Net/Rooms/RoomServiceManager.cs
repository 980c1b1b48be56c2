using Morvesk;

namespace RoomRx;

/// <summary>
/// The way into rooms, in which players meet and fight. A battle against the computer has a room too, without a server, so that all
/// battles send and receive their operations alike.
/// </summary>
public sealed partial class RoomServiceManager(Node node) : SingletonComponent<RoomServiceManager>(node)
{
    public const string GameVersion = "0.0.5";

    const int Tries = 3;
    const float SecondsBetweenTries = 1;
    const float Patience = 10;

    readonly RoomTable properties = [];
    RoomServiceSetting? setting;
    RoomServiceSetting used = new();

    /// <summary>Creates the connection to the service.</summary>
    public Func<IRoomClient> NewClient { private get; set; } = () => new RelayClient(node.Stage);

    /// <summary>Whether there is a connection, even to a room without a server.</summary>
    public bool IsConnected => client is not null;

    /// <summary>Whether the last battle was decided by a lost connection. The next room that opens resets it.</summary>
    public bool IsDisconnectResult { get; set; }

    public bool IsMasterClient => room is { } here && here.Master == here.Me;

    /// <summary>This device's player.</summary>
    public RoomPlayer Player() => room?.Player(room.Me) ?? new(0, used.userName, properties);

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
            catch (Failure failure) when (attempt < Tries)
            {
                Stage.Log.Write("room", $"no connection: {failure.Message}");
                await RealSeconds(SecondsBetweenTries);
            }
        }
    }

    public async Task<Room> CreateRoomAsync(RoomTable table)
    {
        await ConnectAsync();
        return await ObservableCreateRoom(table);
    }

    /// <summary>Joins the room of the settings.</summary>
    public async Task<Room> JoinRoomAsync()
    {
        await ConnectAsync();
        return await ObservableJoinRoom(setting!.roomId);
    }

    /// <summary>Opens a room for two.</summary>
    /// <exception cref="RoomTimeoutException">The room did not open in time. A refusal by the service ends like this too.</exception>
    public async Task<Room> ObservableCreateRoom(RoomTable table)
    {
        if (client is null || room is not null)
        {
            await NextFrame;
            throw new Failure("CreateRoomCoroutine failed.");
        }
        Send(async line =>
        {
            if (await For(line.Create(new(table))) is { } refusal)
                Stage.Log.Write("room", $"no room: {refusal.Message}");
        });
        if (!await Soon(Patience, () => room is not null))
            throw new RoomTimeoutException("Opening a room");
        return room!;
    }

    /// <exception cref="RoomJoinException">The service does not let the player in.</exception>
    public async Task<Room> ObservableJoinRoom(string roomId)
    {
        if (client is not { } line)
        {
            await NextFrame;
            throw new Failure("ruvanet nerworking is not connected");
        }
        if (room is not null)
        {
            await NextFrame;
            throw new Failure("JoinRoom failed.");
        }
        if (await For(line.Join(roomId)) is { } refusal)
            throw new RoomJoinException(refusal);
        await Until(() => room is not null || client != line);
        return room ?? throw new ConnectRoomServiceException("The line was cut.");
    }

    /// <summary>Leaves the room and ends the connection, in the next frame.</summary>
    public void RoomServiceDisconnect()
    {
        StayAway();
        OpReset();
        if (client is { } line)
            _ = Run(() => Leave(line));
        else
            room = null;
    }

    /// <summary>Enters a room without a server. It is ready at once.</summary>
    public void offlineMode()
    {
        StayAway();
        OpReset();
        Hang(client);
        properties.Clear();
        properties[RoomTable.OwnerId] = DATA.common?.uid ?? "";
        var offline = new OfflineRoom();
        Use(offline);
        offline.Connect(Login());
        offline.Create([]);
    }

    /// <summary>Changes one of the player's properties.</summary>
    public void SetPlayerProperty(string key, RoomValue value)
    {
        properties[key] = value;
        // Sent first: subscribers here may send more, which the others must get afterwards.
        if (room is not null)
            Send(line => line.SetPlayerProperties(new(properties)));
        playerProperties.OnNext((Player(), new() { [key] = value }));
    }

    async Task ConnectRoomService(RoomServiceSetting setting)
    {
        if (client is not null)
        {
            RoomServiceDisconnect();
            await Until(() => client is null);
        }
        used = setting;
        properties.Clear();
        foreach (var (key, value) in setting.playerValues)
            properties[key] = value;

        var line = Dial();
        try
        {
            if (await Enter(line) is { } refusal)
                throw new Failure($"CustomAuthenticationFailed:{refusal.Message}");
        }
        catch (Failure)
        {
            Hang(line);
            throw;
        }
    }

    /// <summary>Opens a connection and identifies the player.</summary>
    async Task<RoomRefusal?> Enter(IRoomClient line)
    {
        RoomRefusal? refusal = null;
        var entering = Run(async () =>
        {
            await For(line.Open(used.serverUrl));
            refusal = await For(line.Connect(Login()));
        });
        if (await Within(Patience, entering))
            return refusal;
        entering.Stop();
        throw new RoomTimeoutException("Connecting");
    }

    RoomLogin Login() => new(used.authValues.GetValueOrDefault("token", ""), GameVersion, used.userName, new(properties));

    async Task Leave(IRoomClient line)
    {
        await NextFrame;
        try
        {
            if (line == client && isInside)
                await For(line.Leave());
        }
        catch (ConnectRoomServiceException)
        {
            // The connection is cut already; the service gives up the place by itself.
        }
        Hang(line);
    }

    /// <summary>Sends a request that needs no answer. Without a connection it is dropped.</summary>
    void Send(Func<IRoomClient, Task> request)
    {
        if (client is { } line)
            _ = Run(async () =>
            {
                try
                {
                    await For(request(line));
                }
                catch (ConnectRoomServiceException failure)
                {
                    Stage.Log.Write("room", $"not sent: {failure.Message}");
                }
            });
    }

    /// <summary>Whether the condition comes true in time.</summary>
    async Task<bool> Soon(float seconds, Func<bool> condition)
    {
        var end = Stage.Clock.RealNow + seconds;
        await Until(() => condition() || Stage.Clock.RealNow >= end);
        return condition();
    }
}
