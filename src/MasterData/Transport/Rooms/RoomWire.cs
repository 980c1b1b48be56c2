namespace RoomRx;

/// <summary>What both ends of a line to the relay must agree on, beside <see cref="IRoomService"/>.</summary>
public static class RoomWire
{
    /// <summary>The method by which the relay tells a client its news. Its one argument is an array of <see cref="RoomNews"/>, in their order.</summary>
    public const string News = "News";

    /// <summary>How often each end says that it is there.</summary>
    public static readonly TimeSpan KeepAlive = TimeSpan.FromSeconds(2);

    /// <summary>After so long a silence the line is dead.</summary>
    public static readonly TimeSpan Silence = TimeSpan.FromSeconds(6);
}
