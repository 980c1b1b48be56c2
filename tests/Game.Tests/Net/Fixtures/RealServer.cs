using Lib;
using Microsoft.Data.Sqlite;
using Morvesk.Content.Data;
using Morvesk.Server;

namespace Morvesk.Tests;

/// <summary>The real game server with the game's own data. It can be stopped and started again.</summary>
sealed class RealServer : IContentSource, IDisposable
{
    /// <summary>The one bundle that there is. It holds its own name.</summary>
    public const string Bundle = "card-bundle@v1";

    readonly string folder = Directory.CreateTempSubdirectory("morvesk-played-").FullName;
    readonly Lock serverLock = new();
    readonly TimeProvider? testClock;
    GameServer? server;
    bool isDisposed;
    string address;

    /// <param name="testClock">A clock that the test steps, in place of the usual one.</param>
    public RealServer(TimeProvider? testClock = null, string scheme = "http")
    {
        this.testClock = testClock;
        address = $"{scheme}://127.{Random.Shared.Next(1, 255)}.{Random.Shared.Next(1, 255)}.1:0"; // a host of its own: nobody else is given the port of a stopped server
        Start();
    }

    public DATAPOOL MasterData { get; } = GameData.Build().IndexAbilities();

    public AssetBundleManifest Manifest { get; } = new() { bundles = [new() { name = Bundle, hash = "1" }] };

    public string Address => address;

    /// <summary>By which games elsewhere find it, and its certificate.</summary>
    public ServerLine LineForFriends { get; private set; } = null!;

    /// <summary>The server's own: it is noon when a test begins, however late it runs.</summary>
    public ShiftedClock Clock { get; } = new();

    public byte[] MakeBundle(string name) => AssetBundleFile.Pack([new("name", name.GetBytes())]);

    public IReadOnlyDictionary<int, string> NewsPictureHashes { get; } = new Dictionary<int, string>();

    public byte[] MakeNewsPicture(int infoId) => throw new NotSupportedException();

    /// <summary>Where new players begin after the next start.</summary>
    public int FirstTutorialStep { get; set; } = TutorialStep.TUTORIAL_FINISH;

    public void Start()
    {
        lock (serverLock)
        {
            // A call that outlives its test may want the server back.
            if (isDisposed)
                return;
            server = Task.Run(() => GameServer.StartAsync(new ServerOptions(folder, this)
            {
                Urls = address, Clock = testClock ?? Clock, FirstTutorialStep = FirstTutorialStep,
            })).GetAwaiter().GetResult();
            (address, LineForFriends) = (server.LocalAddress, server.LineForFriends);
        }
    }

    public void Stop()
    {
        lock (serverLock)
        {
            if (server is { } running)
                Task.Run(async () => await running.DisposeAsync()).GetAwaiter().GetResult();
            server = null;
        }
    }

    /// <summary>Gives the bundle another version.</summary>
    public void ChangeBundle(string hash)
    {
        Manifest.bundles[0].hash = hash;
        Stop();
        Start();
    }

    /// <summary>Sets what every player has won this month. The points are on the boards from the next call on.</summary>
    public void SetMonthlyPoints(int points) =>
        ChangePlayers($"SET record = json_set(record, '$.MonthlyPoints', {points}) || ' '"); // the space makes it unsaved

    public void SetRank(string uid, int rank, int points) =>
        ChangePlayers($"SET record = json_set(record, '$.Rank', {rank}, '$.RankPoints', {points}) || ' ' WHERE id = {uid}");

    /// <summary>Whatever players do is undone at the last moment, as on a full disk.</summary>
    public void SimulateFullDisk() => Execute(
        """
        CREATE TABLE full (player REFERENCES player DEFERRABLE INITIALLY DEFERRED);
        CREATE TRIGGER fill AFTER UPDATE ON player BEGIN INSERT INTO full VALUES (0); END;
        """);

    public void EndFullDisk() => Execute("DROP TRIGGER fill; DROP TABLE full");

    void ChangePlayers(string change) => Execute($"UPDATE player {change}");

    void Execute(string sql)
    {
        using var db = new SqliteConnection($"Data Source={Path.Combine(folder, "players.db")};Pooling=False");
        db.Open();
        using var command = db.CreateCommand();
        command.CommandText = sql;
        command.ExecuteNonQuery();
    }

    public void DeletePlayers()
    {
        Stop();
        File.Delete(Path.Combine(folder, "players.db"));
        Start();
    }

    /// <summary>Keeps all players out.</summary>
    /// <param name="notice">What they are told: a title, and a text below it.</param>
    public void Close(string notice) => File.WriteAllText(Path.Combine(folder, "maintenance.txt"), notice);

    public void Dispose()
    {
        lock (serverLock)
        {
            Stop();
            isDisposed = true;
        }
        Directory.Delete(folder, recursive: true);
    }
}
