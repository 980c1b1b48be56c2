using RoomRx;

namespace Morvesk.Server;

/// <summary>The battle in a room. It receives everything in the same order as both players.</summary>
interface IRoomBattle
{
    /// <summary>While the battle is running, nobody may change the room, remove players or clear the buffer.</summary>
    bool IsRunning { get; }

    /// <summary>A member sends an operation.</summary>
    /// <returns>The operation to send to both players; null if it is refused.</returns>
    RoomCall? Receive(Member sender, RoomCall call);

    /// <summary>A player has lost their connection, and their place is kept.</summary>
    void OnPlayerAway(Member member);

    void OnPlayerReturned(Member member);

    /// <summary>A player has given up their place, or it is no longer kept.</summary>
    void OnPlayerGone(Member member);
}
