namespace RoomRx;

public enum PLAYER_STATUS
{
    /// <summary>His line is cut, and he may come back.</summary>
    DISCONNECT,
    CONNECT,

    /// <summary>He is gone for good.</summary>
    DISCONNECTED,
}

/// <summary>Whether a player of the room is there.</summary>
public readonly record struct RoomServiceStatus(RoomPlayer player, PLAYER_STATUS status);
