using RoomRx;

namespace Morvesk.Server;

/// <summary>A room for two. Both players must receive all events in the same order, so every call here needs the lock of <see cref="Rooms"/>.</summary>
sealed class Room(Rooms rooms, string name, Ticket founder, RoomTable properties)
{
    public const int Places = 2;

    /// <summary>How long a player's place is kept after the connection is lost.</summary>
    static readonly TimeSpan Usual = TimeSpan.FromSeconds(10), InBattle = TimeSpan.FromSeconds(90);

    /// <summary>
    /// Limits for reporting ready, counted from when two players meet in a search. Games report ready after one second, and leave after three if the
    /// other one does not. They ignore reports outside these limits.
    /// </summary>
    static readonly TimeSpan SoonReady = TimeSpan.FromSeconds(0.5), LongUnready = TimeSpan.FromSeconds(2.5);

    /// <summary>
    /// The time until a player can be matched again after the other one has left. A game that noticed the visit is ready or has left by then. One
    /// that was frozen keeps waiting as if nobody had come.
    /// </summary>
    static readonly TimeSpan Unnoticed = TimeSpan.FromSeconds(5);

    readonly List<Member> members = [];
    readonly List<string> names = [name];
    readonly List<RoomCalled> buffer = [];
    RoomTable properties = Own(founder, properties);
    DateTimeOffset? met; // when the second player entered

    public string Name => name;

    /// <summary>All names that lead here: its own, and those of rooms whose players were moved in.</summary>
    public IReadOnlyList<string> Names => names;

    public RoomTable Properties => properties;
    public Ticket Founder => founder;
    public IReadOnlyList<Member> Members => members;

    /// <summary>The member who has been here longest owns the room.</summary>
    public int Master => members is [var first, ..] ? first.Number : 0;

    public IRoomBattle? Battle { get; private set; }

    public Agreement Agreement { get; private set; } = new(rooms);

    /// <summary>Whether somebody waits here alone for any suitable opponent. A game that has already met one leaves instead of waiting for the next.</summary>
    public bool IsSearching => members is [{ Line: not null, IsReady: false }] && met is null && Battle is null && founder.Kind.IsSearch();

    bool IsFighting => Battle is { IsRunning: true };

    public Member? Find(string uid) => members.Find(member => member.Uid == uid);

    /// <summary>Clears the buffer, which belongs to the previous battle.</summary>
    public void Begin(IRoomBattle battle)
    {
        Battle = battle;
        buffer.Clear();
    }

    /// <summary>Whether somebody is waiting here who suits this player.</summary>
    public bool IsFor(Ticket ticket) => IsSearching && !rooms.IsAside(ticket.Uid) && !rooms.IsAside(members[0].Uid)
        && members[0].Ticket.Suits(ticket, rooms.Now - members[0].Since);

    public Member Enter(Ticket ticket, RoomLogin login, ILine line)
    {
        var member = new Member(rooms.NextNumber(), this, ticket, login, rooms.Now) { Line = line };
        rooms.Seat(member);
        Add(member);
        return member;
    }

    /// <summary>Moves in the player who waits alone in another room. To them it looks as if somebody had joined.</summary>
    public void TakeIn(Room other)
    {
        var member = other.members[0];
        other.members.Clear();
        names.AddRange(other.names);
        member.Room = this;
        Add(member);
    }

    /// <summary>A player returns to the place that was kept for them.</summary>
    /// <param name="table">Their current properties.</param>
    public void Return(Member member, ILine line, RoomTable table)
    {
        member.Patience?.Dispose();
        member.Line = line;
        Change(member, table);
        Welcome(member);
        Tell(new PlayerReturned(member.Number));
        Battle?.Return(member);
        Wait();
    }

    /// <summary>A player has lost their connection. Their place is kept for a while.</summary>
    public void Cut(Member member)
    {
        member.Line = null;
        member.AwaySince = rooms.Now;
        TellOthers(member, new PlayerAway(member.Number));
        Battle?.Leave(member);
        var patience = IsFighting && founder.Kind.IsSearch() ? InBattle : Usual;
        member.Patience = rooms.After(patience, () =>
        {
            if (member.Line is null)
                Leave(member);
        });
    }

    /// <param name="cause">The member who removed this one, if any.</param>
    public void Leave(Member member, Member? cause = null)
    {
        if (!members.Contains(member))
            return;
        if (Battle is null && founder.Kind.IsSearch())
            Judge(cause ?? member);
        var master = Master;
        member.Patience?.Dispose();
        member.Line?.Tell(new RoomLeft());
        member.Line = null;
        members.Remove(member);
        rooms.Unseat(member);
        Tell(new PlayerGone(member.Number));
        if (Master != master && members.Count > 0)
            Tell(new MasterChanged(Master));
        Battle?.End(member);
        if (members.Count == 0)
            rooms.Close(this);
        else if (founder.Kind.IsSearch())
            rooms.After(Unnoticed, () =>
            {
                (met, Agreement) = (null, new(rooms));
                Wait();
            });
    }

    public void Change(Member member, RoomTable table)
    {
        var changed = Difference(member.Properties, table);
        member.Properties = table;
        if (changed.Count > 0)
            TellOthers(member, new PlayerChanged(member.Number, changed));
    }

    public void Change(RoomTable table)
    {
        if (IsFighting)
            return;
        table = Own(founder, table);
        var changed = Difference(properties, table);
        properties = table;
        if (changed.Count > 0)
            Tell(new RoomChanged(changed));
    }

    /// <returns>Whether the call was accepted.</returns>
    public bool Call(Member sender, RoomCall call)
    {
        // Only operations are buffered: a battle has a limited number of them. Anything else could fill the server's memory.
        var judged = call.Name == RoomCall.ReceiveLog ? Battle?.Take(sender, call) : call with { IsBuffered = false };
        if (judged is null)
            return false;
        var since = rooms.Now - met;
        sender.IsReady |= call is { Name: RoomCall.SyncGameStart, Arguments: [] } && since >= SoonReady && since < LongUnready;
        Relay(sender, judged);
        return true;
    }

    /// <summary>Sends a call in the name of a member, who need not be connected.</summary>
    public void Relay(Member sender, RoomCall call)
    {
        var called = new RoomCalled(sender.Number, sender.Uid, call);
        if (call.IsBuffered)
            buffer.Add(called);
        if (call.ToAll)
            Tell(called);
        else
            TellOthers(sender, called);
    }

    public void Remove(int number)
    {
        if (!IsFighting && members.Find(member => member.Number == number) is { } member)
            Leave(member, cause: members[0]);
    }

    public void ClearBuffer()
    {
        if (!IsFighting)
            buffer.Clear();
    }

    /// <summary>Called when somebody leaves before the battle. If two players had met in a search, decides which of them is to blame.</summary>
    void Judge(Member leaver)
    {
        if (members.Find(member => member != leaver) is not { } other)
            return;
        if (other.IsReady || rooms.Now - met < LongUnready)
        {
            if (!rooms.IsAside(other.Uid))
                rooms.NoteLeaver(leaver.Uid);
        }
        else if (leaver.IsReady)
            rooms.SetAside(other.Uid);
    }

    void Add(Member member)
    {
        members.Add(member);
        if (members.Count == Places)
            met = rooms.Now;
        Welcome(member);
        TellOthers(member, new PlayerJoined(member.Shown));
        Wait();
    }

    void Wait()
    {
        if (IsSearching)
            rooms.BringTogether();
    }

    void Welcome(Member member)
    {
        member.Line!.Tell(new RoomEntered(member.RoomName, member.Number, Master, properties, [.. members.Select(each => each.Shown)]));
        foreach (var call in buffer)
            member.Line.Tell(call);
    }

    void Tell(RoomNews news)
    {
        foreach (var member in members)
            member.Line?.Tell(news);
    }

    void TellOthers(Member sender, RoomNews news)
    {
        foreach (var member in members.Where(member => member != sender))
            member.Line?.Tell(news);
    }

    /// <summary>Sets the founder and the kind of battle, whatever the player sent.</summary>
    static RoomTable Own(Ticket founder, RoomTable properties) =>
        new(properties) { ["o"] = founder.Uid, ["battle_type"] = (int)founder.Kind };

    static RoomTable Difference(RoomTable before, RoomTable after) =>
        new(after.Where(entry => !before.TryGetValue(entry.Key, out var value) || value != entry.Value));
}
