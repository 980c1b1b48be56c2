namespace RoomRx;

/// <summary>An error of a room service, with a code for callers.</summary>
public abstract class ExceptionBase(string message, int code, Exception? inner = null) : Failure(message, inner)
{
    public int code { get; } = code;
}

/// <summary>There is no connection to the room service, or it was lost.</summary>
public sealed class ConnectRoomServiceException(string cause, Exception? inner = null) : ExceptionBase(cause, 700, inner);

/// <summary>The player is not let into a room. A full one has the code <see cref="RoomRefusal.Full"/>.</summary>
public sealed class RoomJoinException(RoomRefusal refusal) : ExceptionBase(refusal.Message, refusal.Code);

/// <summary>Something in the room took too long.</summary>
public sealed class RoomTimeoutException(string what) : Failure($"{what} took too long.");
