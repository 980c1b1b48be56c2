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
    const int FighterCount = 250, AttackerCount = 8, IdleMoves = 1900, MovesPerReport = 950;

    static readonly TimeSpan TurnTime = TimeSpan.FromSeconds(2), AttackTime = TimeSpan.FromSeconds(15);

    static readonly GameContent content = new();
    static readonly Pool data = new(content.MasterData.IndexAbilities());

    static readonly (string Name, Func<ScriptedGame, CancellationToken, Task>? Attack)[] attacks =
    [
        ("nobody attacks", null),
        ("moves that do nothing", SendIdleMoves),
        ("reports with a broken end", SendBrokenReports),
        ("long keys", SendLongKeys),
        ("numbers for no room", RequestRoomNumbers),
        ("shouts at who never reads", KeepShouting),
        ("wins over second accounts", FarmVictories),
    ];

    static readonly SemaphoreSlim matchmakingLock = new(1); // one pair at a time, or the relay would mix them

    public static async Task<int> Run(DirectoryInfo folder)
    {
        await using var server = await GameServer.StartAsync(new ServerOptions(folder.FullName, content));
        using var player = await StartGame(server);
        using ScriptedGame anna = await StartGame(server), bert = await StartGame(server);
        var duelists = await Duelist.MatchPlayers(data, anna, bert);
        using var end = new CancellationTokenSource();
        var fights = Enumerable.Range(0, FighterCount).Select(number => RunUntil(end.Token, () => Fight(server, number, end.Token))).ToArray();
        await Task.Delay(TurnTime * 2);
        foreach (var (name, attack) in attacks)
        {
            using var timeout = new CancellationTokenSource(AttackTime);
            var siege = attack is null ? [] : Enumerable.Range(0, AttackerCount).Select(_ => RunUntil(timeout.Token, async () =>
            {
                using var attacker = await StartGame(server);
                await attack(attacker, timeout.Token);
            })).ToArray();
            var duels = Duel(duelists, timeout.Token);
            var times = await Play(player, timeout.Token);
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
            string[] recorded = [await players[0].FetchRecordedResult(), await players[1].FetchRecordedResult()];
            if (!recorded.SequenceEqual(haveWon.Select(hasWon => hasWon ? LastBattle.Won : LastBattle.Lost)) || haveWon[0] == haveWon[1])
                throw new InvalidOperationException(
                    $"A battle has ended as {string.Join(" and ", haveWon)} and is booked as {string.Join(" and ", recorded)}.");
        }
        return times;
    }

    static async Task Fight(GameServer server, int number, CancellationToken end)
    {
        using var game = await StartGame(server);
        await Task.Delay(TurnTime * number / FighterCount, end);
        while (true)
        {
            var battle = await StartBattle(game);
            while (!battle.IsOver)
            {
                while (!battle.Step() && !battle.IsOver)
                {
                }
                await Task.Delay(TurnTime, end);
                await Report(game, battle.Id, battle.Game.Report());
                if (game.Pool.cheat_detected != 0)
                    throw new InvalidOperationException("The server has called an honest player a cheat.");
            }
        }
    }

    static async Task SendIdleMoves(ScriptedGame game, CancellationToken end)
    {
        var battle = await StartBattle(game);
        while (battle.Game.data.currentPlayer.ai is null || !battle.Game.data.isGameStart || battle.Game.IsMarigan)
            battle.Step();
        var report = battle.Game.Report();
        await Report(game, battle.Id, report);
        for (var sent = 0; sent < IdleMoves && !end.IsCancellationRequested; sent += MovesPerReport)
        {
            report.operations = [.. Enumerable.Range(0, MovesPerReport).Select(i => new ReportOperation { op = (int)OP_TYPE.MOVE, v = $$"""{"tl":{{sent + i}}}""" })];
            await Report(game, battle.Id, report);
        }
        await SendBrokenReports(game, battle.Id, end);
    }

    static async Task SendBrokenReports(ScriptedGame game, CancellationToken end)
    {
        var battle = await StartBattle(game);
        while (battle.Game.data.currentTurn < 8 && !battle.IsOver)
            battle.Step();
        await Report(game, battle.Id, battle.Game.Report());
        await SendBrokenReports(game, battle.Id, end);
    }

    static async Task SendBrokenReports(ScriptedGame game, string battle, CancellationToken end)
    {
        for (var i = -1; !end.IsCancellationRequested; i--)
            await game.CallAndGetError("Battle/turnend",
                CreateRequest(battle, new() { operations = [new() { op = 3, v = $$"""{"tl":{{i}}}""" }, new() { op = 3, v = "{" }] }));
    }

    static async Task SendLongKeys(ScriptedGame game, CancellationToken end)
    {
        while (!end.IsCancellationRequested)
            await game.CallAndGetError("Login/setName", new { name = $"Wei{Random.Shared.Next(1000)}" }, key: $"{Guid.NewGuid()}{new string('k', 30_000)}");
    }

    static async Task RequestRoomNumbers(ScriptedGame game, CancellationToken end)
    {
        while (!end.IsCancellationRequested)
            await game.Call("PVPMatchingFunction/matchingInformationRequest", new { battle_type = (int)MatchKind.ROOM_MATCHI, matcing_pass = "" });
    }

    static async Task KeepShouting(ScriptedGame host, CancellationToken end)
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
        using var speaker = await RawConnection.Open(host, RoomRx.RoomServiceManager.GameVersion);
        await speaker.SendCall("Create", new { });
        await Task.Delay(500, end);
        await guest.Call("PVPMatchingFunction/matchingInformationRequest",
            new { battle_type = (int)MatchKind.ROOM_MATCHI, matcing_pass = host.Pool.MatchingResponse!.matching_pass });
        using var listener = await RawConnection.Open(guest, RoomRx.RoomServiceManager.GameVersion);
        await listener.SendCall("Join", guest.Pool.MatchingResponse!.room_name[0]);
        var shout = new { name = "ReceiveEmotion", arguments = new object[] { 1, new string('!', 12_000), 0, 0, "" }, toAll = false };
        while (!end.IsCancellationRequested)
            await speaker.SendCall("Call", shout);
    }

    /// <summary>Two accounts of one person meet, and one gives up at once.</summary>
    static async Task FarmVictories(ScriptedGame winner, CancellationToken end)
    {
        using var loser = new ScriptedGame(winner.Address);
        await loser.Start();
        await matchmakingLock.WaitAsync(end);
        Duelist[] pair;
        try
        {
            pair = await Duelist.MatchPlayers(data, winner, loser);
        }
        finally
        {
            matchmakingLock.Release();
        }
        while (!end.IsCancellationRequested)
        {
            await Task.WhenAll(pair[0].Fight([]), pair[1].Surrender());
            await Task.Delay(50); // the relay ignores anybody who says more
        }
        foreach (var player in pair)
            await player.DisposeAsync();
    }

    static async Task<SimulatedBattle> StartBattle(ScriptedGame game)
    {
        var opponent = game.Pool.practice_list![0].enemy_deck_id;
        await game.Call("battle/singleBattleStart", new
        {
            battle_type = (int)BattleKind.FREE, deck_no = game.Pool.user_decks![0].deck_id, enemy_deck_no = opponent, board_type = 5, stage_id = 11010,
        });
        return new(data, game.Pool.battleinit!);
    }

    public static Task Report(ScriptedGame game, string battle, ReportLog report) => game.Call("Battle/turnend", CreateRequest(battle, report));

    static object CreateRequest(string battle, ReportLog report) => new
    {
        battleId = battle,
        report = new { operations = report.operations.Select(operation => new { operation.op, operation.v }), report.hash, report.turn },
    };

    static async Task<ScriptedGame> StartGame(GameServer server)
    {
        var game = new ScriptedGame(server.LocalAddress);
        await game.Start();
        return game;
    }

    static async Task RunUntil(CancellationToken end, Func<Task> work)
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
