namespace RoomRx;

/// <summary>Settings that both ends of a connection to the relay must share, besides <see cref="IRoomService"/>.</summary>
public static class RoomWire
{
    /// <summary>The client method that the relay calls with news. Its only argument is an array of <see cref="RoomNews"/>, in order.</summary>
    public const string News = "News";

    /// <summary>How often each end sends a sign of life.</summary>
    public static readonly TimeSpan KeepAliveInterval = TimeSpan.FromSeconds(2);

    /// <summary>After this much silence, a game counts the connection as lost.</summary>
    public static readonly TimeSpan Timeout = TimeSpan.FromSeconds(6);
}
