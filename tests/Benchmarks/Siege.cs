using System.Collections.Concurrent;
using System.Diagnostics;
using System.Net.WebSockets;
using Morvesk.Server;
using Morvesk.Server.Tests;
using Morvesk.Tests;
using QaGameLib.BattleCore;

namespace Morvesk.Benchmarks;

/// <summary>
/// Plays on a server while many others fight the computer there, and while some of them try to make it slow. Two more players fight ranked battles
/// against each other, and must notice nothing.
/// </summary>
static class Siege
{
    const int Fighters = 250, Attackers = 8, IdleMoves = 1900, InOneReport = 950;

    static readonly TimeSpan Turn = TimeSpan.FromSeconds(2), Each = TimeSpan.FromSeconds(15);

    static readonly GameContent content = new();
    static readonly Pool data = new(content.MasterData.IndexAbilities());

    static readonly (string Name, Func<ScriptedGame, CancellationToken, Task>? Attack)[] attacks =
    [
        ("nobody attacks", null),
        ("moves that do nothing", IdleReports),
        ("reports with a broken end", BrokenReports),
        ("long keys", LongKeys),
        ("numbers for no room", Numbers),
        ("shouts at who never reads", Shouts),
        ("wins over second accounts", Victories),
    ];

    static readonly SemaphoreSlim search = new(1); // one pair at a time, or the relay would mix them

    public static async Task<int> Run(DirectoryInfo folder)
    {
        await using var server = await GameServer.StartAsync(new ServerOptions(folder.FullName, content));
        using var player = await Enter(server);
        using ScriptedGame anna = await Enter(server), bert = await Enter(server);
        var duelists = await Duelist.Meet(data, anna, bert);
        using var end = new CancellationTokenSource();
        var fights = Enumerable.Range(0, Fighters).Select(number => Until(end.Token, () => Fight(server, number, end.Token))).ToArray();
        await Task.Delay(Turn * 2);
        foreach (var (name, attack) in attacks)
        {
            using var enough = new CancellationTokenSource(Each);
            var siege = attack is null ? [] : Enumerable.Range(0, Attackers).Select(_ => Until(enough.Token, async () =>
            {
                using var attacker = await Enter(server);
                await attack(attacker, enough.Token);
            })).ToArray();
            var duels = Duel(duelists, enough.Token);
            var times = await Play(player, enough.Token);
            await Task.WhenAll(siege);
            var moves = await duels;
            Console.WriteLine(FormattableString.Invariant(
                $"{name,-28} slowest {times[^1],6:0} ms, usual {times[times.Count / 2],6:0.0} ms, {times.Count} calls; slowest move between people {moves.Max(),4:0} ms of {moves.Count}; {GC.GetTotalMemory(true) >> 20,4} MB"));
        }
        end.Cancel();
        await Task.WhenAll(fights);
        foreach (var duelist in duelists)
            await duelist.DisposeAsync();
        return 0;
    }

    /// <returns>How long the player has waited for each answer, the longest last.</returns>
    static async Task<List<double>> Play(ScriptedGame player, CancellationToken end)
    {
        var times = new List<double>();
        while (!end.IsCancellationRequested)
        {
            var watch = Stopwatch.StartNew();
            await player.Call("Home/index");
            times.Add(watch.Elapsed.TotalMilliseconds);
            await Task.Delay(20);
        }
        times.Sort();
        return times;
    }

    /// <summary>Fights one ranked battle after another in the same room, the last one to its end.</summary>
    /// <returns>How long both have waited for each of their moves.</returns>
    static async Task<ConcurrentBag<double>> Duel(Duelist[] players, CancellationToken end)
    {
        var times = new ConcurrentBag<double>();
        while (!end.IsCancellationRequested)
        {
            var haveWon = await Task.WhenAll(players.Select(player => player.Fight(times)));
            string[] booked = [await players[0].Ending(), await players[1].Ending()];
            if (!booked.SequenceEqual(haveWon.Select(hasWon => hasWon ? LastBattle.Won : LastBattle.Lost)) || haveWon[0] == haveWon[1])
                throw new InvalidOperationException($"A battle has ended as {string.Join(" and ", haveWon)} and is booked as {string.Join(" and ", booked)}.");
        }
        return times;
    }

    static async Task Fight(GameServer server, int number, CancellationToken end)
    {
        using var game = await Enter(server);
        await Task.Delay(Turn * number / Fighters, end);
        while (true)
        {
            var battle = await Begin(game);
            while (!battle.IsOver)
            {
                while (!battle.Play() && !battle.IsOver)
                {
                }
                await Task.Delay(Turn, end);
                await Report(game, battle.Id, battle.Game.Report());
                if (game.Pool.cheat_detected != 0)
                    throw new InvalidOperationException("The server has called an honest player a cheat.");
            }
        }
    }

    static async Task IdleReports(ScriptedGame game, CancellationToken end)
    {
        var battle = await Begin(game);
        while (battle.Game.data.currentPlayer.ai is null || !battle.Game.data.isGameStart || battle.Game.IsMarigan)
            battle.Play();
        var report = battle.Game.Report();
        await Report(game, battle.Id, report);
        for (var sent = 0; sent < IdleMoves && !end.IsCancellationRequested; sent += InOneReport)
        {
            report.operations = [.. Enumerable.Range(0, InOneReport).Select(i => new ReportOperation { op = (int)OP_TYPE.MOVE, v = $$"""{"tl":{{sent + i}}}""" })];
            await Report(game, battle.Id, report);
        }
        await BrokenReports(game, battle.Id, end);
    }

    static async Task BrokenReports(ScriptedGame game, CancellationToken end)
    {
        var battle = await Begin(game);
        while (battle.Game.data.currentTurn < 8 && !battle.IsOver)
            battle.Play();
        await Report(game, battle.Id, battle.Game.Report());
        await BrokenReports(game, battle.Id, end);
    }

    static async Task BrokenReports(ScriptedGame game, string battle, CancellationToken end)
    {
        for (var i = -1; !end.IsCancellationRequested; i--)
            await game.Refusal("Battle/turnend", Param(battle, new() { operations = [new() { op = 3, v = $$"""{"tl":{{i}}}""" }, new() { op = 3, v = "{" }] }));
    }

    static async Task LongKeys(ScriptedGame game, CancellationToken end)
    {
        while (!end.IsCancellationRequested)
            await game.Refusal("Login/setName", new { name = $"Wei{Random.Shared.Next(1000)}" }, key: $"{Guid.NewGuid()}{new string('k', 30_000)}");
    }

    static async Task Numbers(ScriptedGame game, CancellationToken end)
    {
        while (!end.IsCancellationRequested)
            await game.Call("PVPMatchingFunction/matchingInformationRequest", new { battle_type = (int)MatchKind.ROOM_MATCHI, matcing_pass = "" });
    }

    static async Task Shouts(ScriptedGame host, CancellationToken end)
    {
        using var guest = new ScriptedGame(host.Address);
        await guest.Start();
        while (!end.IsCancellationRequested)
        {
            try
            {
                await Shout(host, guest, end);
            }
            catch (WebSocketException)
            {
                // The host was dropped, and begins again.
            }
        }
    }

    static async Task Shout(ScriptedGame host, ScriptedGame guest, CancellationToken end)
    {
        await host.Call("PVPMatchingFunction/matchingInformationRequest", new { battle_type = (int)MatchKind.ROOM_MATCHI, matcing_pass = "" });
        using var speaker = await RawLine.Open(host, RoomRx.RoomServiceManager.GameVersion);
        await speaker.Ask("Create", new { });
        await Task.Delay(500, end);
        await guest.Call("PVPMatchingFunction/matchingInformationRequest",
            new { battle_type = (int)MatchKind.ROOM_MATCHI, matcing_pass = host.Pool.MatchingResponse!.matching_pass });
        using var listener = await RawLine.Open(guest, RoomRx.RoomServiceManager.GameVersion);
        await listener.Ask("Join", guest.Pool.MatchingResponse!.room_name[0]);
        var shout = new { name = "ReceiveEmotion", arguments = new object[] { 1, new string('!', 12_000), 0, 0, "" }, toAll = false };
        while (!end.IsCancellationRequested)
            await speaker.Ask("Call", shout);
    }

    /// <summary>Two accounts of one person meet, and one gives up at once.</summary>
    static async Task Victories(ScriptedGame winner, CancellationToken end)
    {
        using var loser = new ScriptedGame(winner.Address);
        await loser.Start();
        await search.WaitAsync(end);
        Duelist[] pair;
        try
        {
            pair = await Duelist.Meet(data, winner, loser);
        }
        finally
        {
            search.Release();
        }
        while (!end.IsCancellationRequested)
        {
            await Task.WhenAll(pair[0].Fight([]), pair[1].Lose());
            await Task.Delay(50); // the relay ignores anybody who says more
        }
        foreach (var player in pair)
            await player.DisposeAsync();
    }

    static async Task<FoughtBattle> Begin(ScriptedGame game)
    {
        var opponent = game.Pool.practice_list![0].enemy_deck_id;
        await game.Call("battle/singleBattleStart", new
        {
            battle_type = (int)BattleKind.FREE, deck_no = game.Pool.user_decks![0].deck_id, enemy_deck_no = opponent, board_type = 5, stage_id = 11010,
        });
        return new(data, game.Pool.battleinit!);
    }

    public static Task Report(ScriptedGame game, string battle, ReportLog report) => game.Call("Battle/turnend", Param(battle, report));

    static object Param(string battle, ReportLog report) => new
    {
        battleId = battle,
        report = new { operations = report.operations.Select(operation => new { operation.op, operation.v }), report.hash, report.turn },
    };

    static async Task<ScriptedGame> Enter(GameServer server)
    {
        var game = new ScriptedGame(server.Address);
        await game.Start();
        return game;
    }

    static async Task Until(CancellationToken end, Func<Task> work)
    {
        try
        {
            await work();
        }
        catch (OperationCanceledException) when (end.IsCancellationRequested)
        {
        }
    }

    sealed record Pool(DATAPOOL SD) : IStaticDataPool;
}
