using Microsoft.AspNetCore.SignalR;
using RoomRx;

namespace Morvesk.Server;

/// <summary>Connects players to the rooms over the network. It contains no logic.</summary>
sealed class RoomHub(Rooms rooms) : Hub
{
    IRoomService Visitor => (Visitor)Context.Items[typeof(Visitor)]!;

    public override Task OnConnectedAsync()
    {
        var line = new HubLine(Clients.Caller, Context.Abort);
        Context.Items[typeof(Visitor)] = rooms.Enter(line);
        Context.Items[typeof(HubLine)] = line;
        return Task.CompletedTask;
    }

    public override Task OnDisconnectedAsync(Exception? error)
    {
        ((Visitor)Visitor).Cut();
        ((HubLine)Context.Items[typeof(HubLine)]!).Dispose();
        return Task.CompletedTask;
    }

    public Task<RoomRefusal?> Connect(RoomLogin login) => Visitor.Connect(login);
    public Task<RoomRefusal?> Create(RoomTable properties) => Visitor.Create(properties);
    public Task<RoomRefusal?> Join(string room) => Visitor.Join(room);
    public Task<RoomRefusal?> Rejoin(string room) => Visitor.Rejoin(room);
    public Task Leave() => Visitor.Leave();
    public Task SetPlayerProperties(RoomTable properties) => Visitor.SetPlayerProperties(properties);
    public Task SetRoomProperties(RoomTable properties) => Visitor.SetRoomProperties(properties);
    public Task<bool> Call(RoomCall call) => Visitor.Call(call);
    public Task Remove(int player) => Visitor.Remove(player);
    public Task ClearBuffer() => Visitor.ClearBuffer();
}
