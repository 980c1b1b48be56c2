using RoomRx;

namespace Morvesk.Tests;

/// <summary>A connection whose other end is played by the test.</summary>
sealed class ScriptedConnection : IRoomClient
{
    public event Action<RoomNews>? NewsReceived;

    /// <summary>Nobody answers.</summary>
    public bool IsDead { get; init; }

    /// <summary>What is answered to whoever wants to enter a room.</summary>
    public RoomRefusal? Refusal { get; set; }

    public RoomProperties PlayerProperties { get; private set; } = [];

    public List<RoomCall> SentCalls { get; } = [];

    public void Receive(params RoomNews[] news) => Array.ForEach(news, item => NewsReceived?.Invoke(item));

    public async Task Open(string address)
    {
        if (!IsDead)
            return;
        await Task.Yield(); // a real connection fails in the middle of a frame, too
        throw new ConnectRoomServiceException("dead");
    }

    public Task<RoomRefusal?> Connect(RoomLogin login)
    {
        PlayerProperties = login.Properties;
        return Task.FromResult<RoomRefusal?>(null);
    }

    public Task<RoomRefusal?> Create(RoomProperties properties) => Task.FromResult(Refusal);

    public Task<RoomRefusal?> Join(string room) => Task.FromResult(Refusal);

    public Task<RoomRefusal?> Rejoin(string room) => Task.FromResult(Refusal);

    public Task Leave()
    {
        Receive(new RoomLeft());
        return Task.CompletedTask;
    }

    public Task SetPlayerProperties(RoomProperties properties)
    {
        PlayerProperties = properties;
        return Task.CompletedTask;
    }

    public Task SetRoomProperties(RoomProperties properties) => Task.CompletedTask;

    public Task<bool> Call(RoomCall call)
    {
        SentCalls.Add(call);
        return Task.FromResult(true);
    }

    public Task Remove(int player) => Task.CompletedTask;

    public Task ClearBuffer() => Task.CompletedTask;

    public void Dispose()
    {
    }
}
