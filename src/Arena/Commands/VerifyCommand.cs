using Morvesk.Content.Data;
using QaGameAI;
using QaGameLib.BattleCore;

namespace Morvesk.Arena.Commands;

/// <summary>
/// Replays each battle in a second engine, as the other player's device does: it gets only the start data and every
/// operation, as they are sent over the network.
/// </summary>
static class VerifyCommand
{
    public static int Run(Arguments arguments)
    {
        var matchFactory = new MatchFactory(GameData.Build(), arguments.Seed);
        var differences = 0;
        Parallel.For(0, arguments.Battles, new ParallelOptions { MaxDegreeOfParallelism = arguments.Threads }, number =>
        {
            if (FindDifference(matchFactory, matchFactory.CreateMatch(number)) is not { } difference)
                return;
            Interlocked.Increment(ref differences);
            Console.Error.WriteLine($"battle {number} of seed {arguments.Seed}: {difference}");
        });
        Console.WriteLine($"{arguments.Battles} battles, {differences} differences");
        return differences == 0 ? 0 : 1;
    }

    static string? FindDifference(MatchFactory pool, Match match)
    {
        string? difference = null;
        var replica = new QaGameManager(pool, Json.Read<battle_init_data>(Json.Write(match.StartData)));
        SelfPlay play = null!;
        play = new(pool, match.StartData, operation =>
        {
            replica.PostOperation(new ReportOperation(operation).Deserialize());
            if (difference == null && replica.GameHash() != play.Battle.GameHash())
                difference = $"different after operation {play.Battle.GetAllOperations().Count}, {operation.t}";
        });
        play.Run();
        return difference;
    }
}
