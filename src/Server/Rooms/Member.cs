using RoomRx;

namespace Morvesk.Server;

/// <summary>A player with a place in a room.</summary>
sealed class Member(int number, Room room, Ticket ticket, RoomLogin login, DateTimeOffset entryTime)
{
    /// <summary>Unique across all rooms, so it is no position in this one.</summary>
    public int UniqueNumber => number;

    public Ticket Ticket => ticket;
    public string Uid => ticket.Uid;

    /// <summary>When they entered.</summary>
    public DateTimeOffset EntryTime => entryTime;

    /// <summary>Their current room. The relay may move them to another player's room.</summary>
    public Room Room { get; set; } = room;

    /// <summary>The name of the room that they entered. It stays valid when they are moved.</summary>
    public string OriginalRoomName { get; } = room.Name;

    /// <summary>null while the connection is lost.</summary>
    public IPlayerConnection? Connection { get; set; }

    /// <summary>When the connection was lost.</summary>
    public DateTimeOffset AwaySince { get; set; }

    /// <summary>Whether they have told the other player that they are ready.</summary>
    public bool IsReady { get; set; }

    /// <summary>The timer that ends when their place is no longer kept.</summary>
    public ITimer? AwayTimer { get; set; }

    public RoomProperties Properties { get; set; } = WithIdentity(ticket, login.Properties);

    /// <summary>The id of the chosen deck; 0 for none.</summary>
    public int Deck => Properties.GetNumber("deck");

    public RoomPlayer PublicState => new(number, ticket.Player.Name, Properties, Connection is null);

    /// <summary>Players can't choose their own identity.</summary>
    public static RoomProperties WithIdentity(Ticket ticket, RoomProperties properties) => new(properties)
    {
        [RoomProperties.PlayerUid] = ticket.Uid,
        [RoomProperties.Emblem] = $"{ticket.Player.Emblem}",
        [RoomProperties.Title] = $"{ticket.Player.Title}",
        [RoomProperties.Rank] = $"{ticket.Player.Rank}",
    };
}
