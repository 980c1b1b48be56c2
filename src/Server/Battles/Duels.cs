using System.Collections.Concurrent;
using QaGameLib.BattleCore;

namespace Morvesk.Server;

/// <summary>
/// The battles between people. Each is fought in a room, where a referee checks every operation, and is gone if the server stops. Its outcome is
/// booked for both players at once, whichever of them asks.
/// </summary>
sealed class Duels : IFights
{
    readonly ConcurrentDictionary<string, Duel> known = [];

    /// <summary>A player is ready to begin the battle in their room.</summary>
    /// <returns>Completes when <see cref="Start"/> can answer.</returns>
    public static Task Agree(Rooms rooms, string uid, string roomName) => rooms.With(() =>
        rooms.Find(roomName) is { Members.Count: Room.Places, Battle: not { IsRunning: true } } room && room.Find(uid) is not null
            ? room.Agreement.Ask(uid) : Task.CompletedTask);

    /// <summary>Starts the battle of the two players in a room, or returns the running one.</summary>
    public Duel Start(Call call, string roomName) => call.Rooms.With(() =>
    {
        if (call.Rooms.Find(roomName) is not { } room || room.Find(call.Player.Uid) is null)
            throw new Refusal(ErrorCode.Room);
        ForgetUnwritten(call);
        if (known.Values.FirstOrDefault(duel => duel.IsRunning && duel.Referee == room.Battle) is { } running)
            return running;
        if (room.Agreement.Take() && room.Members.Count == Room.Places)
            return Begin(call, room);
        if (room.Founder.Kind.IsSearch()
            && room.Members.FirstOrDefault(member => room.Agreement.IsIdle(member.Uid)) is { } idler)
            call.Rooms.SetAside(idler.Uid);
        throw new Refusal(ErrorCode.Opponent);
    });

    /// <summary>The referee has received the operations already. Here it only compares the hash of the player's game with its own.</summary>
    public void Report(Call call, ReportLog report) => Decide(call, (duel, uid) =>
    {
        if (report.operations is [.., var last] && duel.Referee.HashAfter(last.Deserialize()) is { } hash && hash != report.hash)
            duel.Referee.Retire(uid, isCheat: true);
    });

    public void GiveUp(Call call) => Decide(call, (duel, uid) => duel.Referee.GiveUp(uid));

    /// <summary>Books the calling player's battle if it is over.</summary>
    public void CatchUp(Call call) => Decide(call, (_, _) => { });

    /// <summary>Drops battles that are missing from the database: they are booked, or the call that started them was rolled back.</summary>
    void ForgetUnwritten(Call call)
    {
        foreach (var duel in known.Values.Where(duel => !RunningBattles.Has(call, duel.Id)))
        {
            duel.Referee.CallOff();
            known.TryRemove(duel.Id, out _);
        }
    }

    Duel Begin(Call call, Room room)
    {
        var calls = room.Members.Select(member => call.For(member.Uid)).ToArray();
        var sides = room.Members.Zip(calls, (member, each) =>
        {
            Battles.Settle(each);
            return StartData.SideOf(each.Player, DeckOf(each, member));
        }).ToArray();
        var start = StartData.Make(room.Founder.Kind, FieldChoice.Of(call, room), sides[0], sides[1]);

        // The engine modifies its start data, so it gets a copy.
        var game = new QaGameManager(new MasterData(call.Data), Json.Read<battle_init_data>(Json.Write(start)));
        var duel = new Duel(start, new(call.Rooms, room, game, call.Log, ended: _ => call.Later(later => Finish(later, start.battleId))));
        RunningBattles.Add(call, start);
        foreach (var each in calls)
            each.Player.Battle = duel.RecordOf(each.Player.Uid);
        known[duel.Id] = duel;
        room.Begin(duel.Referee);
        return duel;
    }

    /// <summary>A player without a valid deck can't begin, and only that player is excluded from searches.</summary>
    static user_decks DeckOf(Call call, Member member)
    {
        try
        {
            return BattleDeck.Find(call, member.Deck);
        }
        catch (Refusal)
        {
            call.Rooms.SetAside(call.Player.Uid);
            throw new Refusal(ErrorCode.Opponent, message: $"{call.Player.Name} has no such deck.");
        }
    }

    /// <param name="decide">May end the battle.</param>
    void Decide(Call call, Action<Duel, string> decide)
    {
        var battle = call.Player.Battle;
        if (!known.TryGetValue(battle.Id, out var duel))
        {
            // The battle was lost when the server restarted.
            new Booking(call, battle).Close(null);
            RunningBattles.Remove(call, battle.Id);
            return;
        }
        call.Rooms.With(() => decide(duel, call.Player.Uid));
        if (!duel.IsRunning)
            Book(call, duel);
    }

    /// <summary>Books a battle that is over, perhaps without a call to the game server. If that fails, <see cref="Decide"/> does it later.</summary>
    void Finish(Call call, string id)
    {
        if (known.TryGetValue(id, out var duel))
            Book(call, duel);
    }

    static void Book(Call call, Duel duel)
    {
        if (!RunningBattles.Remove(call, duel.Id))
            return;

        var calls = duel.Start.decks.Select(side => call.For(side.playerid)).ToArray();
        int[] ranks = [.. calls.Select(each => each.Player.Rank)]; // before this battle changes them
        foreach (var (each, opponentRank) in calls.Zip(ranks.Reverse()))
        {
            // A player who left may be in another battle by now.
            var record = each.Player.Battle.Id == duel.Id ? each.Player.Battle : duel.RecordOf(each.Player.Uid);
            new Booking(each, record).Close(duel.EndOf(each.Player.Uid, opponentRank));
            each.Player.Meet(calls.First(other => other != each).Player.Uid, record.Kind, call.Time);
        }
    }
}
