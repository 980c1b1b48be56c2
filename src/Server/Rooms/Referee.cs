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
    const int MaxOperationLength = 8 * 1024;

    /// <summary>The time after which the server declares the winner itself.</summary>
    static readonly TimeSpan ClaimTimeout = TimeSpan.FromSeconds(5);

    /// <summary>
    /// The server's time limit for a turn, a minute and a half longer than the game's. A player who exceeds it is disconnected; if it happens again,
    /// in this turn or a later one, they lose their place. Moves don't extend the limit, or a battle could last for hours.
    /// </summary>
    static readonly TimeSpan TurnTimeout = TimeSpan.FromSeconds(BattleTimes.Turn + 90);

    /// <summary>
    /// The maximum number of refused operations per player, far more than any game sends. The engine remembers each, so it would grow without end.
    /// </summary>
    const int MaxRefusals = 500;

    readonly Rooms rooms;
    readonly Room room;
    readonly ILogger log;
    readonly Action<Referee> onEnded;
    readonly HashSet<string> timedOut = [];
    readonly ITimer turnTimer;
    readonly HashSet<string> gone = [], pastOpening = [];
    readonly Dictionary<string, int> refusals = [];
    readonly Dictionary<(long, OP_TYPE, string), string> hashes = [];
    TimeSpan timeLeft; // for the current turn
    DateTimeOffset? startTime; // when the clock last started; null while it is paused

    /// <param name="onEnded">Called once when the battle is over or can't continue. The rooms are locked meanwhile.</param>
    public Referee(Rooms rooms, Room room, QaGameManager game, ILogger log, Action<Referee> onEnded)
    {
        (this.rooms, this.room, this.log, this.onEnded) = (rooms, room, log, onEnded);
        Game = game;
        game.GameStart();
        turnTimer = rooms.RunAfter(Timeout.InfiniteTimeSpan, HandleTimeout);
        ResetClock();
    }

    public QaGameManager Game { get; }

    public bool IsRunning { get; private set; } = true;

    /// <summary>The uid of the winner; null if the battle does not count.</summary>
    public string? Winner { get; private set; }

    /// <summary>The hash of the battle after an operation; null if the players never received it.</summary>
    public string? FindHashAfter(OpBase operation) => hashes.GetValueOrDefault((operation.tl, operation.t, operation.pid));

    public RoomCall? Receive(Member sender, RoomCall call)
    {
        var refused = refusals.GetValueOrDefault(sender.Uid);
        if (!IsRunning || refused >= MaxRefusals || Read(call) is not { } operation)
            return null;
        operation.pid = sender.Uid;
        if (!IsAllowed(sender, operation))
            return null;
        if (!Post(operation))
        {
            refusals[sender.Uid] = refused + 1;
            return null;
        }
        var isForAll = operation.t != OP_TYPE.USER_SELECTING;
        return Write(operation) with { ToAll = isForAll, IsBuffered = isForAll };
    }

    public void OnPlayerAway(Member member) => UpdateClock();

    public void OnPlayerReturned(Member member)
    {
        if (gone.Count > 0)
            rooms.RunAfter(ClaimTimeout, DeclareWinner);
        UpdateClock();
    }

    public void OnPlayerGone(Member member)
    {
        if (!IsRunning)
            return;
        gone.Add(member.Uid);
        if (FindOpponent(member) is null || gone.Count == Room.Capacity)
            Close(null);
        else
            rooms.RunAfter(ClaimTimeout, DeclareWinner);
    }

    /// <summary>
    /// Ends the battle for a player who leaves it. If the other one is away too, nobody wins unless that one returns in time and claims the victory.
    /// </summary>
    public void GiveUp(string uid)
    {
        if (IsRunning && room.Find(uid) is { } member)
            room.Leave(member);
        DeclareWinner();
    }

    /// <summary>Makes a player lose, because they cheated.</summary>
    public void Retire(string uid)
    {
        if (IsRunning && room.Find(uid) is { } member)
            SendAs(member, new OpRetire(GetActor(uid), 1) { pid = uid });
    }

    /// <summary>Ends the battle without a winner.</summary>
    public void Cancel()
    {
        if (IsRunning)
            Close(null);
    }

    static RoomCall Write(OpBase operation) => new(RoomCall.ReceiveLog, [RelayedOperation.Encrypt(operation), 1, (int)operation.t], ToAll: true, IsBuffered: true);

    OpBase? Read(RoomCall call)
    {
        try
        {
            return call.Arguments is [var bytes, _, var kind] && bytes.Bytes is { Length: <= MaxOperationLength } text
                ? RelayedOperation.Decrypt(text, (OP_TYPE)kind.Number) : null;
        }
        catch (FormatException)
        {
            return null;
        }
    }

    bool IsAllowed(Member sender, OpBase operation) => operation switch
    {
        OpRetire retire => retire.user == GetActor(sender.Uid) && retire.ch == 0,
        OpNetworkResult => FindOpponent(sender) is not { } opponent || opponent.Connection is null && rooms.Now - opponent.AwaySince >= MaxAbsence,
        OpGameStart => false,
        OpOpeningEnd => !pastOpening.Contains(sender.Uid),
        OpMariganReady => pastOpening.Count == Room.Capacity,
        OpMarigan => Game.data.isMariganStart,
        OpUserSelecting selecting => selecting.user == GetActor(sender.Uid),
        _ => true,
    };

    /// <returns>Whether the operation was accepted. Refused and repeated ones are not passed on.</returns>
    bool Post(OpBase operation)
    {
        if (operation.t == OP_TYPE.USER_SELECTING)
            return true;
        if (operation is OpOpeningEnd)
            pastOpening.Add(operation.pid);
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
            ResetClock();
        if (Game.GetTimelines().LastOrDefault(record => record.type == TL_Type.GAME_END) is { } end)
            Close(Game.data.players[end.user].uid);
        return true;
    }

    /// <summary>Applies an operation of the server, and sends it to both players.</summary>
    void SendAs(Member member, OpBase operation)
    {
        Post(operation);
        room.Relay(member, Write(operation));
    }

    /// <summary>Declares the remaining player the winner.</summary>
    void DeclareWinner()
    {
        if (IsRunning && room.Members is [{ Connection: not null } winner])
            SendAs(winner, new OpNetworkResult { pid = winner.Uid });
    }

    void ResetClock()
    {
        (timeLeft, startTime) = (TurnTimeout, null);
        UpdateClock();
    }

    /// <summary>Updates the clock. Like the games' clocks, it is paused while the waiting player is away.</summary>
    void UpdateClock()
    {
        var (now, isPaused) = (rooms.Now, room.Members.Any(member => member.Connection is null && !MustAct(member.Uid)));
        timeLeft -= now - (startTime ?? now);
        startTime = isPaused ? null : now;
        turnTimer.Change(isPaused ? Timeout.InfiniteTimeSpan : TimeSpan.FromTicks(Math.Max(0, timeLeft.Ticks)), Timeout.InfiniteTimeSpan);
    }

    /// <summary>
    /// Called when a player exceeds the time limit. The first time they are only disconnected. Games reconnect at once, so the second time they lose
    /// their place.
    /// </summary>
    void HandleTimeout()
    {
        if (!IsRunning || room.Members.Count < Room.Capacity || startTime is null)
            return;
        ResetClock();
        foreach (var member in room.Members.Where(member => MustAct(member.Uid)).ToArray())
        {
            if (timedOut.Add(member.Uid))
                rooms.Disconnect(member.Uid);
            else
                room.Leave(member);
        }
    }

    bool MustAct(string uid) =>
        Game.IsMarigan ? !pastOpening.Contains(uid) || Game.data.isMariganStart && Game.data.players[GetActor(uid)].marigan
        : Game.data.currentPlayer.uid == uid;

    void Close(string? winner)
    {
        IsRunning = false;
        Winner = winner;
        turnTimer.Dispose();
        onEnded(this);
    }

    /// <summary>How long an opponent must be away to lose: two seconds less than the players' games count, since they may notice it later.</summary>
    TimeSpan MaxAbsence => TimeSpan.FromSeconds((room.Founder.Kind == BattleKind.ROOM_MATCHI ? BattleTimes.RoomBattleAbsence : BattleTimes.Absence) - 2);

    Member? FindOpponent(Member member) => room.Members.FirstOrDefault(other => other != member);

    Actor GetActor(string uid) => Game.data.players.First(player => player.uid == uid).actor;
}
