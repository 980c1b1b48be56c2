namespace RoomRx;

/// <summary>
/// What a room service offers one player over one connection. The relay's hub has these methods, and so does every client through which
/// the game reaches a room; names and arguments on the wire are those of the methods.
/// </summary>
/// <remarks>
/// A return value only says whether the request was accepted. The outcome arrives as <see cref="RoomNews"/>, even for the caller: news
/// arrives in order, return values don't.
/// </remarks>
public interface IRoomService
{
    /// <summary>Must be the first call on every connection. A player's new connection replaces the old one.</summary>
    /// <returns>Null if the player is admitted.</returns>
    Task<RoomRefusal?> Connect(RoomLogin login);

    /// <summary>Opens a room for two, which the service names. <see cref="RoomEntered"/> follows.</summary>
    Task<RoomRefusal?> Create(RoomProperties properties);

    /// <summary><see cref="RoomEntered"/> follows, then the buffered calls.</summary>
    Task<RoomRefusal?> Join(string room);

    /// <summary>
    /// Returns to the place kept for a player who was disconnected. <see cref="RoomEntered"/> follows, then all buffered calls in
    /// their order, then <see cref="PlayerReconnected"/>. The player's properties are those from this connection's login, so changes made
    /// while away count: the others are told what has changed.
    /// </summary>
    Task<RoomRefusal?> Rejoin(string room);

    /// <summary>Gives up the place at once. <see cref="RoomLeft"/> follows.</summary>
    Task Leave();

    /// <summary>Replaces the player's properties, also before entering a room. The others are told what has changed.</summary>
    Task SetPlayerProperties(RoomProperties properties);

    /// <summary>Replaces the room's properties. Only for the master, and not during a battle.</summary>
    Task SetRoomProperties(RoomProperties properties);

    /// <summary>Sends a call to the players of the room, by default also back to the sender.</summary>
    /// <returns>False if the call was refused; repeating it won't help.</returns>
    Task<bool> Call(RoomCall call);

    /// <summary>Removes another player from the room. Only for the master, and not during a battle.</summary>
    Task Remove(int player);

    /// <summary>Deletes the buffered calls. Only for the master, and not during a battle.</summary>
    Task ClearBuffer();
}
