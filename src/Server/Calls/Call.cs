using System.Net;
using Lib;
using Microsoft.Data.Sqlite;
using Microsoft.Extensions.Logging;
using Morvesk.Content.Story;
using Morvesk.Content.Story.Puzzles;
using QaGameAI;

namespace Morvesk.Server;

/// <summary>One call to the game server, with all that a method may use to answer it.</summary>
/// <param name="services">The server.</param>
/// <param name="db">The database, in the transaction of this call.</param>
/// <param name="address">The address at which the game reached the server.</param>
sealed class Call(Services services, SqliteConnection db, string address)
{
    /// <summary>Sums up only the code: without master data there are no battles to compare, and those would take their time.</summary>
    static readonly string RulesVersion = RulesFingerprint.Compute(new());

    Player? player;
    Dictionary<string, Call> callsByUid = []; // shared, so that no player is changed in two copies

    public SqliteConnection Db => db;
    public string ServerAddress => address;

    /// <summary>The caller's address; null for the server's own work.</summary>
    public IPAddress? Sender { get; init; }

    /// <summary>How a friend of the player reaches the server: at the address that the player used, unless that only works on this machine.</summary>
    public ServerLine LineForFriends => services.GetLineForFriends() is var line && new Uri(address).IsLoopback ? line : line with { Address = address };

    /// <summary>Whether the player is visiting a friend's server: only guests use HTTPS.</summary>
    public bool IsVisitingFriend => new Uri(address).Scheme == Uri.UriSchemeHttps;

    /// <summary>
    /// The tutorial step at which a new player begins. A guest needs a name and the whole game, and can learn the rest alone. If guests use the same
    /// address as the host, whoever joins while somebody is playing counts as a guest.
    /// </summary>
    public int FirstTutorialStep => services.FirstTutorialStep < TutorialStep.INPUT_NAME
        && (IsVisitingFriend || LineForFriends.Address == address && services.Presence.HasOthers(""))
        ? TutorialStep.INPUT_NAME
        : services.FirstTutorialStep;

    public Secrets Secrets => services.Secrets;
    public ComputerBattles ComputerBattles => services.ComputerBattles;
    public Duels Duels => services.Duels;
    public Rooms Rooms => services.Rooms;
    public RateLimits Limits => services.Limits;

    /// <summary>Whether anybody else could join a battle.</summary>
    public bool IsOpponentAvailable => services.Presence.HasOthers(Player.Uid) || Rooms.HasOthersSearching(Player.Uid);

    /// <summary>The master data.</summary>
    public DATAPOOL Data => services.Content.MasterData;
    public string DataVersion => services.Content.DataVersion;

    /// <summary>Master data, rules and computer player. A battle that began with different ones can't be finished.</summary>
    public string BattleVersion => $"{DataVersion}+{RulesVersion}";

    public StoryBook Stories => services.Content.Stories;
    public PuzzleBook Puzzles => services.Content.Puzzles;

    /// <summary>In the time zone of the server.</summary>
    public DateTimeOffset Now => Calendar.Now;

    /// <summary>Epoch seconds.</summary>
    public int Time => (int)Now.ToUnixTimeSeconds();

    public int Day => Calendar.Day;
    public int Month => Calendar.Month;
    public Calendar Calendar { get; } = new(services.Clock);

    /// <param name="start">Epoch seconds.</param>
    /// <param name="end">Epoch seconds; 0 for no end.</param>
    public bool IsNowBetween(long start, long end) => start <= Time && (end == 0 || Time < end);

    public PlayerRepository Players { get; } = new(db, services.Content.MasterData.sd_RankTable);

    public Accounts Accounts => new(db, Now);

    /// <summary>The id of the account session; empty before there is one.</summary>
    public string Session { get; set; } = "";

    public ILogger Log => services.Log;

    /// <summary>Runs an action after the transaction of this call.</summary>
    public void RunLater(Action<Call> work) => services.RunLater(work);

    /// <summary>The same call on behalf of another player, whose changes are saved too.</summary>
    public Call ForPlayer(string uid)
    {
        if (player is not null)
            callsByUid.TryAdd(player.Uid, this);
        if (!callsByUid.TryGetValue(uid, out var call))
            callsByUid[uid] = call = new(services, db, address)
            {
                Player = Players.Find(uid) ?? throw new InvalidDataException($"There is no player {uid}."),
                callsByUid = callsByUid,
            };
        return call;
    }

    /// <summary>Saves all other players on whose behalf something was done.</summary>
    public void SaveOthers()
    {
        foreach (var call in callsByUid.Values.Where(call => call != this))
            Players.Save(call.Player);
    }

    public bool HasPlayer => player is not null;

    /// <summary>The calling player. Changes are saved if the method succeeds.</summary>
    public Player Player
    {
        get => player ?? throw new Refusal(ErrorCode.Session);
        set
        {
            player = value;
            player.UpdateMonth(Month);
        }
    }
}
