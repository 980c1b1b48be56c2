using System.Globalization;
using Morvesk.Arena.Puzzles;
using Morvesk.Content.Data;
using Morvesk.Content.Story.Puzzles;

namespace Morvesk.Arena.Commands;

/// <summary>Checks that each puzzle still has exactly one solution, which doesn't depend on luck.</summary>
static class PuzzlesCommand
{
    public static int Run(Arguments arguments)
    {
        var data = GameData.Build();
        var puzzles = PuzzleBook.Read(data).Puzzles.Where(puzzle => arguments.Names.Count == 0 || arguments.Names.Contains($"{puzzle.Number}")).ToArray();
        var verdicts = puzzles.AsParallel().AsOrdered().WithDegreeOfParallelism(arguments.Threads).Select(puzzle => new Verdict(data, puzzle)).ToArray();
        Console.WriteLine($"{"puzzle",-21} ways  one in   the turn takes  positions");
        foreach (var verdict in verdicts)
            Console.WriteLine(verdict);
        var unsound = verdicts.Count(verdict => !verdict.IsSound);
        Console.WriteLine($"{puzzles.Length} puzzles, {unsound} of them not sound");
        return unsound == 0 ? 0 : 1;
    }
}
