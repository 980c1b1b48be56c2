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
        var lies = new ConcurrentBag<string>();
        Parallel.For(1, Count + 1, new() { MaxDegreeOfParallelism = 4 }, seed =>
        {
            using var duel = new BrokenDuel(seed);
            var heard = duel.Fight();
            if (heard.Any(player => player.Read != player.Booked)
                || heard.Select(player => player.Booked).Order().ToArray() is not ([LastBattle.Lost, LastBattle.Won] or [LastBattle.Void, LastBattle.Void]))
                lies.Add($"Battle {seed}: {string.Join(", ", heard)}\n{duel.Story}");
        });
        Assert.True(lies.IsEmpty, string.Join("\n\n", lies));
    }
}
