namespace RoomRx;

/// <summary>A call from one player to the players in the same room.</summary>
/// <param name="ToAll">Also sends it back to the sender, who then gets all calls in the same order as everyone else.</param>
/// <param name="IsBuffered">Players who enter the room later get it too. The relay buffers only battle operations.</param>
public sealed record RoomCall(string Name, RoomValue[] Arguments, bool ToAll = true, bool IsBuffered = false)
{
    /// <summary>
    /// Carries a battle operation. Arguments: the operation as encoded by RelayedOperation, the number 1, and its kind.
    /// </summary>
    public const string ReceiveLog = "ReceiveLog";

    /// <summary>Signals that a player matched by a search is ready to begin. No arguments.</summary>
    public const string SyncGameStart = "SyncGameStart";
}
