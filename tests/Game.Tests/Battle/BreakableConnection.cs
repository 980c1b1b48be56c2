using RoomRx;

namespace Morvesk.Tests;

/// <summary>A connection to the relay of a real server that a test can cut.</summary>
sealed class BreakableConnection(RelayClient client, Func<bool> isCut) : IRoomClient
{
    public event Action<RoomNews>? NewsReceived
    {
        add => client.NewsReceived += value;
        remove => client.NewsReceived -= value;
    }

    public Task Open(string address) => isCut() ? Task.FromException(new ConnectRoomServiceException("cut")) : client.Open(address);
    public Task<RoomRefusal?> Connect(RoomLogin login) => client.Connect(login);
    public Task<RoomRefusal?> Create(RoomProperties properties) => client.Create(properties);
    public Task<RoomRefusal?> Join(string room) => client.Join(room);
    public Task<RoomRefusal?> Rejoin(string room) => client.Rejoin(room);
    public Task Leave() => client.Leave();
    public Task SetPlayerProperties(RoomProperties properties) => client.SetPlayerProperties(properties);
    public Task SetRoomProperties(RoomProperties properties) => client.SetRoomProperties(properties);
    public Task<bool> Call(RoomCall call) => client.Call(call);
    public Task Remove(int player) => client.Remove(player);
    public Task ClearBuffer() => client.ClearBuffer();

    /// <summary>Both ends notice it soon.</summary>
    public void Dispose() => client.Dispose();
}
