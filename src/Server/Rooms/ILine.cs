using RoomRx;

namespace Morvesk.Server;

/// <summary>The way back to one player. News arrive in the order in which they are told.</summary>
interface ILine
{
    void Tell(RoomNews news);

    /// <summary>Nothing more comes over it.</summary>
    void Close();
}
