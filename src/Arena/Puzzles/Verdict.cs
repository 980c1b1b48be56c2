using System.Globalization;
using Morvesk.Content.Story.Puzzles;
using QaGameAI;

namespace Morvesk.Arena.Puzzles;

/// <summary>The result of an exhaustive search for a puzzle's solutions.</summary>
sealed class Verdict
{
    const int SeedCount = 30, ExtraHealth = 50;

    readonly Puzzle puzzle;
    readonly TurnSearch search;
    readonly int maxDamage, wonSeeds;

    public Verdict(DATAPOOL data, Puzzle puzzle)
    {
        this.puzzle = puzzle;
        var game = new PuzzleGame(data, puzzle);
        search = game.Search();
        maxDamage = new PuzzleGame(data, puzzle, extraHealth: ExtraHealth).Search().MaxDamage;
        // Seeds from the whole range: neighbouring ones begin alike, which would hide luck.
        wonSeeds = Enumerable.Range(1, SeedCount).Count(part => search.Solutions.All(solution => TurnSearch.IsWon(game.Play(solution.Moves, part * (int.MaxValue / (SeedCount + 1))))));
    }

    /// <summary>True for a single solution that always works.</summary>
    public bool IsSound => search.Solutions.Count == 1 && wonSeeds == SeedCount;

    public override string ToString() => string.Create(CultureInfo.InvariantCulture,
        $"{puzzle.Number,2} {puzzle.Name,-18} {search.Solutions.Count,4} {(search.RandomWinChance > 0 ? 1 / search.RandomWinChance : 0),7:0}   {maxDamage,14}  {search.PositionCount,9}{(IsSound ? "" : $"  <- not sound, {wonSeeds} of {SeedCount} seeds")}")
        + string.Concat(search.Solutions.Select(solution => $"\n     {solution.Description}"));
}
