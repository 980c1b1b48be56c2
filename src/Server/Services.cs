using Lib;
using Microsoft.Extensions.Logging;

namespace Morvesk.Server;

/// <summary>What lives as long as the server.</summary>
sealed record Services(Database Database, Secrets Secrets, ContentServer Content, Maintenance Maintenance, Rooms Rooms, ILogger Log, TimeProvider Clock)
{
    public ComputerBattles ComputerBattles { get; } = new(Log);
    public Duels Duels { get; } = new();
    public Company Company { get; } = new(Clock);
    public Limits Limits { get; } = new(Clock);
    public FullDiskNotice FullDiskNotice { get; } = new(Log, Clock);

    /// <summary>Of the rules by which this server judges battles. It is worked out when the first game asks to compare.</summary>
    public Lazy<Task<string>> RulesMark { get; } = new(() => Task.Run(() => QaGameAI.RulesMark.Of(Content.MasterData)));

    /// <inheritdoc cref="ServerOptions.FirstStep"/>
    public required int FirstStep { get; init; }

    /// <inheritdoc cref="ServerOptions.HasTools"/>
    public required bool HasTools { get; init; }

    /// <summary>Tells how games on other machines reach the server. Machines move from one network to another.</summary>
    public required Func<ServerLine> FindLine { get; init; }

    /// <summary>Does something for which nobody has called, as soon as the database is free.</summary>
    public void Later(Action<Call> work) => Task.Run(async () =>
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
            FullDiskNotice.Give(error);
        }
        catch (Exception error)
        {
            Log.LogError(error, "The server could not do what nobody had called for");
        }
    });
}
