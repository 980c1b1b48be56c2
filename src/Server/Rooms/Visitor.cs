using RoomRx;

namespace Morvesk.Server;

/// <summary>One line of one player. It checks everything; the rooms trust it.</summary>
sealed class Visitor(Rooms rooms, ILine line) : IRoomService
{
    public const string Version = "0.0.5";

    const int MostProperties = 32, LongestText = 12 * 1024, MostArguments = 8;

    static readonly Task<RoomRefusal?> Welcome = Task.FromResult<RoomRefusal?>(null);

    Ticket? ticket;
    RoomLogin login = new("", "", "", []);
    Room? room;
    Member? member;
    bool isClosed;

    bool IsMaster => room is not null && member?.Number == room.Master;

    public Task<RoomRefusal?> Connect(RoomLogin login) => rooms.With(() =>
    {
        if (ticket is not null || isClosed)
            return Refuse("This line is in use.");
        if (login.Version != Version)
            return Refuse("Another version of the game is needed.");
        if (!IsSound(login.Properties) || login.Name.Length > 100 || rooms.Tickets.Find(login.Token) is not { } known)
            return Refuse("Nobody has asked for a match with this token.");
        (ticket, this.login) = (known, login);
        rooms.Register(known.Uid, this)?.Replace();
        return Welcome;
    });

    public Task<RoomRefusal?> Create(RoomTable properties) => rooms.With(() =>
    {
        if (ticket is null || room is not null || !IsSound(properties))
            return Refuse("No room can be opened now.");
        Enter(rooms.Open(ticket, properties));
        return Welcome;
    });

    public Task<RoomRefusal?> Join(string name) => rooms.With(() =>
    {
        if (ticket is null || room is not null || rooms.Find(name) is not { } found || found.Founder.Kind != ticket.Kind || found.Founder.Code != ticket.Code)
            return Refuse("There is no such room.");
        if (found.Members.Count >= Room.Places || found.Battle is { IsRunning: true })
            return Refuse("The room is full.", RoomRefusal.Full);
        Enter(found);
        return Welcome;
    });

    public Task<RoomRefusal?> Rejoin(string name) => rooms.With(() =>
    {
        if (ticket is null || room is not null || rooms.Find(name) is not { } found || found.Find(ticket.Uid) is not { } place)
            return Refuse("The place is no longer kept.");
        (room, member) = (found, place);
        found.Return(place, line, Member.Own(ticket, login.Properties));
        return Welcome;
    });

    public Task Leave() => Do(() =>
    {
        var (left, place) = (room, member);
        (room, member) = (null, null);
        left?.Leave(place!);
    });

    public Task SetPlayerProperties(RoomTable properties) => Do(() =>
    {
        if (ticket is null || !IsSound(properties))
            return;
        login = login with { Properties = properties };
        room?.Change(member!, Member.Own(ticket, properties));
    });

    public Task SetRoomProperties(RoomTable properties) => Do(() =>
    {
        if (IsMaster && IsSound(properties))
            room!.Change(properties);
    });

    public Task<bool> Call(RoomCall call) => rooms.With(() => Task.FromResult(
        room is not null && call.Name.Length <= 40 && call.Arguments.Length <= MostArguments && call.Arguments.All(IsSound) && room.Call(member!, call)));

    public Task Remove(int player) => Do(() =>
    {
        if (IsMaster && player != member!.Number)
            room!.Remove(player);
    });

    public Task ClearBuffer() => Do(() =>
    {
        if (IsMaster)
            room!.ClearBuffer();
    });

    /// <summary>The line is cut.</summary>
    public void Cut() => rooms.With(() =>
    {
        if (ticket is not null)
            rooms.Forget(ticket.Uid, this);
        Fall();
    });

    /// <summary>The player comes over a new line.</summary>
    void Replace()
    {
        line.Tell(new PlayerReplaced());
        Fall();
        line.Close();
    }

    void Fall()
    {
        isClosed = true;
        var (left, place) = (room, member);
        (room, member) = (null, null);
        if (place?.Line == line)
            left!.Cut(place);
    }

    void Enter(Room found)
    {
        room = found;
        member = found.Enter(ticket!, login, line);
    }

    Task Do(Action action)
    {
        rooms.With(() =>
        {
            if (!isClosed)
                action();
        });
        return Task.CompletedTask;
    }

    static Task<RoomRefusal?> Refuse(string reason, int code = 1) => Task.FromResult<RoomRefusal?>(new(code, reason));

    static bool IsSound(RoomTable table) => table.Count <= MostProperties && table.All(entry => entry.Key.Length <= 40 && IsSound(entry.Value));

    static bool IsSound(RoomValue value) => value.ToString().Length <= LongestText;
}
