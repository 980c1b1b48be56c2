using RoomRx;

namespace Morvesk.Server;

/// <summary>A player with a place in a room.</summary>
sealed class Member(int number, Ticket ticket, RoomLogin login)
{
    public int Number => number;
    public string Uid => ticket.Uid;

    /// <summary>None while his line is cut.</summary>
    public ILine? Line { get; set; }

    /// <summary>When it was cut.</summary>
    public DateTimeOffset AwaySince { get; set; }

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
