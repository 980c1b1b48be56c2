namespace RoomRx;

/// <param name="sender">The number of the player who raised it.</param>
public readonly record struct RoomEvent(int code, int content, int sender);
