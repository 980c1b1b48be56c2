using Microsoft.Data.Sqlite;
using Microsoft.Extensions.Time.Testing;

namespace Morvesk.Server.Tests;

/// <summary>A server with a data folder of its own, and a game that can talk to it.</summary>
public class RunningServer : IAsyncLifetime
{
    protected DirectoryInfo Folder { get; } = Directory.CreateTempSubdirectory("morvesk-server-");
    protected FakeTimeProvider Clock { get; } = new(new DateTimeOffset(2026, 5, 20, 12, 0, 0, TimeSpan.Zero));
    private protected virtual IContentSource Content { get; } = new TestContent();
    protected virtual int FirstTutorialStep => TutorialStep.TUTORIAL_FINISH;

    protected virtual bool HasTools => false;
    private protected ScriptedGame Game { get; private set; } = null!;
    protected GameServer Server { get; private set; } = null!;

    public async Task InitializeAsync()
    {
        await StartServer();
        Game = new ScriptedGame(Server.LocalAddress);
    }

    /// <param name="address">That of the previous server, so that games find this one. Without it, the server gets a new one.</param>
    protected async Task StartServer(string? address = null) => Server = await GameServer.StartAsync(new ServerOptions(Folder.FullName, Content)
    {
        Clock = Clock, Urls = address ?? ServerProcess.CreateListenAddress(), FirstTutorialStep = FirstTutorialStep, HasTools = HasTools,
    });

    /// <summary>Gives every player what only battles or much time would give. It is on the boards from the next call on.</summary>
    /// <param name="field">In the player's record, such as "$.Purse.Cp".</param>
    /// <param name="json">Its new value.</param>
    protected void SetForAllPlayers(string field, string json) =>
        // The space makes it differ, so the next call saves it.
        Execute("UPDATE player SET record = json_set(record, $field, json($json)) || ' '", ("$field", field), ("$json", json));

    /// <summary>Changes the database while the server runs.</summary>
    protected void Execute(string sql, params (string Name, string Value)[] values)
    {
        using var db = OpenDatabase();
        using var command = db.CreateCommand();
        command.CommandText = sql;
        foreach (var (name, value) in values)
            command.Parameters.AddWithValue(name, value);
        Assert.NotEqual(0, command.ExecuteNonQuery());
    }

    /// <returns>The first column.</returns>
    protected List<string> Query(string sql)
    {
        using var db = OpenDatabase();
        using var command = db.CreateCommand();
        command.CommandText = sql;
        using var reader = command.ExecuteReader();
        var values = new List<string>();
        while (reader.Read())
            values.Add(reader.GetString(0));
        return values;
    }

    SqliteConnection OpenDatabase()
    {
        var db = new SqliteConnection($"Data Source={Path.Combine(Folder.FullName, "players.db")};Pooling=False");
        db.Open();
        return db;
    }

    public async Task DisposeAsync()
    {
        Game.Dispose();
        await Server.DisposeAsync();
        Folder.Delete(recursive: true);
    }
}
