namespace RoomRx;

/// <summary>A call from one player to the players of his room.</summary>
/// <param name="ToAll">Also to the sender, to whom it comes back in the order in which everyone hears it.</param>
/// <param name="IsBuffered">Whoever enters the room later hears it too. The relay keeps only the operations of a battle.</param>
public sealed record RoomCall(string Name, RoomValue[] Arguments, bool ToAll = true, bool IsBuffered = false)
{
    /// <summary>
    /// Carries an operation of a battle. Arguments: the bytes that RelayedOperation makes of it, the number 1, and its kind.
    /// </summary>
    public const string ReceiveLog = "ReceiveLog";

    /// <summary>Tells that a player who has met somebody in a search is ready to begin. No arguments.</summary>
    public const string SyncGameStart = "SyncGameStart";
}
