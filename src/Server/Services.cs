using Lib;
using Microsoft.Extensions.Logging;

namespace Morvesk.Server;

/// <summary>Everything that exists as long as the server runs.</summary>
sealed record Services(Database Database, Secrets Secrets, ContentServer Content, Maintenance Maintenance, Rooms Rooms, ILogger Log, TimeProvider Clock)
{
    public ComputerBattles ComputerBattles { get; } = new(Log);
    public Duels Duels { get; } = new();
    public PlayerPresence Presence { get; } = new(Clock);
    public RateLimits Limits { get; } = new(Clock);
    public FullDiskLog FullDiskLog { get; } = new(Log, Clock);

    /// <summary>A hash of the rules by which this server judges battles, computed when a game first needs it.</summary>
    public Lazy<Task<string>> RulesFingerprint { get; } = new(() => Task.Run(() => QaGameAI.RulesFingerprint.Compute(Content.MasterData)));

    /// <inheritdoc cref="ServerOptions.FirstTutorialStep"/>
    public required int FirstTutorialStep { get; init; }

    /// <inheritdoc cref="ServerOptions.HasTools"/>
    public required bool HasTools { get; init; }

    /// <summary>Returns the address for games on other machines. It changes when this machine moves to another network.</summary>
    public required Func<ServerLine> GetLineForFriends { get; init; }

    /// <summary>Runs an action that belongs to no call, as soon as the database is free.</summary>
    public void RunLater(Action<Call> work) => Task.Run(async () =>
    {
        try
        {
            await Database.Run(db =>
            {
                var call = new Call(this, db, "");
                work(call);
                call.SaveOthers();
                return true;
            });
        }
        catch (Exception error) when (FullDisk.IsCauseOf(error))
        {
            FullDiskLog.Report(error);
        }
        catch (Exception error)
        {
            Log.LogError(error, "A background task of the server failed");
        }
    });
}
