namespace RoomRx;

/// <summary>The connection to the room service has ended. The client reports this itself, since nobody else can.</summary>
public sealed record Disconnected(string Cause) : RoomNews;
