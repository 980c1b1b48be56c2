using RoomRx;

namespace Morvesk.Server;

/// <summary>A room for two. Both players must receive all events in the same order, so every call here needs the lock of <see cref="Rooms"/>.</summary>
sealed class Room(Rooms rooms, string name, Ticket founder, RoomProperties properties)
{
    public const int Capacity = 2;

    /// <summary>How long a player's place is kept after the connection is lost.</summary>
    static readonly TimeSpan DefaultTimeout = TimeSpan.FromSeconds(10), BattleTimeout = TimeSpan.FromSeconds(BattleTimes.Absence);

    /// <summary>Limits for reporting ready, counted from when two players meet in a search. Games ignore reports outside these limits.</summary>
    static readonly TimeSpan MinReadyTime = TimeSpan.FromSeconds(BattleTimes.DelayBeforeReady - 0.5), MaxReadyTime = TimeSpan.FromSeconds(BattleTimes.ReadyTimeout - 0.5);

    /// <summary>
    /// The time until a player can be matched again after the other one has left. A game that noticed the visit is ready or has left by then. One
    /// that was frozen keeps waiting as if nobody had come.
    /// </summary>
    static readonly TimeSpan ResumeDelay = TimeSpan.FromSeconds(5);

    readonly List<Member> members = [];
    readonly List<string> names = [name];
    readonly List<RoomCalled> buffer = [];
    RoomProperties properties = WithFounder(founder, properties);
    DateTimeOffset? meetingTime; // when the second player entered

    public string Name => name;

    /// <summary>All names that lead here: its own, and those of rooms whose players were moved in.</summary>
    public IReadOnlyList<string> RoomNames => names;

    public RoomProperties Properties => properties;
    public Ticket Founder => founder;
    public IReadOnlyList<Member> Members => members;

    /// <summary>The member who has been here longest owns the room. Among friends, a host who closed the game and is back owns it again.</summary>
    public int Master => ((founder.Kind.IsSearch() ? null : Find(founder.Uid)) ?? members.FirstOrDefault())?.UniqueNumber ?? 0;

    /// <summary>Stays set after the battle has ended.</summary>
    public IRoomBattle? Battle { get; private set; }

    public ReadyCheck ReadyCheck { get; private set; } = new(rooms);

    /// <summary>Whether somebody waits here alone for any suitable opponent. A game that has already met one leaves instead of waiting for the next.</summary>
    public bool IsSearching => members is [{ Connection: not null, IsReady: false }] && meetingTime is null && Battle is null && founder.Kind.IsSearch();

    bool IsFighting => Battle is { IsRunning: true };

    public Member? Find(string uid) => members.Find(member => member.Uid == uid);

    /// <summary>Clears the buffer, which belongs to the previous battle.</summary>
    public void Begin(IRoomBattle battle)
    {
        Battle = battle;
        buffer.Clear();
    }

    /// <summary>Whether somebody is waiting here who suits this player.</summary>
    public bool CanMatch(Ticket ticket) => IsSearching && !rooms.IsExcluded(ticket.Uid) && !rooms.IsExcluded(members[0].Uid)
        && members[0].Ticket.CanMatch(ticket, rooms.Now - members[0].EntryTime);

    public Member Enter(Ticket ticket, RoomLogin login, IPlayerConnection connection)
    {
        var member = new Member(rooms.CreateMemberNumber(), this, ticket, login, rooms.Now) { Connection = connection };
        rooms.RegisterMember(member);
        Add(member);
        return member;
    }

    /// <summary>Moves in the player who waits alone in another room. To them it looks as if somebody had joined.</summary>
    public void Merge(Room other)
    {
        var member = other.members[0];
        other.members.Clear();
        names.AddRange(other.names);
        member.Room = this;
        Add(member);
    }

    /// <summary>A player returns to the place that was kept for them.</summary>
    /// <param name="properties">Their current properties.</param>
    public void Rejoin(Member member, IPlayerConnection connection, RoomProperties properties)
    {
        member.AwayTimer?.Dispose();
        member.Connection = connection;
        ReplacePlayerProperties(member, properties);
        SendState(member);
        Broadcast(new PlayerReconnected(member.UniqueNumber));
        Battle?.OnPlayerReturned(member);
        MatchIfSearching();
    }

    /// <summary>A player has lost their connection. Their place is kept for a while.</summary>
    public void HandleDisconnect(Member member)
    {
        member.Connection = null;
        member.AwaySince = rooms.Now;
        SendToOthers(member, new PlayerDisconnected(member.UniqueNumber));
        Battle?.OnPlayerAway(member);
        var timeout = IsFighting && founder.Kind.IsSearch() ? BattleTimeout : DefaultTimeout;
        member.AwayTimer = rooms.RunAfter(timeout, () =>
        {
            if (member.Connection is null)
                Leave(member);
        });
    }

    /// <param name="removedBy">The member who removed this one, if any.</param>
    public void Leave(Member member, Member? removedBy = null)
    {
        if (!members.Contains(member))
            return;
        if (Battle is null && founder.Kind.IsSearch())
            AssignBlame(removedBy ?? member);
        var master = Master;
        member.AwayTimer?.Dispose();
        member.Connection?.Send(new RoomLeft());
        member.Connection = null;
        members.Remove(member);
        rooms.UnregisterMember(member);
        Broadcast(new PlayerLeft(member.UniqueNumber));
        if (Master != master && members.Count > 0)
            Broadcast(new MasterChanged(Master));
        Battle?.OnPlayerGone(member);
        if (members.Count == 0)
            rooms.Close(this);
        else if (founder.Kind.IsSearch())
            rooms.RunAfter(ResumeDelay, () =>
            {
                (meetingTime, ReadyCheck) = (null, new(rooms));
                MatchIfSearching();
            });
    }

    public void ReplacePlayerProperties(Member member, RoomProperties properties)
    {
        var changed = GetChanges(member.Properties, properties);
        member.Properties = properties;
        if (changed.Count > 0)
            SendToOthers(member, new PlayerChanged(member.UniqueNumber, changed));
    }

    public void ReplaceRoomProperties(RoomProperties newProperties)
    {
        if (IsFighting)
            return;
        newProperties = WithFounder(founder, newProperties);
        var changed = GetChanges(properties, newProperties);
        properties = newProperties;
        if (changed.Count > 0)
            Broadcast(new RoomChanged(changed));
    }

    /// <returns>Whether the call was accepted.</returns>
    public bool TryRelay(Member sender, RoomCall call)
    {
        // Only operations are buffered: a battle has a limited number of them. Anything else could fill the server's memory.
        var accepted = call.Name == RoomCall.ReceiveLog ? Battle?.Receive(sender, call) : call with { IsBuffered = false };
        if (accepted is null)
            return false;
        var elapsed = rooms.Now - meetingTime;
        sender.IsReady |= call is { Name: RoomCall.SyncGameStart, Arguments: [] } && elapsed >= MinReadyTime && elapsed < MaxReadyTime;
        Relay(sender, accepted);
        return true;
    }

    /// <summary>Sends a call in the name of a member, who need not be connected.</summary>
    public void Relay(Member sender, RoomCall call)
    {
        var called = new RoomCalled(sender.UniqueNumber, sender.Uid, call);
        if (call.IsBuffered)
            buffer.Add(called);
        if (call.ToAll)
            Broadcast(called);
        else
            SendToOthers(sender, called);
    }

    public void Remove(int number)
    {
        if (!IsFighting && members.Find(member => member.UniqueNumber == number) is { } member)
            Leave(member, removedBy: members[0]);
    }

    public void ClearBuffer()
    {
        if (!IsFighting)
            buffer.Clear();
    }

    /// <summary>Called when somebody leaves before the battle. If two players had met in a search, decides which of them is to blame.</summary>
    void AssignBlame(Member leaver)
    {
        if (members.Find(member => member != leaver) is not { } other)
            return;
        if (other.IsReady || rooms.Now - meetingTime < MaxReadyTime)
        {
            if (!rooms.IsExcluded(other.Uid))
                rooms.RecordDodgedMatch(leaver.Uid);
        }
        else if (leaver.IsReady)
            rooms.Exclude(other.Uid);
    }

    void Add(Member member)
    {
        members.Add(member);
        if (members.Count == Capacity)
            meetingTime = rooms.Now;
        SendState(member);
        SendToOthers(member, new PlayerJoined(member.PublicState));
        if (Master == member.UniqueNumber)
            SendToOthers(member, new MasterChanged(Master));
        MatchIfSearching();
    }

    void MatchIfSearching()
    {
        if (IsSearching)
            rooms.MatchPlayers();
    }

    void SendState(Member member)
    {
        member.Connection!.Send(new RoomEntered(member.OriginalRoomName, member.UniqueNumber, Master, properties, [.. members.Select(each => each.PublicState)]));
        foreach (var call in buffer)
            member.Connection.Send(call);
    }

    void Broadcast(RoomNews news)
    {
        foreach (var member in members)
            member.Connection?.Send(news);
    }

    void SendToOthers(Member sender, RoomNews news)
    {
        foreach (var member in members.Where(member => member != sender))
            member.Connection?.Send(news);
    }

    /// <summary>Sets the founder and the kind of battle, whatever the player sent.</summary>
    static RoomProperties WithFounder(Ticket founder, RoomProperties properties) =>
        new(properties) { ["o"] = founder.Uid, ["battle_type"] = (int)founder.Kind };

    static RoomProperties GetChanges(RoomProperties before, RoomProperties after) =>
        new(after.Where(entry => !before.TryGetValue(entry.Key, out var value) || value != entry.Value));
}
