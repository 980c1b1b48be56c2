using RoomRx;

namespace Morvesk.Server;

/// <summary>The connection to one player. Messages arrive in the order in which they are sent.</summary>
interface IPlayerConnection
{
    void Send(RoomNews news);

    /// <summary>Ends the connection once all earlier messages are sent.</summary>
    void Close();
}
