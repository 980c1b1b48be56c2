namespace RoomRx;

/// <summary>
/// One connection between the game and a room service: the relay of a server, or a room of this device alone. It is used once. A request
/// over a connection that is cut throws a <see cref="ConnectRoomServiceException"/>.
/// </summary>
public interface IRoomClient : IRoomService, IDisposable
{
    /// <summary>
    /// Reports everything that happens in the room, in the service's order and on the stage's thread. After <see cref="Disconnected"/>
    /// nothing more comes; disposing of the connection raises nothing.
    /// </summary>
    event Action<RoomNews>? NewsReceived;

    /// <summary>Opens the connection; <see cref="IRoomService.Connect"/> comes next.</summary>
    /// <param name="address">Where the service is; a room of this device needs none.</param>
    Task Open(string address);
}
