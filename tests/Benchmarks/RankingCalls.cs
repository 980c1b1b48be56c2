using System.Diagnostics;
using Microsoft.Data.Sqlite;
using Morvesk.Server;
using Morvesk.Server.Tests;

namespace Morvesk.Benchmarks;

/// <summary>Calls that read the boards, as the last of 100,000 players. The time includes the way to the server and back.</summary>
static class RankingCalls
{
    const int Players = 100_000, Repeats = 50;

    static readonly (string Name, string Method, object? Arguments)[] calls =
    [
        .. from board in (int[])[2, 1, 5, 3, 4]
           from around in (int[])[1, 2]
           select ($"board {board}, {(around == 1 ? "top" : "around the player")}", "Ranking/getRankingInfo", (object?)new { genre = board, around, season = 1, general_id = 1 }),
        ("home", "Home/index", null),
        ("another player's profile", "Profile/getProfileOther", new { other_uid = "100000002" }),
    ];

    public static async Task<int> Run(DirectoryInfo data)
    {
        await using var server = await GameServer.StartAsync(new ServerOptions(data.FullName, new GameContent()));
        using var game = new ScriptedGame(server.LocalAddress);
        await game.Start();
        AddRivals(Path.Combine(data.FullName, "players.db"));

        foreach (var (name, method, arguments) in calls)
        {
            await game.Call(method, arguments);
            var times = new List<double>();
            for (var i = 0; i < Repeats; i++)
            {
                var watch = Stopwatch.StartNew();
                await game.Call(method, arguments);
                times.Add(watch.Elapsed.TotalMilliseconds);
            }
            times.Sort();
            Console.WriteLine(FormattableString.Invariant($"{name,-32} {times[Repeats / 2],6:0.0} ms, the quickest {times[0]:0.0} ms"));
        }
        return 0;
    }

    /// <summary>All rivals are on all boards of players, and the player stands below them.</summary>
    static void AddRivals(string file)
    {
        using var db = new SqliteConnection($"Data Source={file};Pooling=False");
        db.Open();
        using var command = db.CreateCommand();
        command.CommandText =
            $"""
            BEGIN;
            UPDATE player SET record = json_set(record, '$.RankPoints', 1, '$.MonthlyPoints', 1, '$.Leaders', json_array(json_object('Leader', 1, 'MonthlyPoints', 1))) || ' ';
            CREATE TEMP TABLE rival AS
                WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < {Players}) SELECT i + 100000001 AS id, 2 + i * 7919 % 5000 AS score FROM n;
            INSERT INTO player (id, record) SELECT id, json_object('Name', 'Rival', 'Rank', 1) FROM rival;
            INSERT INTO face SELECT id, 'Rival', 1, 1, 1, 0 FROM rival;
            INSERT INTO standing SELECT id, (SELECT record ->> 'Month' FROM player LIMIT 1), board, part, score
                FROM rival, (SELECT 1 AS board, 1 AS part UNION ALL SELECT 2, 0 UNION ALL SELECT 3, 1 UNION ALL SELECT 5, 0);
            COMMIT;
            """;
        command.ExecuteNonQuery();
    }
}
