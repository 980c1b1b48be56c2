using System.Collections.Concurrent;
using QaGameLib.BattleCore;

namespace Morvesk.Server;

/// <summary>
/// The battles between people. Each is fought in a room, where a referee checks every operation, and is gone if the server stops. Its outcome is
/// recorded for both players at once, whichever of them asks.
/// </summary>
sealed class Duels : IBattleTracker
{
    readonly ConcurrentDictionary<string, Duel> duels = [];

    /// <summary>A player is ready to begin the battle in their room.</summary>
    /// <returns>Completes when <see cref="Start"/> can answer.</returns>
    public static Task SetReadyAndWait(Rooms rooms, string uid, string roomName) => rooms.RunLocked(() =>
        rooms.Find(roomName) is { Members.Count: Room.Capacity, Battle: not { IsRunning: true } } room && room.Find(uid) is not null
            ? room.ReadyCheck.SetReadyAndWait(uid) : Task.CompletedTask);

    /// <summary>Starts the battle of the two players in a room, or returns the running one.</summary>
    public Duel Start(Call call, string roomName) => call.Rooms.RunLocked(() =>
    {
        if (call.Rooms.Find(roomName) is not { } room || room.Find(call.Player.Uid) is null)
            throw new Refusal(ErrorCode.Room);
        RemoveStale(call);
        if (duels.Values.FirstOrDefault(duel => duel.IsRunning && duel.Referee == room.Battle) is { } running)
            return running;
        if (room.ReadyCheck.TryConsumeAgreement() && room.Members.Count == Room.Capacity)
            return Begin(call, room);
        if (room.Founder.Kind.IsSearch()
            && room.Members.FirstOrDefault(member => room.ReadyCheck.IsAbsent(member.Uid)) is { } absentee)
            call.Rooms.Exclude(absentee.Uid);
        throw new Refusal(ErrorCode.OpponentNotReady);
    });

    /// <summary>The referee has received the operations already. Here it only compares the hash of the player's game with its own.</summary>
    public void Report(Call call, ReportLog report) => Update(call, (duel, uid) =>
    {
        if (report.operations is [.., var last] && duel.Referee.FindHashAfter(last.Deserialize()) is { } hash && hash != report.hash)
            duel.Referee.Retire(uid);
    });

    public void GiveUp(Call call) => Update(call, (duel, uid) => duel.Referee.GiveUp(uid));

    /// <summary>
    /// Records the outcome of the calling player's battle if it is over or was lost in a restart. Only for battles between people whose outcome is not
    /// recorded yet.
    /// </summary>
    public void RecordIfOver(Call call) => Update(call, (_, _) => { });

    /// <summary>Drops battles that are missing from the database: their outcome is recorded, or the call that started them was rolled back.</summary>
    void RemoveStale(Call call)
    {
        foreach (var duel in duels.Values.Where(duel => !RunningBattles.Contains(call, duel.Id)))
        {
            duel.Referee.Cancel();
            duels.TryRemove(duel.Id, out _);
        }
    }

    Duel Begin(Call call, Room room)
    {
        var calls = room.Members.Select(member => call.ForPlayer(member.Uid)).ToArray();
        var sides = room.Members.Zip(calls, (member, playerCall) =>
        {
            Battles.GiveUpIfRunning(playerCall);
            return StartData.CreateSide(playerCall.Player, GetDeck(playerCall, member));
        }).ToArray();
        var start = StartData.Create(room.Founder.Kind, FieldChoice.PickForRoom(call, room), sides[0], sides[1]);

        // The engine modifies its start data, so it gets a copy.
        var game = new QaGameManager(new MasterData(call.Data), Json.Read<battle_init_data>(Json.Write(start)));
        var duel = new Duel(start, new(call.Rooms, room, game, call.Log, onEnded: _ => call.RunLater(later => Finish(later, start.battleId))));
        RunningBattles.Add(call, start);
        foreach (var playerCall in calls)
            playerCall.Player.Battle = duel.CreateRecord(playerCall.Player.Uid);
        duels[duel.Id] = duel;
        room.Begin(duel.Referee);
        return duel;
    }

    /// <summary>A player without a valid deck can't begin, and only that player is excluded from searches.</summary>
    static user_decks GetDeck(Call call, Member member)
    {
        try
        {
            return BattleDeck.Choose(call, member.Deck);
        }
        catch (Refusal)
        {
            call.Rooms.Exclude(call.Player.Uid);
            throw new Refusal(ErrorCode.OpponentNotReady, message: $"{call.Player.Name} has no such deck.");
        }
    }

    /// <param name="action">May end the battle.</param>
    void Update(Call call, Action<Duel, string> action)
    {
        var battle = call.Player.Battle;
        if (!duels.TryGetValue(battle.Id, out var duel))
        {
            // The battle was lost when the server restarted.
            new OutcomeRecorder(call, battle).Record(null);
            RunningBattles.Remove(call, battle.Id);
            return;
        }
        call.Rooms.RunLocked(() => action(duel, call.Player.Uid));
        if (!duel.IsRunning)
            RecordOutcome(call, duel);
    }

    /// <summary>
    /// Records the outcome of a battle that is over, perhaps without a call to the game server. If that fails, <see cref="Update"/> does it later.
    /// </summary>
    void Finish(Call call, string id)
    {
        if (duels.TryGetValue(id, out var duel))
            RecordOutcome(call, duel);
    }

    static void RecordOutcome(Call call, Duel duel)
    {
        if (!RunningBattles.Remove(call, duel.Id))
            return;

        var calls = duel.Start.decks.Select(side => call.ForPlayer(side.playerid)).ToArray();
        int[] ranks = [.. calls.Select(playerCall => playerCall.Player.Rank)]; // before this battle changes them
        foreach (var (playerCall, opponentRank) in calls.Zip(ranks.Reverse()))
        {
            // A player who left may be in another battle by now.
            var record = playerCall.Player.Battle.Id == duel.Id ? playerCall.Player.Battle : duel.CreateRecord(playerCall.Player.Uid);
            new OutcomeRecorder(playerCall, record).Record(duel.GetEnd(playerCall.Player.Uid, opponentRank));
            playerCall.Player.AddEncounter(calls.First(other => other != playerCall).Player.Uid, record.Kind, call.Time);
        }
    }
}
