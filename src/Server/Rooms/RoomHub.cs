using Microsoft.AspNetCore.SignalR;
using RoomRx;

namespace Morvesk.Server;

/// <summary>Connects players to the rooms over the network. It contains no logic.</summary>
sealed class RoomHub(Rooms rooms) : Hub
{
    IRoomService Service => (RoomService)Context.Items[typeof(RoomService)]!;

    public override Task OnConnectedAsync()
    {
        var connection = new SignalRConnection(Clients.Caller, Context.Abort);
        Context.Items[typeof(RoomService)] = rooms.Connect(connection);
        Context.Items[typeof(SignalRConnection)] = connection;
        return Task.CompletedTask;
    }

    public override Task OnDisconnectedAsync(Exception? error)
    {
        ((RoomService)Service).HandleDisconnect();
        ((SignalRConnection)Context.Items[typeof(SignalRConnection)]!).Dispose();
        return Task.CompletedTask;
    }

    public Task<RoomRefusal?> Connect(RoomLogin login) => Service.Connect(login);
    public Task<RoomRefusal?> Create(RoomProperties properties) => Service.Create(properties);
    public Task<RoomRefusal?> Join(string room) => Service.Join(room);
    public Task<RoomRefusal?> Rejoin(string room) => Service.Rejoin(room);
    public Task Leave() => Service.Leave();
    public Task SetPlayerProperties(RoomProperties properties) => Service.SetPlayerProperties(properties);
    public Task SetRoomProperties(RoomProperties properties) => Service.SetRoomProperties(properties);
    public Task<bool> Call(RoomCall call) => Service.Call(call);
    public Task Remove(int player) => Service.Remove(player);
    public Task ClearBuffer() => Service.ClearBuffer();
}
