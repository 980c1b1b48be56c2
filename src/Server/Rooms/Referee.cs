using Microsoft.Extensions.Logging;
using QaGameLib.BattleCore;
using RoomRx;

namespace Morvesk.Server;

/// <summary>
/// Follows a battle between two people with an engine of its own, and lets pass only what its sender may send. It alone decides who has won.
/// </summary>
sealed class Referee : IRoomBattle
{
    const int LongestOperation = 8 * 1024;

    /// <summary>How long an opponent must have been away before he has lost; his own count may begin a little later than ours.</summary>
    static readonly TimeSpan AwayTooLong = TimeSpan.FromSeconds(88);

    /// <summary>When the battle ends though nobody says so.</summary>
    static readonly TimeSpan Unclaimed = TimeSpan.FromSeconds(5);

    /// <summary>Who lets the other wait so long is taken off the line.</summary>
    static readonly TimeSpan Idle = TimeSpan.FromSeconds(180);

    readonly Rooms rooms;
    readonly Room room;
    readonly ILogger log;
    readonly Action<Referee> ended;
    readonly ITimer idle;
    readonly HashSet<string> gone = [], opened = [];

    /// <param name="ended">Hears once when the battle is over, or cannot be fought any more. The rooms stand still meanwhile.</param>
    public Referee(Rooms rooms, Room room, QaGameManager game, ILogger log, Action<Referee> ended)
    {
        (this.rooms, this.room, this.log, this.ended) = (rooms, room, log, ended);
        Game = game;
        game.GameStart();
        idle = rooms.After(Idle, DropWhoeverIsWaitedFor);
    }

    public QaGameManager Game { get; }

    public bool IsRunning { get; private set; } = true;

    /// <summary>The uid of the winner; none for a battle that does not count.</summary>
    public string? Winner { get; private set; }

    /// <summary>The fingerprint after each operation that both players got.</summary>
    public Dictionary<long, string> Hashes { get; } = [];

    public RoomCall? Take(Member sender, RoomCall call)
    {
        if (!IsRunning || Read(call) is not { } operation)
            return null;
        operation.pid = sender.Uid;
        if (!IsAllowed(sender, operation))
            return null;
        Post(operation);
        var isForAll = operation.t != OP_TYPE.USER_SELECTING;
        return Write(operation) with { ToAll = isForAll, IsBuffered = isForAll };
    }

    public void Leave(Member member)
    {
    }

    public void Return(Member member) => Rest();

    public void End(Member member)
    {
        if (!IsRunning)
            return;
        gone.Add(member.Uid);
        if (Other(member) is null || gone.Count == Room.Places)
            Close(null);
        else
            rooms.After(Unclaimed, () => Claim(member));
    }

    /// <summary>Lets a player lose who gives up, or whom the server has found to be false.</summary>
    public void Retire(string uid, bool isCheat)
    {
        if (IsRunning && room.Find(uid) is { } member)
            Say(member, new OpRetire(SideOf(uid), isCheat ? 1 : 0) { pid = uid });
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
        OpNetworkResult => Other(sender) is not { } opponent || opponent.Line is null && rooms.Now - opponent.AwaySince >= AwayTooLong,
        OpGameStart => false,
        OpUserSelecting selecting => selecting.user == SideOf(sender.Uid),
        _ => true,
    };

    void Post(OpBase operation)
    {
        if (operation.t == OP_TYPE.USER_SELECTING)
            return;
        if (operation is OpOpeningEnd)
            opened.Add(operation.pid);
        try
        {
            Game.PostOperation(operation);
        }
        catch (Exception error)
        {
            // Both players' games meet the same error and go on.
            log.LogError(error, "The rules cannot play {Operation}", Json.Write(operation));
        }
        Hashes[operation.tl] = Game.GameHash();
        Rest();
        if (Game.GetTimelines().LastOrDefault(record => record.type == TL_Type.GAME_END) is { } end)
            Close(Game.data.players[end.user].uid);
    }

    /// <summary>Says what the server has decided, to both and to its own engine.</summary>
    void Say(Member member, OpBase operation)
    {
        Post(operation);
        room.Relay(member, Write(operation));
    }

    /// <summary>The other one has stayed, but has not claimed his victory.</summary>
    void Claim(Member lost)
    {
        if (IsRunning && Other(lost) is { Line: not null } winner)
            Say(winner, new OpNetworkResult { pid = winner.Uid });
    }

    void Rest() => idle.Change(Idle, Timeout.InfiniteTimeSpan);

    void DropWhoeverIsWaitedFor()
    {
        if (!IsRunning || room.Members.Count < Room.Places || room.Members.Any(member => member.Line is null))
            return;
        foreach (var member in room.Members.Where(member => IsWaitedFor(member.Uid)).ToArray())
            member.Line!.Close();
        Rest();
    }

    bool IsWaitedFor(string uid) =>
        Game.IsMarigan ? !opened.Contains(uid) || Game.data.players[SideOf(uid)].marigan : Game.data.currentPlayer.uid == uid;

    void Close(string? winner)
    {
        IsRunning = false;
        Winner = winner;
        idle.Dispose();
        ended(this);
    }

    Member? Other(Member member) => room.Members.FirstOrDefault(other => other != member);

    Actor SideOf(string uid) => Game.data.players.First(player => player.uid == uid).actor;
}
