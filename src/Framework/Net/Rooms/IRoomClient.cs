namespace RoomRx;

/// <summary>
/// One line between the game and a room service: the relay of a server, or a room of this device alone. It lives once. A request over a
/// line that is cut throws a <see cref="ConnectRoomServiceException"/>.
/// </summary>
public interface IRoomClient : IRoomService, IDisposable
{
    /// <summary>
    /// What happens in the room, in the order of the service, on the stage's thread. After <see cref="Disconnected"/> nothing more comes;
    /// whoever disposes of the line hears nothing of its end.
    /// </summary>
    event Action<RoomNews>? Told;

    /// <summary>Opens the line; <see cref="IRoomService.Connect"/> comes next.</summary>
    /// <param name="address">Where the service is; a room of this device needs none.</param>
    Task Open(string address);
}
