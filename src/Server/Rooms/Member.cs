using RoomRx;

namespace Morvesk.Server;

/// <summary>A player with a place in a room.</summary>
sealed class Member(int number, Room room, Ticket ticket, RoomLogin login, DateTimeOffset since)
{
    public int Number => number;
    public Ticket Ticket => ticket;
    public string Uid => ticket.Uid;

    /// <summary>When he has come.</summary>
    public DateTimeOffset Since => since;

    /// <summary>Where he is. The relay may lead him to somebody else.</summary>
    public Room Room { get; set; } = room;

    /// <summary>By which he knows the room, wherever that is by now.</summary>
    public string RoomName { get; } = room.Name;

    /// <summary>None while his line is cut.</summary>
    public ILine? Line { get; set; }

    /// <summary>When it was cut.</summary>
    public DateTimeOffset AwaySince { get; set; }

    /// <summary>He has told the other one that he can begin.</summary>
    public bool IsReady { get; set; }

    /// <summary>Ends the time for which his place is kept.</summary>
    public ITimer? Patience { get; set; }

    public RoomTable Properties { get; set; } = Own(ticket, login.Properties);

    /// <summary>The id of the deck that he has chosen; 0 for none.</summary>
    public int Deck => Properties.Number("deck");

    public RoomPlayer Shown => new(number, ticket.Player.Name, Properties, Line is null);

    /// <summary>Who he is nobody writes himself.</summary>
    public static RoomTable Own(Ticket ticket, RoomTable properties) => new(properties)
    {
        [RoomTable.OwnerId] = ticket.Uid,
        [RoomTable.Emblem] = $"{ticket.Player.Emblem}",
        [RoomTable.Title] = $"{ticket.Player.Title}",
        [RoomTable.Rank] = $"{ticket.Player.Rank}",
    };
}
