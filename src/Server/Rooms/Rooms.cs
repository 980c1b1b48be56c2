using System.Runtime.CompilerServices;
using System.Security.Cryptography;

namespace Morvesk.Server;

/// <summary>All rooms in which players meet. A lock protects them from simultaneous changes.</summary>
sealed class Rooms(TimeProvider clock)
{
    /// <summary>How often the relay checks again whether waiting players suit each other.</summary>
    static readonly TimeSpan Look = TimeSpan.FromSeconds(1);

    static readonly TimeSpan Aside = TimeSpan.FromMinutes(1), Memory = TimeSpan.FromHours(1);

    readonly (DateTimeOffset Time, long Stamp) begin = (clock.GetUtcNow(), clock.GetTimestamp());
    readonly Lock gate = new();
    readonly Dictionary<string, Room> rooms = [];
    readonly Dictionary<string, Visitor> visitors = [];
    readonly Dictionary<string, Member> places = []; // by uid
    readonly HashSet<string> aside = []; // by uid
    readonly Dictionary<string, int> leavers = []; // opponents left in the last hour, by uid
    ITimer? nextLook;
    int numbers;

    public Tickets Tickets { get; } = new(clock);

    public RoomNumbers Numbers { get; } = new(clock);

    /// <summary>A steady clock, unaffected by changes of the system time.</summary>
    public DateTimeOffset Now => begin.Time + clock.GetElapsedTime(begin.Stamp);

    /// <summary>A player has opened a connection.</summary>
    public Visitor Enter(ILine line) => new(this, line);

    /// <summary>Runs an action while the rooms are locked.</summary>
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
    /// The rooms that a player may join: those where a suitable opponent waits, best first, or the one with the requested number. That one is
    /// returned even if it is full, so that the player gets the right message.
    /// </summary>
    public string[] Offer(Ticket ticket) => With<string[]>(() => ticket.Kind.IsSearch()
        ? [.. Waiting(ticket.Kind).Where(room => room.IsFor(ticket)).OrderBy(room => room.Members[0].Ticket.GapTo(ticket)).Select(room => room.Name)]
        : Numbers.Find(ticket.Code) is { } known && known.Find(ticket.Uid) is null ? [known.Name] : []);

    /// <summary>Whether anybody else is waiting for an opponent.</summary>
    public bool IsSomebodyWaiting(string uid) =>
        With(() => rooms.Values.Any(room => room.IsSearching && room.Find(uid) is null));

    /// <summary>Whether the player is connected to the relay. During a battle there, they make no other calls.</summary>
    public bool HasLine(string uid) => With(() => visitors.ContainsKey(uid));

    /// <summary>Frees the place of a player who has started something else.</summary>
    public void GiveUp(string uid) => With(() =>
    {
        if (places.GetValueOrDefault(uid) is { } member)
            member.Room.Leave(member);
    });

    /// <summary>Excludes a player from searches for a while, because they kept an opponent waiting in vain.</summary>
    /// <param name="times">A factor for the usual duration.</param>
    internal void SetAside(string uid, double times = 1)
    {
        if (aside.Add(uid))
            After(Aside * times, () => aside.Remove(uid));
    }

    /// <summary>
    /// Somebody left an opponent before their battle. Once an hour is forgiven; after that they are excluded from searches, each time for twice as
    /// long.
    /// </summary>
    internal void NoteLeaver(string uid)
    {
        var left = leavers[uid] = leavers.GetValueOrDefault(uid) + 1;
        if (left == 1)
            After(Memory, () => leavers.Remove(uid));
        else
            SetAside(uid, Math.Pow(2, left - 2));
    }

    internal bool IsAside(string uid) => aside.Contains(uid);

    internal Room Open(Ticket founder, RoomRx.RoomTable properties)
    {
        var name = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(8));
        var room = rooms[name] = new(this, name, founder, properties);
        if (!founder.Kind.IsSearch())
            Numbers.Open(room);
        return room;
    }

    internal void Close(Room room)
    {
        foreach (var name in room.Names)
            rooms.Remove(name);
        Numbers.Close(room);
    }

    /// <summary>A number for a new member. It is unique across all rooms, since players can be moved.</summary>
    internal int NextNumber() => ++numbers;

    /// <summary>A player has only one place, and must have given up the previous one.</summary>
    internal void Seat(Member member) => places.Add(member.Uid, member);

    internal void Unseat(Member member) => places.Remove(member.Uid);

    /// <summary>
    /// Matches players who wait alone: two who start searching at the same moment would otherwise each wait in their own room. The later one is moved
    /// to the other's room.
    /// </summary>
    internal void BringTogether()
    {
        foreach (var kind in (BattleKind[])[BattleKind.FREE_MATCHI, BattleKind.RANK_MATCHI])
        {
            var waiting = Waiting(kind);
            while (BestPair(waiting) is var (older, later))
            {
                older.TakeIn(later);
                foreach (var name in later.Names)
                    rooms[name] = older;
                waiting.Remove(older);
                waiting.Remove(later);
            }
        }
        nextLook?.Dispose();
        nextLook = rooms.Values.Any(room => room.IsSearching) ? After(Look, BringTogether) : null;
    }

    /// <summary>A player has only one connection.</summary>
    /// <returns>The previous one.</returns>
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

    /// <summary>Disconnects a player. Their place is kept, as after any lost connection.</summary>
    internal void Drop(string uid) => visitors.GetValueOrDefault(uid)?.Drop();

    /// <summary>Runs an action later, while the rooms are locked.</summary>
    internal ITimer After(TimeSpan time, Action action)
    {
        // Some clocks never fire a timer that is no longer referenced. This one is referenced by its own state, which the clock keeps.
        var itself = new StrongBox<ITimer>();
        return itself.Value = clock.CreateTimer(_ => With(action), itself, time, Timeout.InfiniteTimeSpan);
    }

    /// <returns>The rooms where somebody waits alone, the longest wait first.</returns>
    List<Room> Waiting(BattleKind kind) =>
        [.. rooms.Values.Where(room => room.IsSearching && room.Founder.Kind == kind).Distinct().OrderBy(room => room.Members[0].Since)];

    /// <returns>The pair with the closest ranks; among equals, the one that has waited longest.</returns>
    static (Room Older, Room Later)? BestPair(List<Room> waiting) => (
        from place in Enumerable.Range(0, waiting.Count)
        from later in waiting.Skip(place + 1)
        where waiting[place].IsFor(later.Members[0].Ticket)
        orderby waiting[place].Members[0].Ticket.GapTo(later.Members[0].Ticket)
        select ((Room, Room)?)(waiting[place], later)).FirstOrDefault();
}
