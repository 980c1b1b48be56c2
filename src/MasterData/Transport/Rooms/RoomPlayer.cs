namespace RoomRx;

/// <summary>A player in a room. A disconnected one stays in the list while the place is kept.</summary>
/// <param name="Number">Never reused in the same room.</param>
public sealed record RoomPlayer(int Number, string Name, RoomProperties Properties, bool IsAway = false);
