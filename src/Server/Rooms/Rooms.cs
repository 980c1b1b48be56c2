using System.Runtime.CompilerServices;
using System.Security.Cryptography;

namespace Morvesk.Server;

/// <summary>All rooms in which players meet. One at a time changes them.</summary>
sealed class Rooms(TimeProvider clock)
{
    /// <summary>How often the relay looks whether players suit by now who wait.</summary>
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

    /// <summary>Goes on evenly, also when somebody sets the clock.</summary>
    public DateTimeOffset Now => begin.Time + clock.GetElapsedTime(begin.Stamp);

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
    /// Rooms of others to join: where somebody waits who suits, the best first, or the one with this number. Who looks for that one shall hear
    /// that it is full, not that there is none.
    /// </summary>
    public string[] Offer(Ticket ticket) => With<string[]>(() => ticket.Kind.IsSearch()
        ? [.. Waiting(ticket.Kind).Where(room => room.IsFor(ticket)).OrderBy(room => room.Members[0].Ticket.GapTo(ticket)).Select(room => room.Name)]
        : Numbers.Find(ticket.Code) is { } known && known.Find(ticket.Uid) is null ? [known.Name] : []);

    /// <summary>Whether anybody but this player waits for an opponent.</summary>
    public bool IsSomebodyWaiting(string uid) =>
        With(() => rooms.Values.Any(room => room.IsSearching && room.Find(uid) is null));

    /// <summary>Whether he is in a room, or on his way into one. While he fights there, he calls nobody else.</summary>
    public bool HasLine(string uid) => With(() => visitors.ContainsKey(uid));

    /// <summary>A player goes another way. Whatever place is kept for him, others can have it.</summary>
    public void GiveUp(string uid) => With(() =>
    {
        if (places.GetValueOrDefault(uid) is { } member)
            member.Room.Leave(member);
    });

    /// <summary>Somebody has let another one wait for their battle in vain. For a while the relay brings him together with nobody.</summary>
    /// <param name="times">How many times as long as usual.</param>
    internal void SetAside(string uid, double times = 1)
    {
        if (aside.Add(uid))
            After(Aside * times, () => aside.Remove(uid));
    }

    /// <summary>Somebody has left another one before their battle. Once an hour may happen to anybody; then he is set aside, each time for twice as long.</summary>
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

    /// <summary>For a new member. Players move from room to room, so no two have the same one.</summary>
    internal int NextNumber() => ++numbers;

    /// <summary>A player has one place at a time. He must have given up the one before.</summary>
    internal void Seat(Member member) => places.Add(member.Uid, member);

    internal void Unseat(Member member) => places.Remove(member.Uid);

    /// <summary>
    /// Brings players together who wait alone: two who look for each other at the same moment would wait in a room each. The later one moves in with
    /// the other one.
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
    internal ITimer After(TimeSpan time, Action action)
    {
        // Not every clock rings for a timer that nobody holds any more. This one is held by what the clock keeps for it.
        var itself = new StrongBox<ITimer>();
        return itself.Value = clock.CreateTimer(_ => With(action), itself, time, Timeout.InfiniteTimeSpan);
    }

    /// <returns>Where somebody waits alone. Who has waited longest comes first.</returns>
    List<Room> Waiting(BattleKind kind) =>
        [.. rooms.Values.Where(room => room.IsSearching && room.Founder.Kind == kind).Distinct().OrderBy(room => room.Members[0].Since)];

    /// <returns>Those whose ranks are nearest, and among them those who have waited longest.</returns>
    static (Room Older, Room Later)? BestPair(List<Room> waiting) => (
        from place in Enumerable.Range(0, waiting.Count)
        from later in waiting.Skip(place + 1)
        where waiting[place].IsFor(later.Members[0].Ticket)
        orderby waiting[place].Members[0].Ticket.GapTo(later.Members[0].Ticket)
        select ((Room, Room)?)(waiting[place], later)).FirstOrDefault();
}
