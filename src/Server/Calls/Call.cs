using Microsoft.Data.Sqlite;

namespace Morvesk.Server;

/// <summary>One call of the game server, with all that a method may use to answer it.</summary>
/// <param name="services">The server.</param>
/// <param name="db">The database, in the transaction of this call.</param>
/// <param name="address">Where the game reached the server.</param>
sealed class Call(Services services, SqliteConnection db, string address)
{
    /// <summary>The hour at which everything that counts by the day begins anew.</summary>
    const int NewDay = 5;

    Player? player;

    public SqliteConnection Db => db;
    public string Address => address;
    public Secrets Secrets => services.Secrets;
    public ComputerBattles Battles => services.Battles;
    public Rooms Rooms => services.Rooms;

    /// <summary>The master data.</summary>
    public DATAPOOL Data => services.Content.MasterData;
    public string DataVersion => services.Content.DataVersion;

    /// <summary>In the time zone of the server, which decides when a day begins.</summary>
    public DateTimeOffset Now { get; } = services.Clock.GetLocalNow();
    public int Time => (int)Now.ToUnixTimeSeconds();
    public int Day => DateOnly.FromDateTime(Now.DateTime.AddHours(-NewDay)).DayNumber;

    /// <param name="start">Epoch seconds.</param>
    /// <param name="end">Epoch seconds; 0 for no end.</param>
    public bool IsOpen(long start, long end) => start <= Time && (end == 0 || Time < end);

    public Registry Players { get; } = new(db);
    public Accounts Accounts => new(db, Now);

    /// <summary>The account session; empty before there is one.</summary>
    public string Session { get; set; } = "";

    public bool HasPlayer => player is not null;

    /// <summary>Who calls. What a method changes here is kept if the method succeeds.</summary>
    public Player Player
    {
        get => player ?? throw new Refusal(ErrorCode.Session);
        set => player = value;
    }
}
