namespace RoomRx;

/// <summary>An error of a room service, with a code that callers may ask for.</summary>
public class ExceptionBase(string message, int code, Exception? inner = null) : Exception(message, inner)
{
    public int code { get; } = code;
}

/// <summary>The room service cannot be reached.</summary>
public sealed class ConnectRoomServiceException(string cause, Exception? inner = null) : ExceptionBase(cause, 700, inner)
{
    public string disconnect_cause => Message;
}

/// <summary>The room service lets the player into no room. A full one has the code <see cref="RoomRefusal.Full"/>.</summary>
public sealed class RoomJoinException(RoomRefusal refusal) : ExceptionBase(refusal.Message, refusal.Code);
