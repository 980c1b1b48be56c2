using RoomRx;

namespace Morvesk.Server;

/// <summary>The battle that is fought in a room. It hears everything in the order in which both players do.</summary>
interface IRoomBattle
{
    /// <summary>While it runs, nobody may change the room, send anybody out or clear what is buffered.</summary>
    bool IsRunning { get; }

    /// <summary>A member sends an operation.</summary>
    /// <returns>The operation as both shall get it; none when it is refused.</returns>
    RoomCall? Take(Member sender, RoomCall call);

    /// <summary>A member's line is cut, and his place is kept.</summary>
    void Leave(Member member);

    void Return(Member member);

    /// <summary>A member has given up his place, or it was kept long enough.</summary>
    void End(Member member);
}
