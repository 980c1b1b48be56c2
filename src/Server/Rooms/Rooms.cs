using System.Runtime.CompilerServices;
using System.Security.Cryptography;

namespace Morvesk.Server;

/// <summary>All rooms in which players meet. A lock protects them from simultaneous changes.</summary>
sealed class Rooms(TimeProvider clock)
{
    /// <summary>How often the relay checks again whether waiting players suit each other.</summary>
    static readonly TimeSpan MatchInterval = TimeSpan.FromSeconds(1);

    static readonly TimeSpan ExclusionTime = TimeSpan.FromMinutes(1), LeaveCountLifetime = TimeSpan.FromHours(1);

    readonly (DateTimeOffset Time, long Stamp) begin = (clock.GetUtcNow(), clock.GetTimestamp());
    readonly Lock gate = new();
    readonly Dictionary<string, Room> rooms = [];
    readonly Dictionary<string, RoomService> connected = [];
    readonly Dictionary<string, Member> members = []; // by uid
    readonly HashSet<string> excluded = []; // uids
    readonly Dictionary<string, int> leaveCounts = []; // opponents left in the last hour, by uid
    ITimer? matchTimer;
    int numbers;

    public Tickets Tickets { get; } = new(clock);

    public RoomNumbers Numbers { get; } = new(clock);

    /// <summary>A steady clock, unaffected by changes of the system time.</summary>
    public DateTimeOffset Now => begin.Time + clock.GetElapsedTime(begin.Stamp);

    /// <summary>A player has opened a connection.</summary>
    public RoomService Connect(IPlayerConnection connection) => new(this, connection);

    /// <summary>Runs an action while the rooms are locked.</summary>
    public T RunLocked<T>(Func<T> work)
    {
        lock (gate)
            return work();
    }

    public void RunLocked(Action work)
    {
        lock (gate)
            work();
    }

    public Room? Find(string? name) => name is null ? null : rooms.GetValueOrDefault(name);

    /// <summary>
    /// The rooms that a player may join: those where a suitable opponent waits, best first, or the one with the requested number. That one is
    /// returned even if it is full, so that the player gets the right message.
    /// </summary>
    public string[] FindJoinable(Ticket ticket) => RunLocked<string[]>(() => ticket.Kind.IsSearch()
        ? [.. GetWaiting(ticket.Kind).Where(room => room.CanMatch(ticket)).OrderBy(room => room.Members[0].Ticket.GetMatchDistance(ticket)).Select(room => room.Name)]
        : Numbers.Find(ticket.Code) is { } known && known.Find(ticket.Uid) is null ? [known.Name] : []);

    public bool HasOthersSearching(string uid) =>
        RunLocked(() => rooms.Values.Any(room => room.IsSearching && room.Find(uid) is null));

    /// <summary>Whether the player is connected to the relay. During a battle there, they make no other calls.</summary>
    public bool IsConnected(string uid) => RunLocked(() => connected.ContainsKey(uid));

    /// <summary>Frees the place of a player who has started something else.</summary>
    public void Leave(string uid) => RunLocked(() =>
    {
        if (members.GetValueOrDefault(uid) is { } member)
            member.Room.Leave(member);
    });

    /// <summary>Excludes a player from searches for a while, because they kept an opponent waiting in vain.</summary>
    /// <param name="factor">A factor for the usual duration.</param>
    internal void Exclude(string uid, double factor = 1)
    {
        if (excluded.Add(uid))
            RunAfter(ExclusionTime * factor, () => excluded.Remove(uid));
    }

    /// <summary>
    /// Somebody left an opponent before their battle. Once an hour is forgiven; after that they are excluded from searches, each time for twice as
    /// long.
    /// </summary>
    internal void RecordDodgedMatch(string uid)
    {
        var count = leaveCounts[uid] = leaveCounts.GetValueOrDefault(uid) + 1;
        if (count == 1)
            RunAfter(LeaveCountLifetime, () => leaveCounts.Remove(uid));
        else
            Exclude(uid, Math.Pow(2, count - 2));
    }

    internal bool IsExcluded(string uid) => excluded.Contains(uid);

    internal Room Open(Ticket founder, RoomRx.RoomProperties properties)
    {
        var name = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(8));
        var room = rooms[name] = new(this, name, founder, properties);
        if (!founder.Kind.IsSearch())
            Numbers.Open(room);
        return room;
    }

    internal void Close(Room room)
    {
        foreach (var name in room.RoomNames)
            rooms.Remove(name);
        Numbers.Close(room);
    }

    /// <summary>A number for a new member. It is unique across all rooms, since players can be moved.</summary>
    internal int CreateMemberNumber() => ++numbers;

    /// <summary>A player has only one place, and must have given up the previous one.</summary>
    internal void RegisterMember(Member member) => members.Add(member.Uid, member);

    internal void UnregisterMember(Member member) => members.Remove(member.Uid);

    /// <summary>
    /// Matches players who wait alone: two who start searching at the same moment would otherwise each wait in their own room. The later one is moved
    /// to the other's room.
    /// </summary>
    internal void MatchPlayers()
    {
        foreach (var kind in (BattleKind[])[BattleKind.FREE_MATCHI, BattleKind.RANK_MATCHI])
        {
            var waiting = GetWaiting(kind);
            while (FindBestPair(waiting) is var (older, later))
            {
                older.Merge(later);
                foreach (var name in later.RoomNames)
                    rooms[name] = older;
                waiting.Remove(older);
                waiting.Remove(later);
            }
        }
        matchTimer?.Dispose();
        matchTimer = rooms.Values.Any(room => room.IsSearching) ? RunAfter(MatchInterval, MatchPlayers) : null;
    }

    /// <summary>A player has only one connection.</summary>
    /// <returns>The previous one.</returns>
    internal RoomService? Register(string uid, RoomService service)
    {
        var previous = connected.GetValueOrDefault(uid);
        connected[uid] = service;
        return previous;
    }

    internal void Unregister(string uid, RoomService service)
    {
        if (connected.GetValueOrDefault(uid) == service)
            connected.Remove(uid);
    }

    /// <summary>Disconnects a player. Their place is kept, as after any lost connection.</summary>
    internal void Disconnect(string uid) => connected.GetValueOrDefault(uid)?.Disconnect();

    /// <summary>Runs an action later, while the rooms are locked.</summary>
    internal ITimer RunAfter(TimeSpan delay, Action action)
    {
        // Some clocks never fire a timer that is no longer referenced. This one is referenced by its own state, which the clock keeps.
        var timer = new StrongBox<ITimer>();
        return timer.Value = clock.CreateTimer(_ => RunLocked(action), timer, delay, Timeout.InfiniteTimeSpan);
    }

    /// <returns>The rooms where somebody waits alone, the longest wait first.</returns>
    List<Room> GetWaiting(BattleKind kind) =>
        [.. rooms.Values.Where(room => room.IsSearching && room.Founder.Kind == kind).Distinct().OrderBy(room => room.Members[0].EntryTime)];

    /// <returns>The pair with the closest ranks; among equals, the one that has waited longest.</returns>
    static (Room Older, Room Later)? FindBestPair(List<Room> waiting) => (
        from index in Enumerable.Range(0, waiting.Count)
        from later in waiting.Skip(index + 1)
        where waiting[index].CanMatch(later.Members[0].Ticket)
        orderby waiting[index].Members[0].Ticket.GetMatchDistance(later.Members[0].Ticket)
        select ((Room, Room)?)(waiting[index], later)).FirstOrDefault();
}
