namespace RoomRx;

/// <summary>The reason why a room service refused a request.</summary>
public sealed record RoomRefusal(int Code, string Message)
{
    /// <summary>The code for a full room. No other reason uses it.</summary>
    public const int Full = 32765;
}
