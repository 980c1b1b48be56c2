using RoomRx;

namespace Morvesk.Server;

/// <summary>One connection of a player. It validates everything, since even null may arrive; the rooms trust it.</summary>
sealed class Visitor(Rooms rooms, ILine line) : IRoomService
{
    public const string Version = "0.0.5";

    const int MostProperties = 32, LongestName = 100, LongestKey = 40, LongestText = 12 * 1024, MostArguments = 8;

    /// <summary>
    /// The maximum number of requests and characters per <see cref="While"/>, twice what a whole battle needs. Anything beyond is ignored, and a
    /// player who goes on is disconnected, so that nobody else suffers.
    /// </summary>
    const int MostRequests = 500, MostLetters = 200_000, FarTooMany = 2;

    const RoomRefusal? Welcome = null;

    static readonly TimeSpan While = TimeSpan.FromSeconds(10);

    Ticket? ticket;
    RoomLogin login = new("", "", "", []);
    Member? member;
    bool isClosed;
    int requests, letters;
    DateTimeOffset counted;

    /// <summary>The player's room, if they still have a place there: others may have removed them.</summary>
    Room? Here => member?.Line == line ? member.Room : null;

    /// <summary>The player's room, if they own it.</summary>
    Room? Own => Here is { } room && room.Master == member!.Number ? room : null;

    public Task<RoomRefusal?> Connect(RoomLogin login) => Ask(() =>
    {
        if (ticket is not null)
            return Refuse("This line is in use.");
        if (login is not { Version: Version })
            return Refuse("Another version of the game is needed.");
        if (login is not { Name.Length: <= LongestName, Token: { } token } || !IsSound(login.Properties) || rooms.Tickets.Find(token) is not { } known)
            return Refuse("Nobody has asked for a match with this token.");
        (ticket, this.login) = (known, login);
        rooms.Register(known.Uid, this)?.Replace();
        return Welcome;
    });

    public Task<RoomRefusal?> Create(RoomTable properties) => Ask(() =>
    {
        if (ticket is null || Here is not null || !IsSound(properties) || !ticket.Kind.IsSearch() && !rooms.Numbers.IsFor(ticket))
            return Refuse("No room can be opened now.");
        rooms.GiveUp(ticket.Uid);
        member = rooms.Open(ticket, properties).Enter(ticket, login, line);
        return Welcome;
    });

    public Task<RoomRefusal?> Join(string name) => Ask(() =>
    {
        if (ticket is null || Here is not null || rooms.Find(name)?.Find(ticket.Uid) is not null)
            return Refuse("You have a place already.");
        rooms.GiveUp(ticket.Uid);
        if (rooms.Find(name) is not { } room || room.Founder.Kind != ticket.Kind || room.Founder.Code != ticket.Code)
            return Refuse("There is no such room.");
        if (room.Members.Count >= Room.Places || room.Battle is { IsRunning: true })
            return Refuse("The room is full.", RoomRefusal.Full);
        if (ticket.Kind.IsSearch() && !room.IsFor(ticket))
            return Refuse("Nobody there suits you.");
        member = room.Enter(ticket, login, line);
        return Welcome;
    });

    public Task<RoomRefusal?> Rejoin(string name) => Ask(() =>
    {
        if (ticket is null || Here is not null || rooms.Find(name) is not { } room || room.Find(ticket.Uid) is not { } place)
            return Refuse("The place is no longer kept.");
        member = place;
        room.Return(place, line, Member.Own(ticket, login.Properties));
        return Welcome;
    });

    public Task Leave() => Do(() => Here?.Leave(member!));

    public Task SetPlayerProperties(RoomTable properties) => Do(() =>
    {
        if (ticket is null || !IsSound(properties) || IsTooLong(properties.Length))
            return;
        login = login with { Properties = properties };
        Here?.Change(member!, Member.Own(ticket, properties));
    });

    public Task SetRoomProperties(RoomTable properties) => Do(() =>
    {
        if (IsSound(properties) && !IsTooLong(properties.Length))
            Own?.Change(properties);
    });

    public Task<bool> Call(RoomCall call) => Ask(false, () =>
        call is { Name.Length: <= LongestKey, Arguments.Length: <= MostArguments } && call.Arguments.All(IsSound) && !IsTooLong(call.Length) && Here?.Call(member!, call) == true);

    public Task Remove(int player) => Do(() =>
    {
        if (player != member?.Number)
            Own?.Remove(player);
    });

    public Task ClearBuffer() => Do(() => Own?.ClearBuffer());

    /// <summary>The connection is lost.</summary>
    public void Cut() => rooms.With(() =>
    {
        if (ticket is not null)
            rooms.Forget(ticket.Uid, this);
        Fall();
    });

    /// <summary>Disconnects the player, as if the connection were lost. They may return with a new one.</summary>
    public void Drop()
    {
        Fall();
        line.Close();
    }

    /// <summary>The player has opened a new connection.</summary>
    void Replace()
    {
        line.Tell(new PlayerReplaced());
        Drop();
    }

    void Fall()
    {
        isClosed = true;
        Here?.Cut(member!);
    }

    Task<RoomRefusal?> Ask(Func<RoomRefusal?> work) => Ask(Refuse("This line is closed."), work);

    /// <param name="refusal">The answer if the connection is closed, or the player sends too much.</param>
    Task<T> Ask<T>(T refusal, Func<T> work) => rooms.With(() => Task.FromResult(isClosed || IsTooMuch() ? refusal : work()));

    Task Do(Action work) => Ask(false, () =>
    {
        work();
        return true;
    });

    bool IsTooMuch()
    {
        if (rooms.Now - counted >= While)
            (counted, requests, letters) = (rooms.Now, 0, 0);
        return IsTooMuch(++requests, MostRequests);
    }

    bool IsTooLong(int length) => IsTooMuch(letters += length, MostLetters);

    bool IsTooMuch(int amount, int most)
    {
        if (amount >= FarTooMany * most && !isClosed)
            Drop();
        return amount > most;
    }

    static RoomRefusal? Refuse(string reason, int code = 1) => new(code, reason);

    static bool IsSound(RoomTable table) => table is { Count: <= MostProperties } && table.All(entry => entry.Key.Length <= LongestKey && IsSound(entry.Value));

    static bool IsSound(RoomValue value) => value.ToString().Length <= LongestText;
}
