using BenchmarkDotNet.Attributes;
using Morvesk.Content.Data;
using QaGameAI;

namespace Morvesk.Benchmarks;

/// <summary>Whole battles of computer against computer on one core. The goal is 5 ms for each.</summary>
[MemoryDiagnoser]
public class BattleBenchmark
{
    readonly MatchFactory matchFactory = new(GameData.Build(), seed: 1);
    int number;

    [Benchmark]
    public int Battle()
    {
        // Always the same hundred battles, so that runs can be compared.
        var play = new SelfPlay(matchFactory, matchFactory.CreateMatch(number++ % 100).StartData);
        play.Run();
        return play.Battle.data.currentTurn;
    }
}
