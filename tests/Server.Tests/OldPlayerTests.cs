using System.Text.Json.Nodes;
using Microsoft.Data.Sqlite;

namespace Morvesk.Server.Tests;

/// <summary>
/// The player in Fixtures/player.json owns something of everything. He lies in a database of the day on which he was written down, and every later
/// version must find all of it.
/// </summary>
public sealed class OldPlayerTests : IDisposable
{
    const int StepsOfThatDay = 4; // of the Schema

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("morvesk-server-");

    [Fact]
    public async Task Nobody_loses_what_he_owns()
    {
        var file = Path.Combine(folder.FullName, "players.db");
        using (var old = new SqliteConnection($"Data Source={file};Pooling=False"))
        {
            old.Open();
            Schema.Update(old, StepsOfThatDay);
            old.Execute($"INSERT INTO player (record) VALUES ({File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "Fixtures/player.json"))})");
        }

        using var today = new Database(file);
        var (id, record) = await today.Run(db => db.Query(row => (row.GetString(0), row.GetString(1)), $"SELECT CAST(id AS TEXT), record FROM player").Single());
        var player = await today.Run(db => new Registry(db, []).Find(id)!);
        var (owned, found) = (ValuesOf(record), ValuesOf(Json.Write(player)));

        var lost = owned.Except(found).ToArray();
        Assert.True(lost is [], $"""
            Every player would lose {string.Join(", ", lost.Select(value => value.Place))}: the class Player no longer has it under this name or in this form.
            Leave player.json as it is. Write a step at the end of src/Server/Storage/Schema.cs that moves what players own, or removes it for good.
            """);
        var missing = found.Where(value => value.Json is "0" or "\"\"" or "false" or "null" or "[]").ToArray();
        Assert.True(missing is [], $"""
            {string.Join(", ", missing.Select(value => value.Place))} is new. Give the player in tests/Server.Tests/Fixtures/player.json some of it, so that no later version loses it.
            """);
    }

    public void Dispose() => folder.Delete(recursive: true);

    static (string Place, string Json)[] ValuesOf(string record) => [.. ValuesOf(JsonNode.Parse(record), "")];

    /// <summary>Each single value, with the way to it: "Purse.Tickets[0].ticket_num".</summary>
    static IEnumerable<(string Place, string Json)> ValuesOf(JsonNode? node, string place) => node switch
    {
        JsonObject fields => fields.SelectMany(field => ValuesOf(field.Value, $"{place}.{field.Key}".TrimStart('.'))),
        JsonArray { Count: > 0 } list => list.SelectMany((item, index) => ValuesOf(item, $"{place}[{index}]")),
        _ => [(place, node?.ToJsonString() ?? "null")],
    };
}
