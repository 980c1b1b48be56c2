using System.Collections.Concurrent;
using System.Globalization;

namespace Morvesk.Tests;

public sealed class BrokenDuelTests
{
    /// <summary>To fight more of them: DUELS=200 dotnet test tests/Game.Tests --filter BrokenDuelTests</summary>
    static readonly int Count = int.Parse(Environment.GetEnvironmentVariable("DUELS") ?? "20", CultureInfo.InvariantCulture);

    [Fact]
    public void A_broken_duel_has_one_winner_or_none_and_both_hear_the_truth()
    {
        var failures = new ConcurrentBag<string>();
        Parallel.For(1, Count + 1, new() { MaxDegreeOfParallelism = 4 }, seed =>
        {
            using var duel = new BrokenDuel(seed);
            var results = duel.Fight();
            if (results.Any(player => player.ShownResult != player.ServerResult)
                || results.Select(player => player.ServerResult).Order().ToArray()
                    is not ([LastBattle.Lost, LastBattle.Won] or [LastBattle.Void, LastBattle.Void]))
                failures.Add($"Battle {seed}: {string.Join(", ", results)}\n{duel.Journal}");
        });
        Assert.True(failures.IsEmpty, string.Join("\n\n", failures));
    }
}
