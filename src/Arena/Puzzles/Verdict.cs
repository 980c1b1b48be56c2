using System.Globalization;
using Morvesk.Content.Story.Puzzles;
using QaGameAI;

namespace Morvesk.Arena.Puzzles;

/// <summary>The result of an exhaustive search for a puzzle's solutions.</summary>
sealed class Verdict
{
    const int OtherSeeds = 30, Plenty = 50;

    readonly Puzzle puzzle;
    readonly TurnSearch search;
    readonly int mostDamage, wonSeeds;

    public Verdict(DATAPOOL data, Puzzle puzzle)
    {
        this.puzzle = puzzle;
        var game = new PuzzleGame(data, puzzle);
        search = game.Search();
        mostDamage = new PuzzleGame(data, puzzle, extra: Plenty).Search().MostDamage;
        // Seeds from the whole range: neighbouring ones begin alike, which would hide luck.
        wonSeeds = Enumerable.Range(1, OtherSeeds).Count(part => search.Ways.All(way => TurnSearch.IsWon(game.Play(way.Moves, part * (int.MaxValue / (OtherSeeds + 1))))));
    }

    /// <summary>True for a single solution that always works.</summary>
    public bool IsSound => search.Ways.Count == 1 && wonSeeds == OtherSeeds;

    public override string ToString() => string.Create(CultureInfo.InvariantCulture,
        $"{puzzle.Number,2} {puzzle.Name,-18} {search.Ways.Count,4} {(search.Chance > 0 ? 1 / search.Chance : 0),7:0}   {mostDamage,14}  {search.Positions,9}{(IsSound ? "" : $"  <- not sound, {wonSeeds} of {OtherSeeds} seeds")}")
        + string.Concat(search.Ways.Select(way => $"\n     {way.Deeds}"));
}
