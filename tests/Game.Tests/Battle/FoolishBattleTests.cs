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
    public void Against_the_computer_the_screen_tells_the_truth() => RunBattles(PlaySolo, Battles[0] * 3 / 4, Battles[1] * 3 / 4);

    [Fact]
    public void When_two_players_lose_their_connections_both_screens_tell_the_truth() => RunBattles(PlayMultiplayer, Battles[0] / 4, Battles[1] / 4);

    static void RunBattles(Func<int, IEnumerable<string>> battle, int first, int end)
    {
        var failures = Enumerable.Range(first, end - first).AsParallel().WithDegreeOfParallelism(4).SelectMany(seed =>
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
        Assert.True(failures is [], $"{failures.Length} lies\n{string.Join('\n', failures.Take(50))}");
    }

    static IEnumerable<string> PlaySolo(int seed)
    {
        var start = CreateStartData(seed);
        start.uid = start.decks[seed / 2 % 2].playerid;
        using var battle = new InteractiveBattle(start) { Test = { FrameRate = GetFrameRate(seed) } };
        // Turns are timed, as when the computer takes the place of an opponent who doesn't come.
        battle.Stage.BattleSettings.battle_type = BattleKind.FREE_MATCHI;
        var side = new FoolishSide(battle.Stage, seed);
        while (!battle.Manager.CheckFinishGame())
        {
            battle.Test.RunFrames();
            side.Update();
            if (!side.IsIdle || !IsMyTurn())
                continue;
            battle.Test.RunSeconds(SecondsToSettle);
            if (side.IsIdle && IsMyTurn())
                side.CheckScreen();
        }
        return side.Mismatches;

        bool IsMyTurn() => battle.Game.data.turnPlayer == battle.Game.data.myActor;
    }

    static IEnumerable<string> PlayMultiplayer(int seed)
    {
        using var meeting = new PlayerMeeting { FrameRate = GetFrameRate(seed) };
        var guests = new[] { 0, 1 }.Select(index => Enter(meeting, seed, index)).ToArray();
        meeting.Pair(guests[0], guests[1]);
        meeting.Rooms.RunLocked(() =>
        {
            var room = meeting.Rooms.Find(guests[0].Manager.room!.Name)!;
            var game = new QaGameManager(guests[0].Stage.Get<IStaticDataPool>(), CreateStartData(seed));
            room.Begin(new Referee(meeting.Rooms, room, game, NullLogger.Instance, static _ => { }));
        });
        foreach (var guest in guests)
            guest.Stage.Instance<SceneManager>().SetScene(SceneName.SceneGame);
        meeting.RunUntil(() => guests.All(guest => guest.Stage.Instance<SceneManager>().GetCurrentScene() is { SceneID: SceneName.SceneGame, IsCompleteInitialize: true }));

        var sides = guests.Select((guest, index) => new FoolishSide(guest.Stage, 2 * seed + index)).ToArray();
        var random = new Random(seed);
        while (!sides.Any(side => side.Manager.CheckFinishGame()))
        {
            meeting.RunSeconds(0.01);
            foreach (var (guest, side) in guests.Zip(sides))
            {
                side.Update();
                // Now and then a line is gone for a few seconds.
                if (random.Next(guest.IsDisconnected ? 2 * meeting.FrameRate : 60 * meeting.FrameRate) == 0)
                    guest.IsDisconnected = !guest.IsDisconnected;
            }
            if (!sides.All(side => side.IsIdle))
                continue;
            meeting.RunSeconds(SecondsToSettle);
            if (!sides.All(side => side.IsIdle))
                continue;
            foreach (var side in sides)
                side.CheckScreen();
        }
        return sides.SelectMany(side => side.Mismatches);
    }

    static Guest Enter(PlayerMeeting meeting, int seed, int index)
    {
        var start = CreateStartData(seed);
        start.uid = start.decks[index].playerid;
        var test = GameStage.Start();
        test.Stage.DATA.pc = new() { tutorial_id = int.MaxValue };
        test.Stage.DATA.battleinit = start;
        test.Stage.DATA.BattleResultInfo = new();
        test.Stage.BattleSettings.Multi();
        test.Stage.BattleSettings.battle_type = BattleKind.FREE_MATCHI;
        test.Stage.Register<IBattleServer>(new NullBattleServer());
        return meeting.AddGuest(start.uid, test);
    }

    /// <summary>A fool lets the computer choose half of the moves, so both decks need an AI pattern.</summary>
    static battle_init_data CreateStartData(int seed)
    {
        var start = PracticeBattles.Create(seed);
        start.decks[0].ai = start.decks[1].ai;
        return start;
    }

    static int GetFrameRate(int seed) => seed % 8 == 0 ? 60 : 15;
}
