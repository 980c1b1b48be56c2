namespace RoomRx;

public enum PLAYER_STATUS
{
    /// <summary>The connection is cut, and the player may come back.</summary>
    DISCONNECT,
    CONNECT,

    /// <summary>The player will not come back.</summary>
    DISCONNECTED,
}

/// <summary>Whether a player of the room is there.</summary>
public readonly record struct RoomServiceStatus(RoomPlayer player, PLAYER_STATUS status);
