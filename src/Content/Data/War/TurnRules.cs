using staticdata;

namespace Morvesk.Content.Data.War;

/// <summary>What each turn brings.</summary>
static class TurnRules
{
    const int Ordinary = 1, OpeningHand = 4, MostTurns = 30;

    // Points of the turns 1 to 10; the last repeats. Whoever comes second has a little more to begin with. They end where the dearest
    // cards can be paid: thirty cards are too few to spend more in every turn.
    static readonly int[] First = [2, 3, 4, 5, 5, 6, 6, 6, 6, 6];
    static readonly int[] Second = [3, 4, 5, 6, 6, 6, 6, 6, 6, 6];

    // Points would lie idle once the opening hand is spent. Later it is one card again, or decks would run out.
    const int FirstRichTurn = 5, LastRichTurn = 9;

    public static void Fill(DATAPOOL pool) => pool.sd_GameRule =
    [
        new()
        {
            ID = Ordinary, turn = MostTurns, first = Turns<GameRule_first>(First), second = Turns<GameRule_second>(Second),
            // At the far edge everyone but riders steps back.
            returns = new() { back = 1 },
        },
    ];

    static T[] Turns<T>(int[] points) where T : GameRule_turn, new() =>
        [new() { draw = OpeningHand }, .. points.Select((sum, index) => new T { draw = CardsIn(index + 1), pp = sum, formation = 1 })];

    static int CardsIn(int turn) => turn is >= FirstRichTurn and <= LastRichTurn ? 2 : 1;
}
