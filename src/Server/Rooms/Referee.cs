using Microsoft.Extensions.Logging;
using QaGameLib.BattleCore;
using RoomRx;

namespace Morvesk.Server;

/// <summary>
/// Follows a battle between two people with an engine of its own, and lets pass only what its sender may send and what the rules take. It alone
/// decides who has won.
/// </summary>
sealed class Referee : IRoomBattle
{
    const int LongestOperation = 8 * 1024;

    /// <summary>
    /// How long an opponent must have been away before he has lost: two seconds less than players count, who may have heard of it later. Friends in
    /// a room count only to three.
    /// </summary>
    static readonly TimeSpan AwayTooLong = TimeSpan.FromSeconds(88), AwayTooLongInRoom = TimeSpan.FromSeconds(1);

    /// <summary>When the battle ends though nobody says so.</summary>
    static readonly TimeSpan Unclaimed = TimeSpan.FromSeconds(5);

    /// <summary>
    /// A minute and a half more than a game allows for a turn. Whose turn is longer is taken off the line, and who lets as much pass again, in this
    /// turn or a later one, has left. Single moves give no more time, or a battle could last for hours.
    /// </summary>
    static readonly TimeSpan Idle = TimeSpan.FromSeconds(TurnTime.Seconds + 90);

    /// <summary>
    /// Operations that the rules refuse to one player, far more than any game makes. The engine remembers each, and would grow for as long as he likes.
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
    TimeSpan left; // of the time for this turn
    DateTimeOffset? since; // when that has begun to run; none while it stands still

    /// <param name="ended">Hears once when the battle is over, or cannot be fought any more. The rooms stand still meanwhile.</param>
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

    /// <summary>The uid of the winner; none for a battle that does not count.</summary>
    public string? Winner { get; private set; }

    /// <summary>The fingerprint of the battle after an operation; none for one that the players never got.</summary>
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
    /// A player does not want to fight on. While the other one is away too, nobody can win: if he comes back in time, he can claim the victory.
    /// </summary>
    public void GiveUp(string uid)
    {
        if (!IsRunning)
            return;
        if (room.Find(uid) is not { } member)
        {
            Claim(); // he has left already
            return;
        }
        if (Other(member) is not { Line: not null } other)
            room.Leave(member);
        else if (member.Line is null)
            SayAs(other, new OpNetworkResult { pid = other.Uid });
        else
            Retire(uid, isCheat: false);
    }

    /// <summary>Lets a player lose who gives up, or whom the server has found to be false.</summary>
    public void Retire(string uid, bool isCheat)
    {
        if (IsRunning && room.Find(uid) is { } member)
            SayAs(member, new OpRetire(SideOf(uid), isCheat ? 1 : 0) { pid = uid });
    }

    /// <summary>The battle is none.</summary>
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

    /// <returns>Whether it counts. What the rules refuse, or know already, is of no use to anybody.</returns>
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
            // Both players' games meet the same error and go on.
            log.LogError(error, "The rules cannot play {Operation}", Json.Write(operation));
        }
        hashes[(operation.tl, operation.t, operation.pid)] = Game.GameHash();
        if (isOpening || Game.data.currentTurn > turn)
            Rest();
        if (Game.GetTimelines().LastOrDefault(record => record.type == TL_Type.GAME_END) is { } end)
            Close(Game.data.players[end.user].uid);
        return true;
    }

    /// <summary>Says what the server has decided, to both and to its own engine.</summary>
    void SayAs(Member member, OpBase operation)
    {
        Post(operation);
        room.Relay(member, Write(operation));
    }

    /// <summary>Whoever has stayed has won, though he has not said so.</summary>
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

    /// <summary>While somebody is away who waits, nobody waits. The games' clocks stand still too.</summary>
    void RunOn()
    {
        var (now, standsStill) = (rooms.Now, room.Members.Any(member => member.Line is null && !IsWaitedFor(member.Uid)));
        left -= now - (since ?? now);
        since = standsStill ? null : now;
        idle.Change(standsStill ? Timeout.InfiniteTimeSpan : TimeSpan.FromTicks(Math.Max(0, left.Ticks)), Timeout.InfiniteTimeSpan);
    }

    /// <summary>
    /// Somebody has waited for long. His game brings a player back as soon as he is taken off the line, and that alone must not help him.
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
