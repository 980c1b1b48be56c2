using System.Security.Cryptography;

namespace Morvesk.Server;

/// <summary>All rooms in which players meet. One at a time changes them.</summary>
sealed class Rooms(TimeProvider clock)
{
    readonly Lock gate = new();
    readonly Dictionary<string, Room> rooms = [];
    readonly Dictionary<string, Visitor> visitors = [];

    public Tickets Tickets { get; } = new(clock);

    public DateTimeOffset Now => clock.GetUtcNow();

    /// <summary>Somebody has opened a line.</summary>
    public Visitor Enter(ILine line) => new(this, line);

    /// <summary>Does something with the rooms that nobody else may disturb.</summary>
    public T With<T>(Func<T> work)
    {
        lock (gate)
            return work();
    }

    public void With(Action work)
    {
        lock (gate)
            work();
    }

    public Room? Find(string? name) => name is null ? null : rooms.GetValueOrDefault(name);

    /// <summary>
    /// Rooms of others to join: where somebody waits, or the one with this number. Who looks for that one shall hear that it is full, not that
    /// there is none.
    /// </summary>
    public string[] Offer(string uid, BattleKind kind, string code) =>
        With<string[]>(() => [.. rooms.Values
            .Where(room => room.Founder.Kind == kind && room.Founder.Code == code && (room.IsOpen || code is not "") && room.Find(uid) is null)
            .Select(room => room.Name)]);

    internal Room Open(Ticket founder, RoomRx.RoomTable properties)
    {
        var name = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(8));
        return rooms[name] = new(this, name, founder, properties);
    }

    internal void Close(Room room) => rooms.Remove(room.Name);

    /// <summary>A player has one line at a time.</summary>
    /// <returns>The one before.</returns>
    internal Visitor? Register(string uid, Visitor visitor)
    {
        var before = visitors.GetValueOrDefault(uid);
        visitors[uid] = visitor;
        return before;
    }

    internal void Forget(string uid, Visitor visitor)
    {
        if (visitors.GetValueOrDefault(uid) == visitor)
            visitors.Remove(uid);
    }

    /// <summary>Takes a player off the line. His place is kept as for everyone whose line is cut.</summary>
    internal void Drop(string uid) => visitors.GetValueOrDefault(uid)?.Drop();

    /// <summary>Runs an action later, as if somebody had called.</summary>
    internal ITimer After(TimeSpan time, Action action) =>
        clock.CreateTimer(_ => With(action), null, time, Timeout.InfiniteTimeSpan);
}
