using System.Text.Json.Nodes;
using Microsoft.Data.Sqlite;

namespace Morvesk.Server.Tests;

/// <summary>
/// The player in Fixtures/player.json owns something of everything. It is stored in the tables of the day on which it was written down, those in
/// Fixtures/tables.sql, and every later version must find all of it.
/// </summary>
public sealed class OldPlayerTests : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("morvesk-server-");

    [Fact]
    public async Task Nobody_loses_what_they_own()
    {
        using var database = OpenOldDatabase();
        var (id, record) = await database.Run(db => db.Query(row => (row.GetString(0), row.GetString(1)), $"SELECT CAST(id AS TEXT), record FROM player").Single());
        var player = await database.Run(db => new PlayerRepository(db, []).Find(id)!);
        var (owned, found) = (GetValues(record), GetValues(Json.Write(player)));

        var lost = owned.Except(found).ToArray();
        Assert.True(lost is [], $"""
            Every player would lose {string.Join(", ", lost.Select(value => value.Path))}: the class Player no longer has it under this name or in this form.
            Leave player.json as it is. Write a step at the end of src/Server/Storage/Schema.cs that moves what players own, or removes it for good.
            """);
        var missing = found.Where(value => value.Json is "0" or "\"\"" or "false" or "null" or "[]").ToArray();
        Assert.True(missing is [], $"""
            {string.Join(", ", missing.Select(value => value.Path))} is new. Give the player in tests/Server.Tests/Fixtures/player.json some of it, so that no later version loses it.
            Write a step for it at the end of src/Server/Storage/Schema.cs, if only a comment with its name, "-- Cheers", so that no earlier version does.
            """);
    }

    /// <summary>The old server has run six steps. Of these, the last two changed the tables like this.</summary>
    [Fact]
    public async Task Old_servers_get_the_tables_of_new_ones()
    {
        using var old = OpenOldDatabase("ALTER TABLE face RENAME COLUMN last_login TO last_seen; PRAGMA user_version = 6");
        using Database fresh = new(Path.Combine(folder.FullName, "new.db"));
        var differences = await old.Run(GetColumns);
        differences.SymmetricExceptWith(await fresh.Run(GetColumns));
        Assert.True(differences.Count == 0, $"""
            Old servers and new ones would differ in {string.Join(", ", differences)}: a step in src/Server/Storage/Schema.cs was changed that old ones have behind them.
            Put it back as it was, and write a new one at the end.
            """);
    }

    public void Dispose() => folder.Delete(recursive: true);

    Database OpenOldDatabase(string changes = "")
    {
        var file = Path.Combine(folder.FullName, "players.db");
        using (var old = new SqliteConnection($"Data Source={file};Pooling=False"))
        {
            old.Open();
            new SqliteCommand(ReadFixture("tables.sql") + changes, old).ExecuteNonQuery();
            old.Execute($"INSERT INTO player (record) VALUES ({ReadFixture("player.json")})");
        }
        return new Database(file);
    }

    static string ReadFixture(string name) => File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Fixtures", name));

    /// <summary>Each with its type: "session.opened INTEGER". An index appears by its name.</summary>
    static HashSet<string> GetColumns(SqliteConnection db) => [.. db.Query(row => row.GetString(0),
        $"SELECT part.name || coalesce('.' || field.name || ' ' || field.type, '') FROM sqlite_schema part LEFT JOIN pragma_table_info(part.name) field")];

    static (string Path, string Json)[] GetValues(string record) => [.. GetValues(JsonNode.Parse(record), "")];

    /// <summary>Each single value, with its path: "Purse.Tickets[0].ticket_num".</summary>
    static IEnumerable<(string Path, string Json)> GetValues(JsonNode? node, string path) => node switch
    {
        JsonObject fields => fields.SelectMany(field => GetValues(field.Value, $"{path}.{field.Key}".TrimStart('.'))),
        JsonArray { Count: > 0 } list => list.SelectMany((item, index) => GetValues(item, $"{path}[{index}]")),
        _ => [(path, node?.ToJsonString() ?? "null")],
    };
}
