namespace RoomRx;

/// <summary>A room for the player alone, without a server. A request returns after its news, such as the player's own call, has arrived.</summary>
public sealed class OfflineRoom : IRoomClient
{
    const int Me = 1;

    static readonly Task<RoomRefusal?> Accepted = Task.FromResult<RoomRefusal?>(null);
    static readonly Task<bool> CallAccepted = Task.FromResult(true);

    RoomPlayer player = new(Me, "", []);

    public event Action<RoomNews>? NewsReceived;

    public Task Open(string address) => Task.CompletedTask;

    public Task<RoomRefusal?> Connect(RoomLogin login)
    {
        player = new(Me, login.Name, login.Properties);
        return Accepted;
    }

    public Task<RoomRefusal?> Create(RoomProperties properties)
    {
        NewsReceived?.Invoke(new RoomEntered("offline", Me, Me, properties, [player]));
        return Accepted;
    }

    public Task<RoomRefusal?> Join(string room) => Create([]);

    public Task<RoomRefusal?> Rejoin(string room) => Create([]);

    public Task Leave() => Report(new RoomLeft());

    public Task SetPlayerProperties(RoomProperties properties)
    {
        player = player with { Properties = properties };
        return Task.CompletedTask;
    }

    public Task SetRoomProperties(RoomProperties properties) => Report(new RoomChanged(properties));

    public Task<bool> Call(RoomCall call)
    {
        if (call.ToAll)
            NewsReceived?.Invoke(new RoomCalled(Me, player.UID, call));
        return CallAccepted;
    }

    public Task Remove(int number) => Task.CompletedTask;

    public Task ClearBuffer() => Task.CompletedTask;

    public void Dispose()
    {
    }

    Task Report(RoomNews news)
    {
        NewsReceived?.Invoke(news);
        return Task.CompletedTask;
    }
}
