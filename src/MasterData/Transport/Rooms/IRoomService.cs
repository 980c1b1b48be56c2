namespace RoomRx;

/// <summary>
/// What a room service does for one player over one line. The relay's hub has these methods, and so has each form in which the game
/// reaches a room; names and arguments on the wire are theirs.
/// </summary>
/// <remarks>
/// An answer only says whether the request was taken. What came of it arrives as <see cref="RoomNews"/>, also for whoever asked: news
/// keep their order, answers don't.
/// </remarks>
public interface IRoomService
{
    /// <summary>Comes first on every line. A new line of a player replaces his old one.</summary>
    /// <returns>None when the player is welcome.</returns>
    Task<RoomRefusal?> Connect(RoomLogin login);

    /// <summary>Opens a room for two, whose name the service makes. <see cref="RoomEntered"/> follows.</summary>
    Task<RoomRefusal?> Create(RoomTable properties);

    /// <summary><see cref="RoomEntered"/> follows, then the buffered calls.</summary>
    Task<RoomRefusal?> Join(string room);

    /// <summary>
    /// Takes back the place that is kept for a player whose line was cut. <see cref="RoomEntered"/> follows, then all buffered calls in
    /// their order, then <see cref="PlayerReturned"/>. His table is the one of this line's login, so what he has set while he was away
    /// counts: the others hear what has changed.
    /// </summary>
    Task<RoomRefusal?> Rejoin(string room);

    /// <summary>Gives the place up at once. <see cref="RoomLeft"/> follows.</summary>
    Task Leave();

    /// <summary>Replaces the player's table; it may be set before he is in a room. The others hear what has changed.</summary>
    Task SetPlayerProperties(RoomTable properties);

    /// <summary>Replaces the table of the room. For the master only, and not during a battle.</summary>
    Task SetRoomProperties(RoomTable properties);

    /// <summary>Calls the players of the room.</summary>
    /// <returns>False when the call was refused: the same one will never be taken.</returns>
    Task<bool> Call(RoomCall call);

    /// <summary>Sends another player out of the room. For the master only, and not during a battle.</summary>
    Task Remove(int player);

    /// <summary>Forgets the buffered calls. For the master only, and not during a battle.</summary>
    Task ClearBuffer();
}
