namespace RoomRx;

/// <summary>Why a room service doesn't do what it was asked for.</summary>
public sealed record RoomRefusal(int Code, string Message)
{
    /// <summary>The code of a room that has no place left. All other reasons have other codes.</summary>
    public const int Full = 32765;
}
