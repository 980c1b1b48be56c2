namespace RoomRx;

/// <summary>A room for the player alone, without a server. A request returns after its news, such as the player's own call, has arrived.</summary>
public sealed class OfflineRoom : IRoomClient
{
    const int Me = 1;

    static readonly Task<RoomRefusal?> Welcome = Task.FromResult<RoomRefusal?>(null);
    static readonly Task<bool> Taken = Task.FromResult(true);

    RoomPlayer player = new(Me, "", []);

    public event Action<RoomNews>? Told;

    public Task Open(string address) => Task.CompletedTask;

    public Task<RoomRefusal?> Connect(RoomLogin login)
    {
        player = new(Me, login.Name, login.Properties);
        return Welcome;
    }

    public Task<RoomRefusal?> Create(RoomTable properties)
    {
        Told?.Invoke(new RoomEntered("offline", Me, Me, properties, [player]));
        return Welcome;
    }

    public Task<RoomRefusal?> Join(string room) => Create([]);

    public Task<RoomRefusal?> Rejoin(string room) => Create([]);

    public Task Leave() => Tell(new RoomLeft());

    public Task SetPlayerProperties(RoomTable properties)
    {
        player = player with { Properties = properties };
        return Task.CompletedTask;
    }

    public Task SetRoomProperties(RoomTable properties) => Tell(new RoomChanged(properties));

    public Task<bool> Call(RoomCall call)
    {
        if (call.ToAll)
            Told?.Invoke(new RoomCalled(Me, player.UID, call));
        return Taken;
    }

    public Task Remove(int number) => Task.CompletedTask;

    public Task ClearBuffer() => Task.CompletedTask;

    public void Dispose()
    {
    }

    Task Tell(RoomNews news)
    {
        Told?.Invoke(news);
        return Task.CompletedTask;
    }
}
