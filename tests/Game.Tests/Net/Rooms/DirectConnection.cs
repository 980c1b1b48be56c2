using Morvesk.Server;
using RoomRx;

namespace Morvesk.Tests;

/// <summary>A connection to the rooms of a server in the same process.</summary>
sealed class DirectConnection(Guest guest, Rooms rooms) : IRoomClient, IPlayerConnection
{
    RoomService? service;

    public event Action<RoomNews>? NewsReceived;

    public Task Open(string address)
    {
        if (guest.IsDisconnected)
            return Task.FromException(new ConnectRoomServiceException("cut"));
        service = rooms.Connect(this);
        return Task.CompletedTask;
    }

    public Task<RoomRefusal?> Connect(RoomLogin login) => Invoke(service => service.Connect(login));
    public Task<RoomRefusal?> Create(RoomProperties properties) => Invoke(service => service.Create(properties));
    public Task<RoomRefusal?> Join(string room) => Invoke(service => service.Join(room));
    public Task<RoomRefusal?> Rejoin(string room) => Invoke(service => service.Rejoin(room));
    public Task Leave() => Invoke(service => service.Leave());
    public Task SetPlayerProperties(RoomProperties properties) => Invoke(service => service.SetPlayerProperties(properties));
    public Task SetRoomProperties(RoomProperties properties) => Invoke(service => service.SetRoomProperties(properties));
    public Task<bool> Call(RoomCall call) => guest.DropsCall(call) ? Task.FromResult(true) : Invoke(service => service.Call(call));
    public Task Remove(int player) => Invoke(service => service.Remove(player));
    public Task ClearBuffer() => Invoke(service => service.ClearBuffer());

    /// <summary>Both ends notice it at once.</summary>
    public void Disconnect()
    {
        if (Interlocked.Exchange(ref service, null) is not { } ended)
            return;
        ended.HandleDisconnect();
        guest.Incoming.Send(() => NewsReceived?.Invoke(new Disconnected("cut")));
    }

    public void Dispose() => Interlocked.Exchange(ref service, null)?.HandleDisconnect();

    void IPlayerConnection.Send(RoomNews news) => guest.Incoming.Send(() => NewsReceived?.Invoke(news));

    void IPlayerConnection.Close() => guest.Incoming.Send(Disconnect);

    Task Invoke(Func<IRoomService, Task> request) => Invoke(async service =>
    {
        await request(service);
        return true;
    });

    Task<T> Invoke<T>(Func<IRoomService, Task<T>> request)
    {
        var answer = new TaskCompletionSource<T>();
        guest.Outgoing.Send(() =>
        {
            if (service is null)
                answer.SetException(new ConnectRoomServiceException("cut"));
            else
                answer.SetResult(request(service).Result); // nothing waits in there
        });
        return answer.Task;
    }
}
