using Morvesk.Server;
using RoomRx;

namespace Morvesk.Tests;

/// <summary>A player with a game of their own, who meets others in a <see cref="PlayerMeeting"/>.</summary>
sealed class Guest
{
    readonly Rooms rooms;
    DirectConnection? connection;

    public Guest(string uid, Stage stage, Rooms rooms, TimeProvider clock)
    {
        (Uid, Stage, this.rooms) = (uid, stage, rooms);
        (Outgoing, Incoming) = (new(clock, () => Delay()), new(clock, () => Delay()));
        Manager.CreateClient = () => connection = new(this, rooms);
    }

    public string Uid { get; }

    public Stage Stage { get; }

    public RoomServiceManager Manager => Stage.Instance<RoomServiceManager>();

    /// <summary>What the player sends, and hears.</summary>
    public DelayedChannel Outgoing { get; }

    /// <inheritdoc cref="Outgoing"/>
    public DelayedChannel Incoming { get; }

    public Func<TimeSpan> Delay { get; set; } = () => TimeSpan.Zero;

    /// <summary>Which calls never arrive, though the sender knows nothing of it.</summary>
    public Func<RoomCall, bool> DropsCall { get; set; } = _ => false;

    /// <summary>While it is so, the player reaches nobody.</summary>
    public bool IsDisconnected
    {
        get;
        set
        {
            field = value;
            if (value)
                connection?.Disconnect();
        }
    }

    /// <summary>Lets the player look for a battle of this kind.</summary>
    public void PrepareMatch(BattleKind kind, string room = "") => Manager.SetRoomServiceSetting(new()
    {
        roomId = room,
        userName = Uid.ToUpperInvariant(),
        authValues = { ["token"] = rooms.Tickets.Issue(new(new(Uid, Uid.ToUpperInvariant(), Emblem: 1, Title: 1, Rank: 1, LastSeen: 0), kind, "")) },
        playerValues = { ["ownerid"] = Uid },
    });

}
