using R3;

namespace RoomRx;

/// <summary>Everything that players settle in a room before the battle.</summary>
partial class RoomServiceManager
{
    const string ReceiveEvent = "Event";

    readonly Subject<RoomEvent> events = new();

    /// <summary>Events from all players, this one included.</summary>
    public Observable<RoomEvent> RoomServiceEventAsObservable() => events;

    /// <summary>Tells something to all players of the room.</summary>
    public void SendEventToAll(int code, int content) => Send(connection => connection.Call(new(ReceiveEvent, [code, content])));

    /// <summary>Changes one of the room's properties. Only its master may.</summary>
    public void SetRoomProperty(string key, RoomValue value)
    {
        if (room is not { } currentRoom)
            return;
        // Applied here at once: the next change sends the whole table, and must not take this one back.
        currentRoom.Properties[key] = value;
        Send(connection => connection.SetRoomProperties(new(currentRoom.Properties)));
    }

    /// <summary>Sends a player out of the room. Only its master may.</summary>
    public void CloseConnection(string uid)
    {
        foreach (var player in GetPPlayerInfos().Where(player => player.UID == uid))
            Send(connection => connection.Remove(player.Number));
    }

    /// <summary>Clears the calls that the room keeps, so that later players don't get them. Only its master may.</summary>
    public void ClearCallHistory() => Send(connection => connection.ClearBuffer());

    /// <summary>Leaves the room and stays connected, to try another one.</summary>
    public async Task LeaveRoom()
    {
        StopReconnecting();
        if (isInRoom)
            await For(client!.Leave());
        await Until(() => !isInRoom);
    }
}
