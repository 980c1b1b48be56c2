namespace RoomRx;

/// <summary>The line between the game and a room service: the relay of a server, or a room of this device alone.</summary>
public interface IRoomClient : IRoomService
{
    /// <summary>What happens in the room. It is heard on the stage's thread, in the order of the service.</summary>
    event Action<RoomNews>? Told;

    /// <summary>Opens the line; <see cref="IRoomService.Connect"/> comes next.</summary>
    /// <exception cref="ConnectRoomServiceException">Nobody answers there.</exception>
    Task Open(string address);

    /// <summary>Ends the line. <see cref="Disconnected"/> follows, as after a cut, unless there was none.</summary>
    void Close();
}
