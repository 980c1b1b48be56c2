using Microsoft.Extensions.Logging;
using QaGameLib.BattleCore;
using RoomRx;

namespace Morvesk.Server;

/// <summary>
/// Replays a battle between two people with its own engine, and only passes on operations that the sender may send and the rules accept. It alone
/// decides who wins.
/// </summary>
sealed class Referee : IRoomBattle
{
    const int LongestOperation = 8 * 1024;

    /// <summary>
    /// How long an opponent must be away to lose: two seconds less than the players' games count, since they may notice it later. Friends in a room
    /// only count to three.
    /// </summary>
    static readonly TimeSpan AwayTooLong = TimeSpan.FromSeconds(88), AwayTooLongInRoom = TimeSpan.FromSeconds(1);

    /// <summary>The time after which the server declares the winner itself.</summary>
    static readonly TimeSpan Unclaimed = TimeSpan.FromSeconds(5);

    /// <summary>
    /// The server's time limit for a turn, a minute and a half longer than the game's. A player who exceeds it is disconnected; if it happens again,
    /// in this turn or a later one, they lose their place. Moves don't extend the limit, or a battle could last for hours.
    /// </summary>
    static readonly TimeSpan Idle = TimeSpan.FromSeconds(TurnTime.Seconds + 90);

    /// <summary>
    /// The maximum number of refused operations per player, far more than any game sends. The engine remembers each, so it would grow without end.
    /// </summary>
    const int MostInVain = 500;

    readonly Rooms rooms;
    readonly Room room;
    readonly ILogger log;
    readonly Action<Referee> ended;
    readonly HashSet<string> urged = [];
    readonly ITimer idle;
    readonly HashSet<string> gone = [], opened = [];
    readonly Dictionary<string, int> inVain = [];
    readonly Dictionary<(long, OP_TYPE, string), string> hashes = [];
    TimeSpan left; // for the current turn
    DateTimeOffset? since; // when the clock last started; null while it is paused

    /// <param name="ended">Called once when the battle is over or can't continue. The rooms are locked meanwhile.</param>
    public Referee(Rooms rooms, Room room, QaGameManager game, ILogger log, Action<Referee> ended)
    {
        (this.rooms, this.room, this.log, this.ended) = (rooms, room, log, ended);
        Game = game;
        game.GameStart();
        idle = rooms.After(Timeout.InfiniteTimeSpan, Urge);
        Rest();
    }

    public QaGameManager Game { get; }

    public bool IsRunning { get; private set; } = true;

    /// <summary>The uid of the winner; null if the battle does not count.</summary>
    public string? Winner { get; private set; }

    /// <summary>The hash of the battle after an operation; null if the players never received it.</summary>
    public string? HashAfter(OpBase operation) => hashes.GetValueOrDefault((operation.tl, operation.t, operation.pid));

    public RoomCall? Take(Member sender, RoomCall call)
    {
        var refused = inVain.GetValueOrDefault(sender.Uid);
        if (!IsRunning || refused >= MostInVain || Read(call) is not { } operation)
            return null;
        operation.pid = sender.Uid;
        if (!IsAllowed(sender, operation))
            return null;
        if (!Post(operation))
        {
            inVain[sender.Uid] = refused + 1;
            return null;
        }
        var isForAll = operation.t != OP_TYPE.USER_SELECTING;
        return Write(operation) with { ToAll = isForAll, IsBuffered = isForAll };
    }

    public void Leave(Member member) => RunOn();

    public void Return(Member member)
    {
        if (gone.Count > 0)
            rooms.After(Unclaimed, Claim);
        RunOn();
    }

    public void End(Member member)
    {
        if (!IsRunning)
            return;
        gone.Add(member.Uid);
        if (Other(member) is null || gone.Count == Room.Places)
            Close(null);
        else
            rooms.After(Unclaimed, Claim);
    }

    /// <summary>
    /// Ends the battle for a player who leaves it. If the other one is away too, nobody wins unless that one returns in time and claims the victory.
    /// </summary>
    public void GiveUp(string uid)
    {
        if (!IsRunning)
            return;
        if (room.Find(uid) is not { } member)
        {
            Claim(); // already left
            return;
        }
        if (Other(member) is not { Line: not null } other)
            room.Leave(member);
        else if (member.Line is null)
            SayAs(other, new OpNetworkResult { pid = other.Uid });
        else
            Retire(uid, isCheat: false);
    }

    /// <summary>Makes a player lose, because they gave up or cheated.</summary>
    public void Retire(string uid, bool isCheat)
    {
        if (IsRunning && room.Find(uid) is { } member)
            SayAs(member, new OpRetire(SideOf(uid), isCheat ? 1 : 0) { pid = uid });
    }

    /// <summary>Ends the battle without a winner.</summary>
    public void CallOff()
    {
        if (IsRunning)
            Close(null);
    }

    static RoomCall Write(OpBase operation) => new(RoomCall.ReceiveLog, [RelayedOperation.Encipher(operation), 1, (int)operation.t], ToAll: true, IsBuffered: true);

    OpBase? Read(RoomCall call)
    {
        try
        {
            return call.Arguments is [var bytes, _, var kind] && bytes.Bytes is { Length: <= LongestOperation } text
                ? RelayedOperation.Decipher(text, (OP_TYPE)kind.Number) : null;
        }
        catch (FormatException)
        {
            return null;
        }
    }

    bool IsAllowed(Member sender, OpBase operation) => operation switch
    {
        OpRetire retire => retire.user == SideOf(sender.Uid) && retire.ch == 0,
        OpNetworkResult => Other(sender) is not { } opponent || opponent.Line is null && rooms.Now - opponent.AwaySince >= LongestAbsence,
        OpGameStart => false,
        OpOpeningEnd => !opened.Contains(sender.Uid),
        OpMariganReady => opened.Count == Room.Places,
        OpMarigan => Game.data.isMariganStart,
        OpUserSelecting selecting => selecting.user == SideOf(sender.Uid),
        _ => true,
    };

    /// <returns>Whether the operation was accepted. Refused and repeated ones are not passed on.</returns>
    bool Post(OpBase operation)
    {
        if (operation.t == OP_TYPE.USER_SELECTING)
            return true;
        if (operation is OpOpeningEnd)
            opened.Add(operation.pid);
        var (isOpening, turn) = (Game.IsMarigan, Game.data.currentTurn);
        try
        {
            if (!Game.PostOperation(operation))
                return false;
        }
        catch (Exception error)
        {
            // Both players' games hit the same error and go on.
            log.LogError(error, "The rules cannot play {Operation}", Json.Write(operation));
        }
        hashes[(operation.tl, operation.t, operation.pid)] = Game.GameHash();
        if (isOpening || Game.data.currentTurn > turn)
            Rest();
        if (Game.GetTimelines().LastOrDefault(record => record.type == TL_Type.GAME_END) is { } end)
            Close(Game.data.players[end.user].uid);
        return true;
    }

    /// <summary>Applies an operation of the server, and sends it to both players.</summary>
    void SayAs(Member member, OpBase operation)
    {
        Post(operation);
        room.Relay(member, Write(operation));
    }

    /// <summary>Declares the remaining player the winner.</summary>
    void Claim()
    {
        if (IsRunning && room.Members is [{ Line: not null } winner])
            SayAs(winner, new OpNetworkResult { pid = winner.Uid });
    }

    void Rest()
    {
        (left, since) = (Idle, null);
        RunOn();
    }

    /// <summary>Updates the clock. Like the games' clocks, it is paused while the waiting player is away.</summary>
    void RunOn()
    {
        var (now, standsStill) = (rooms.Now, room.Members.Any(member => member.Line is null && !IsWaitedFor(member.Uid)));
        left -= now - (since ?? now);
        since = standsStill ? null : now;
        idle.Change(standsStill ? Timeout.InfiniteTimeSpan : TimeSpan.FromTicks(Math.Max(0, left.Ticks)), Timeout.InfiniteTimeSpan);
    }

    /// <summary>
    /// Called when a player exceeds the time limit. The first time they are only disconnected. Games reconnect at once, so the second time they lose
    /// their place.
    /// </summary>
    void Urge()
    {
        if (!IsRunning || room.Members.Count < Room.Places || since is null)
            return;
        Rest();
        foreach (var member in room.Members.Where(member => IsWaitedFor(member.Uid)).ToArray())
        {
            if (urged.Add(member.Uid))
                rooms.Drop(member.Uid);
            else
                room.Leave(member);
        }
    }

    bool IsWaitedFor(string uid) =>
        Game.IsMarigan ? !opened.Contains(uid) || Game.data.isMariganStart && Game.data.players[SideOf(uid)].marigan : Game.data.currentPlayer.uid == uid;

    void Close(string? winner)
    {
        IsRunning = false;
        Winner = winner;
        idle.Dispose();
        ended(this);
    }

    TimeSpan LongestAbsence => room.Founder.Kind == BattleKind.ROOM_MATCHI ? AwayTooLongInRoom : AwayTooLong;

    Member? Other(Member member) => room.Members.FirstOrDefault(other => other != member);

    Actor SideOf(string uid) => Game.data.players.First(player => player.uid == uid).actor;
}
