using staticdata;

namespace Morvesk.Content.Data.War;

/// <summary>Cards, points and formations for each turn.</summary>
static class TurnRules
{
    public const int MaxTurns = 30;

    const int DefaultRule = 1, OpeningHand = 4;

    // Rule id of a shorter battle: this plus its number of turns.
    const int ShortRuleOffset = 100;

    // Rule id of a puzzle: this plus its number. The lessons begin at 200.
    const int PuzzleRuleOffset = 130;

    // Points in turns 1 to 10; the last repeats. Whoever goes second has a little more to begin with. The points stop growing where
    // the dearest cards can be paid for: thirty cards are too few to spend more in every turn.
    static readonly int[] FirstSidePoints = [2, 3, 4, 5, 5, 6, 6, 6, 6, 6];
    static readonly int[] SecondSidePoints = [3, 4, 5, 6, 6, 6, 6, 6, 6, 6];

    // Turns in which a side draws two cards, so that no points are left over. With more such turns, decks would run out too soon.
    const int FirstDoubleDraw = 5, LastDoubleDraw = 9;

    public static void Fill(DATAPOOL pool) =>
        pool.sd_GameRule = [CreateRule(DefaultRule, MaxTurns), .. Enumerable.Range(1, MaxTurns - 1).Select(turns => CreateRule(GetRuleId(turns), turns))];

    /// <summary>The rule for battles that end after so many turns.</summary>
    public static int GetRuleId(int turns) => turns == MaxTurns ? DefaultRule : ShortRuleOffset + turns;

    public static int GetPuzzleRuleId(int puzzle) => PuzzleRuleOffset + puzzle;

    /// <summary>One turn, with all cards in the hand.</summary>
    public static GameRule ForPuzzle(int puzzle, int points, int hand, int formations) => new()
    {
        ID = GetPuzzleRuleId(puzzle), turn = 1, returns = new() { back = 1 },
        first = CreateTurns<GameRule_first>(hand, points, formations), second = CreateTurns<GameRule_second>(hand, 0, 0),
    };

    /// <summary>How many cards a side draws by the end of a turn.</summary>
    public static int CountCardsDrawn(int turns) => OpeningHand + Enumerable.Range(1, turns).Sum(GetDrawCount);

    static GameRule CreateRule(int id, int turns) => new()
    {
        ID = id, turn = turns, first = CreateTurns<GameRule_first>(FirstSidePoints), second = CreateTurns<GameRule_second>(SecondSidePoints),
        // At the far edge everyone but riders steps back.
        returns = new() { back = 1 },
    };

    static T[] CreateTurns<T>(int[] points) where T : GameRule_turn, new() =>
        [new() { draw = OpeningHand }, .. points.Select((sum, index) => new T { draw = GetDrawCount(index + 1), pp = sum, formation = 1 })];

    static T[] CreateTurns<T>(int hand, int points, int formations) where T : GameRule_turn, new() =>
        [new() { draw = hand }, .. Enumerable.Range(0, FirstSidePoints.Length).Select(_ => new T { pp = points, formation = formations })];

    static int GetDrawCount(int turn) => turn is >= FirstDoubleDraw and <= LastDoubleDraw ? 2 : 1;
}
