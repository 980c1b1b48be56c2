namespace RoomRx;

/// <summary>A player of a room. He remains one while his place is kept, though his line is cut.</summary>
/// <param name="Number">Never given twice in one room.</param>
public sealed record RoomPlayer(int Number, string Name, RoomTable Properties, bool IsAway = false);
