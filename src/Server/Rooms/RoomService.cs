using RoomRx;

namespace Morvesk.Server;

/// <summary>One connection of a player. It validates everything, since even null may arrive; the rooms trust it.</summary>
sealed class RoomService(Rooms rooms, IPlayerConnection connection) : IRoomService
{
    public const string Version = "0.0.5";

    const int MaxProperties = 32, MaxNameLength = 100, MaxKeyLength = 40, MaxTextLength = 12 * 1024, MaxArguments = 8;

    /// <summary>
    /// The maximum number of requests and characters per <see cref="LimitPeriod"/>, twice what a whole battle needs. Anything beyond is ignored, and a
    /// player who goes on is disconnected, so that nobody else suffers.
    /// </summary>
    const int MaxRequests = 500, MaxCharacters = 200_000, DisconnectFactor = 2;

    const RoomRefusal? Accepted = null;

    static readonly TimeSpan LimitPeriod = TimeSpan.FromSeconds(10);

    Ticket? ticket;
    RoomLogin login = new("", "", "", []);
    Member? member;
    bool isClosed;
    int requests, characters;
    DateTimeOffset periodStart;

    /// <summary>The player's room, if they still have a place there: others may have removed them.</summary>
    Room? CurrentRoom => member?.Connection == connection ? member.Room : null;

    /// <summary>The player's room, if they own it.</summary>
    Room? OwnedRoom => CurrentRoom is { } room && room.Master == member!.UniqueNumber ? room : null;

    public Task<RoomRefusal?> Connect(RoomLogin login) => Handle(() =>
    {
        if (ticket is not null)
            return Refuse("This connection is in use.");
        if (login is not { Version: Version })
            return Refuse("Another version of the game is needed.");
        if (login is not { Name.Length: <= MaxNameLength, Token: { } token } || !IsValid(login.Properties) || rooms.Tickets.Find(token) is not { } known)
            return Refuse("Nobody has asked for a match with this token.");
        (ticket, this.login) = (known, login);
        rooms.Register(known.Uid, this)?.DisconnectAsReplaced();
        return Accepted;
    });

    public Task<RoomRefusal?> Create(RoomProperties properties) => Handle(() =>
    {
        if (ticket is null || CurrentRoom is not null || !IsValid(properties) || !ticket.Kind.IsSearch() && !rooms.Numbers.CanOpen(ticket))
            return Refuse("No room can be opened now.");
        rooms.Leave(ticket.Uid);
        member = rooms.Open(ticket, properties).Enter(ticket, login, connection);
        return Accepted;
    });

    public Task<RoomRefusal?> Join(string name) => Handle(() =>
    {
        if (ticket is null || CurrentRoom is not null || rooms.Find(name)?.Find(ticket.Uid) is not null)
            return Refuse("You have a place already.");
        rooms.Leave(ticket.Uid);
        if (rooms.Find(name) is not { } room || room.Founder.Kind != ticket.Kind || room.Founder.Code != ticket.Code)
            return Refuse("There is no such room.");
        if (room.Members.Count >= Room.Capacity || room.Battle is { IsRunning: true })
            return Refuse("The room is full.", RoomRefusal.Full);
        if (ticket.Kind.IsSearch() && !room.CanMatch(ticket))
            return Refuse("Nobody there suits you.");
        member = room.Enter(ticket, login, connection);
        return Accepted;
    });

    public Task<RoomRefusal?> Rejoin(string name) => Handle(() =>
    {
        if (ticket is null || CurrentRoom is not null || rooms.Find(name) is not { } room || room.Find(ticket.Uid) is not { } existing)
            return Refuse("The place is no longer kept.");
        member = existing;
        room.Rejoin(existing, connection, Member.WithIdentity(ticket, login.Properties));
        return Accepted;
    });

    public Task Leave() => Run(() => CurrentRoom?.Leave(member!));

    public Task SetPlayerProperties(RoomProperties properties) => Run(() =>
    {
        if (ticket is null || !IsValid(properties) || IsTooLong(properties.TextLength))
            return;
        login = login with { Properties = properties };
        CurrentRoom?.ReplacePlayerProperties(member!, Member.WithIdentity(ticket, properties));
    });

    public Task SetRoomProperties(RoomProperties properties) => Run(() =>
    {
        if (IsValid(properties) && !IsTooLong(properties.TextLength))
            OwnedRoom?.ReplaceRoomProperties(properties);
    });

    public Task<bool> Call(RoomCall call) => Handle(false, () =>
        call is { Name.Length: <= MaxKeyLength, Arguments.Length: <= MaxArguments } && call.Arguments.All(IsValid)
        && !IsTooLong(call.TextLength) && CurrentRoom?.TryRelay(member!, call) == true);

    public Task Remove(int player) => Run(() =>
    {
        if (player != member?.UniqueNumber)
            OwnedRoom?.Remove(player);
    });

    public Task ClearBuffer() => Run(() => OwnedRoom?.ClearBuffer());

    /// <summary>The connection is lost.</summary>
    public void HandleDisconnect() => rooms.RunLocked(() =>
    {
        if (ticket is not null)
            rooms.Unregister(ticket.Uid, this);
        MarkClosed();
    });

    /// <summary>Disconnects the player, as if the connection were lost. They may return with a new one.</summary>
    public void Disconnect()
    {
        MarkClosed();
        connection.Close();
    }

    /// <summary>The player has opened a new connection.</summary>
    void DisconnectAsReplaced()
    {
        connection.Send(new PlayerReplaced());
        Disconnect();
    }

    void MarkClosed()
    {
        isClosed = true;
        CurrentRoom?.HandleDisconnect(member!);
    }

    Task<RoomRefusal?> Handle(Func<RoomRefusal?> work) => Handle(Refuse("This connection is closed."), work);

    /// <param name="refusal">The answer if the connection is closed, or the player sends too much.</param>
    Task<T> Handle<T>(T refusal, Func<T> work) => rooms.RunLocked(() => Task.FromResult(isClosed || IsOverLimit() ? refusal : work()));

    Task Run(Action work) => Handle(false, () =>
    {
        work();
        return true;
    });

    /// <summary>Counts the request that is being handled.</summary>
    bool IsOverLimit()
    {
        if (rooms.Now - periodStart >= LimitPeriod)
            (periodStart, requests, characters) = (rooms.Now, 0, 0);
        return EnforceLimit(++requests, MaxRequests);
    }

    /// <summary>Adds the length to that of the player's other requests.</summary>
    bool IsTooLong(int length) => EnforceLimit(characters += length, MaxCharacters);

    /// <summary>Disconnects a player who goes far beyond a limit.</summary>
    /// <returns>Whether the limit is exceeded.</returns>
    bool EnforceLimit(int amount, int max)
    {
        if (amount >= DisconnectFactor * max && !isClosed)
            Disconnect();
        return amount > max;
    }

    static RoomRefusal? Refuse(string reason, int code = 1) => new(code, reason);

    static bool IsValid(RoomProperties properties) =>
        properties is { Count: <= MaxProperties } && properties.All(entry => entry.Key.Length <= MaxKeyLength && IsValid(entry.Value));

    static bool IsValid(RoomValue value) => value.ToString().Length <= MaxTextLength;
}
