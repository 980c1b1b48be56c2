using RoomRx;

namespace Morvesk.Tests;

/// <summary>A connection to the relay of a real server that a test can cut.</summary>
sealed class BreakableLine(RelayClient line, Func<bool> isCut) : IRoomClient
{
    public event Action<RoomNews>? NewsReceived
    {
        add => line.NewsReceived += value;
        remove => line.NewsReceived -= value;
    }

    public Task Open(string address) => isCut() ? Task.FromException(new ConnectRoomServiceException("cut")) : line.Open(address);
    public Task<RoomRefusal?> Connect(RoomLogin login) => line.Connect(login);
    public Task<RoomRefusal?> Create(RoomProperties properties) => line.Create(properties);
    public Task<RoomRefusal?> Join(string room) => line.Join(room);
    public Task<RoomRefusal?> Rejoin(string room) => line.Rejoin(room);
    public Task Leave() => line.Leave();
    public Task SetPlayerProperties(RoomProperties properties) => line.SetPlayerProperties(properties);
    public Task SetRoomProperties(RoomProperties properties) => line.SetRoomProperties(properties);
    public Task<bool> Call(RoomCall call) => line.Call(call);
    public Task Remove(int player) => line.Remove(player);
    public Task ClearBuffer() => line.ClearBuffer();

    /// <summary>Both ends notice it soon.</summary>
    public void Dispose() => line.Dispose();
}
