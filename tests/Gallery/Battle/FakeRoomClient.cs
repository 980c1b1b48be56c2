using RoomRx;

namespace Morvesk.Gallery;

/// <summary>A room whose other player is made up, accepts everything, and does as told.</summary>
/// <param name="guest">None for an empty place.</param>
public sealed class FakeRoomClient(RoomPlayer? guest) : IRoomClient
{
    const int Me = 1;

    RoomPlayer player = new(Me, "", []);
    RoomProperties roomProperties = [];

    public event Action<RoomNews>? NewsReceived;

    /// <summary>What the player has called so far.</summary>
    public List<RoomCall> SentCalls { get; } = [];

    /// <summary>Whether the room still keeps the operations of a battle.</summary>
    public bool KeepsBattle { get; set; }

    /// <summary>Whether the server has stopped.</summary>
    public bool IsDown { private get; set; }

    public void Receive(RoomNews news) => NewsReceived?.Invoke(news);

    public Task Open(string address) => IsDown ? Task.FromException(new ConnectRoomServiceException("refused")) : Task.CompletedTask;

    public Task<RoomRefusal?> Connect(RoomLogin login)
    {
        player = new(Me, login.Name, login.Properties);
        return Task.FromResult<RoomRefusal?>(null);
    }

    public Task<RoomRefusal?> Create(RoomProperties properties)
    {
        roomProperties = properties;
        Receive(new RoomEntered("shown", Me, Me, properties, guest is null ? [player] : [player, guest]));
        return Task.FromResult<RoomRefusal?>(null);
    }

    public Task<RoomRefusal?> Join(string room) => Create(roomProperties);

    public Task<RoomRefusal?> Rejoin(string room) => Create(roomProperties);

    public Task Leave()
    {
        Receive(new RoomLeft());
        return Task.CompletedTask;
    }

    public Task SetPlayerProperties(RoomProperties properties) => Task.CompletedTask;

    public Task SetRoomProperties(RoomProperties properties)
    {
        Receive(new RoomChanged(properties));
        return Task.CompletedTask;
    }

    public Task<bool> Call(RoomCall call)
    {
        SentCalls.Add(call);
        return Task.FromResult(true);
    }

    public Task Remove(int number)
    {
        Receive(new PlayerLeft(number));
        return Task.CompletedTask;
    }

    public Task ClearBuffer()
    {
        KeepsBattle = false;
        return Task.CompletedTask;
    }

    public void Dispose()
    {
    }
}
