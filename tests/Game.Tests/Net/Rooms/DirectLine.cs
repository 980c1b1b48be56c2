using Morvesk.Server;
using RoomRx;

namespace Morvesk.Tests;

/// <summary>A line to the rooms of a server in the same process.</summary>
sealed class DirectLine(Guest guest, Rooms rooms) : IRoomClient, ILine
{
    Visitor? visitor;

    public event Action<RoomNews>? Told;

    public Task Open(string address)
    {
        if (guest.IsCut)
            return Task.FromException(new ConnectRoomServiceException("cut"));
        visitor = rooms.Enter(this);
        return Task.CompletedTask;
    }

    public Task<RoomRefusal?> Connect(RoomLogin login) => Ask(service => service.Connect(login));
    public Task<RoomRefusal?> Create(RoomTable properties) => Ask(service => service.Create(properties));
    public Task<RoomRefusal?> Join(string room) => Ask(service => service.Join(room));
    public Task<RoomRefusal?> Rejoin(string room) => Ask(service => service.Rejoin(room));
    public Task Leave() => Ask(service => service.Leave());
    public Task SetPlayerProperties(RoomTable properties) => Ask(service => service.SetPlayerProperties(properties));
    public Task SetRoomProperties(RoomTable properties) => Ask(service => service.SetRoomProperties(properties));
    public Task<bool> Call(RoomCall call) => guest.Loses(call) ? Task.FromResult(true) : Ask(service => service.Call(call));
    public Task Remove(int player) => Ask(service => service.Remove(player));
    public Task ClearBuffer() => Ask(service => service.ClearBuffer());

    /// <summary>Both ends notice it at once.</summary>
    public void Cut()
    {
        if (Interlocked.Exchange(ref visitor, null) is not { } ended)
            return;
        ended.Cut();
        guest.Down.Send(() => Told?.Invoke(new Disconnected("cut")));
    }

    public void Dispose() => Interlocked.Exchange(ref visitor, null)?.Cut();

    void ILine.Tell(RoomNews news) => guest.Down.Send(() => Told?.Invoke(news));

    void ILine.Close() => guest.Down.Send(Cut);

    Task Ask(Func<IRoomService, Task> request) => Ask(async service =>
    {
        await request(service);
        return true;
    });

    Task<T> Ask<T>(Func<IRoomService, Task<T>> request)
    {
        var answer = new TaskCompletionSource<T>();
        guest.Up.Send(() =>
        {
            if (visitor is null)
                answer.SetException(new ConnectRoomServiceException("cut"));
            else
                answer.SetResult(request(visitor).Result); // nothing waits in there
        });
        return answer.Task;
    }
}
