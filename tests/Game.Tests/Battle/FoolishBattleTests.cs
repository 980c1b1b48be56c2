using System.Globalization;
using Microsoft.Extensions.Logging.Abstractions;
using Morvesk.Gallery;
using Morvesk.Server;
using QaGameLib.BattleCore;

namespace Morvesk.Tests;

/// <summary>
/// Battles of foolish players, with close-ups, on quick and on slow machines. The screen tells the truth all the same.
/// <c>FOOLS=2000 dotnet test tests/Game.Tests -c Release --filter FoolishBattle</c> plays for an evening, <c>FOOLS=1200-2000</c> the rest of it.
/// </summary>
public sealed class FoolishBattleTests
{
    /// <summary>For cards that stay to be read, and fallen figures.</summary>
    const double SecondsToSettle = 2;

    /// <summary>The first battle and the one after the last; three in four are fought against the computer.</summary>
    static readonly int[] Battles = Array.ConvertAll($"0-{Environment.GetEnvironmentVariable("FOOLS") ?? "4"}".Split('-')[^2..], text => int.Parse(text, CultureInfo.InvariantCulture));

    [Fact]
    public void Against_the_computer_the_screen_tells_the_truth() => Fight(Alone, Battles[0] * 3 / 4, Battles[1] * 3 / 4);

    [Fact]
    public void When_two_players_lose_their_connections_both_screens_tell_the_truth() => Fight(Together, Battles[0] / 4, Battles[1] / 4);

    static void Fight(Func<int, IEnumerable<string>> battle, int first, int end)
    {
        var lies = Enumerable.Range(first, end - first).AsParallel().WithDegreeOfParallelism(4).SelectMany(seed =>
        {
            try
            {
                return battle(seed);
            }
            catch (Exception error)
            {
                return [$"{seed}: {error}"];
            }
        }).ToArray();
        Assert.True(lies is [], $"{lies.Length} lies\n{string.Join('\n', lies.Take(50))}");
    }

    static IEnumerable<string> Alone(int seed)
    {
        var start = Start(seed);
        start.uid = start.decks[seed / 2 % 2].playerid;
        using var battle = new TouchedBattle(start) { Test = { Rate = RateOf(seed) } };
        // Turns are timed, as when the computer takes the place of an opponent who doesn't come.
        battle.Stage.BattleSettings.battle_type = BattleKind.FREE_MATCHI;
        var side = new FoolishSide(battle.Stage, seed);
        while (!battle.Manager.CheckFinishGame())
        {
            battle.Test.Frames();
            side.Watch();
            if (!side.IsQuiet || !IsOnTurn())
                continue;
            battle.Test.Seconds(SecondsToSettle);
            if (side.IsQuiet && IsOnTurn())
                side.Compare();
        }
        return side.Lies;

        bool IsOnTurn() => battle.Game.data.turnPlayer == battle.Game.data.myActor;
    }

    static IEnumerable<string> Together(int seed)
    {
        using var meeting = new Meeting { Rate = RateOf(seed) };
        var guests = new[] { 0, 1 }.Select(place => Enter(meeting, seed, place)).ToArray();
        meeting.Pair(guests[0], guests[1]);
        meeting.Rooms.With(() =>
        {
            var room = meeting.Rooms.Find(guests[0].Manager.room!.Name)!;
            var game = new QaGameManager(guests[0].Stage.One<IStaticDataPool>(), Start(seed));
            room.Begin(new Referee(meeting.Rooms, room, game, NullLogger.Instance, static _ => { }));
        });
        foreach (var guest in guests)
            guest.Stage.Instance<SceneManager>().SetScene(SceneName.SceneGame);
        meeting.Until(() => guests.All(guest => guest.Stage.Instance<SceneManager>().GetCurrentScene() is { SceneID: SceneName.SceneGame, IsCompleteInitialize: true }));

        var sides = guests.Select((guest, place) => new FoolishSide(guest.Stage, 2 * seed + place)).ToArray();
        var dice = new Random(seed);
        while (!sides.Any(side => side.Manager.CheckFinishGame()))
        {
            meeting.Seconds(0.01);
            foreach (var (guest, side) in guests.Zip(sides))
            {
                side.Watch();
                // Now and then a line is gone for a few seconds.
                if (dice.Next(guest.IsCut ? 2 * meeting.Rate : 60 * meeting.Rate) == 0)
                    guest.IsCut = !guest.IsCut;
            }
            if (!sides.All(side => side.IsQuiet))
                continue;
            meeting.Seconds(SecondsToSettle);
            if (!sides.All(side => side.IsQuiet))
                continue;
            foreach (var side in sides)
                side.Compare();
        }
        return sides.SelectMany(side => side.Lies);
    }

    static Guest Enter(Meeting meeting, int seed, int place)
    {
        var start = Start(seed);
        start.uid = start.decks[place].playerid;
        var test = GameStage.Start();
        test.Stage.DATA.pc = new() { tutorial_id = int.MaxValue };
        test.Stage.DATA.battleinit = start;
        test.Stage.DATA.BattleResultInfo = new();
        test.Stage.BattleSettings.Multi();
        test.Stage.BattleSettings.battle_type = BattleKind.FREE_MATCHI;
        test.Stage.Put<IBattleServer>(new SilentServer());
        return meeting.Enter(start.uid, test);
    }

    /// <summary>The computer's moves are a fool's better half.</summary>
    static battle_init_data Start(int seed)
    {
        var start = PracticeBattles.Start(seed);
        start.decks[0].ai = start.decks[1].ai;
        return start;
    }

    static int RateOf(int seed) => seed % 8 == 0 ? 60 : 15;
}
