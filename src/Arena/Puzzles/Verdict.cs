using System.Globalization;
using Morvesk.Content.Story.Puzzles;
using QaGameAI;

namespace Morvesk.Arena.Puzzles;

/// <summary>What is known of a puzzle after all has been tried.</summary>
sealed class Verdict
{
    const int OtherSeeds = 30, Plenty = 50;

    readonly Puzzle puzzle;
    readonly TurnSearch search;
    readonly int most, lucky;

    public Verdict(DATAPOOL data, Puzzle puzzle)
    {
        this.puzzle = puzzle;
        var game = new PuzzleGame(data, puzzle);
        search = game.Search();
        most = new PuzzleGame(data, puzzle, extra: Plenty).Search().Most;
        // From all over the range: neighbouring seeds begin alike, and let luck pass for skill.
        lucky = Enumerable.Range(1, OtherSeeds).Count(part => search.Ways.All(way => TurnSearch.IsWon(game.Play(way.Moves, part * (int.MaxValue / (OtherSeeds + 1))))));
    }

    /// <summary>One way, which always works.</summary>
    public bool IsSound => search.Ways.Count == 1 && lucky == OtherSeeds;

    public override string ToString() => string.Create(CultureInfo.InvariantCulture,
        $"{puzzle.Number,2} {puzzle.Name,-18} {search.Ways.Count,4} {(search.Chance > 0 ? 1 / search.Chance : 0),7:0}   {most,14}  {search.Positions,9}{(IsSound ? "" : $"  <- not sound, {lucky} of {OtherSeeds} seeds")}")
        + string.Concat(search.Ways.Select(way => $"\n     {way.Deeds}"));
}
