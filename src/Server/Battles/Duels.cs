using System.Collections.Concurrent;
using QaGameLib.BattleCore;

namespace Morvesk.Server;

/// <summary>
/// The battles between people. Each is fought in a room, where a referee hears every operation, and ends with the server. What it brings is
/// booked for both players at once, whoever of them asks.
/// </summary>
sealed class Duels : IFights
{
    readonly ConcurrentDictionary<string, Duel> known = [];

    /// <summary>A player wants to begin the battle of his room.</summary>
    /// <returns>Done when <see cref="Start"/> knows what to answer.</returns>
    public static Task Agree(Rooms rooms, string uid, string roomName) => rooms.With(() =>
        rooms.Find(roomName) is { Members.Count: Room.Places, Battle: not { IsRunning: true } } room && room.Find(uid) is not null
            ? room.Agreement.Ask(uid) : Task.CompletedTask);

    /// <summary>The battle of the two who have met in a room and want to begin.</summary>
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

    /// <summary>The referee knows the operations already. He compares what the player's game and his own have come to after the same one.</summary>
    public void Report(Call call, ReportLog report) => Decide(call, (duel, uid) =>
    {
        if (report.operations is [.., var last] && duel.Referee.HashAfter(last.Deserialize()) is { } hash && hash != report.hash)
            duel.Referee.Retire(uid, isCheat: true);
    });

    public void GiveUp(Call call) => Decide(call, (duel, uid) => duel.Referee.GiveUp(uid));

    /// <summary>Books the battle of the player who calls, if it is over.</summary>
    public void CatchUp(Call call) => Decide(call, (_, _) => { });

    /// <summary>A battle that the database does not have is booked, or the call was undone that has begun it: then it has begun for nobody.</summary>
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

        // The engine writes into its start data.
        var game = new QaGameManager(new MasterData(call.Data), Json.Read<battle_init_data>(Json.Write(start)));
        var duel = new Duel(start, new(call.Rooms, room, game, call.Log, ended: _ => call.Later(later => Finish(later, start.battleId))));
        RunningBattles.Add(call, start);
        foreach (var each in calls)
            each.Player.Battle = duel.RecordOf(each.Player.Uid);
        known[duel.Id] = duel;
        room.Begin(duel.Referee);
        return duel;
    }

    /// <summary>Whoever has no deck for a battle does not begin it, and the other one has done nothing wrong.</summary>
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
            // It has ended with an earlier run of the server.
            new Booking(call, battle).Close(null);
            RunningBattles.Remove(call, battle.Id);
            return;
        }
        call.Rooms.With(() => decide(duel, call.Player.Uid));
        if (!duel.IsRunning)
            Book(call, duel);
    }

    /// <summary>A battle is over, perhaps without a call of the game server. If it cannot be booked now, it is as soon as one of the two asks.</summary>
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
        int[] ranks = [.. calls.Select(each => each.Player.Rank)]; // as they were in the battle
        foreach (var (each, opponentRank) in calls.Zip(ranks.Reverse()))
        {
            // Who has left may be in another battle by now.
            var record = each.Player.Battle.Id == duel.Id ? each.Player.Battle : duel.RecordOf(each.Player.Uid);
            new Booking(each, record).Close(duel.EndOf(each.Player.Uid, opponentRank));
            each.Player.Meet(calls.First(other => other != each).Player.Uid, record.Kind, call.Time);
        }
    }
}
