namespace RoomRx;

/// <summary>The line to the room service has ended. A client says so by itself, since nobody can tell it.</summary>
public sealed record Disconnected(string Cause) : RoomNews;
