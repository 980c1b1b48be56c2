using Morvesk.Arena.Battles;

namespace Morvesk.Gallery;

/// <summary>Start data of battles between the computer's decks, always the same for the same number.</summary>
public static class PracticeBattles
{
    static readonly Matchmaker Matches = new(seed: 1);

    public static DATAPOOL SD => Matches.SD;

    public static battle_init_data Start(int number)
    {
        var start = Matches.Pair(number).Start;
        // This device's player is a person, whoever moves his cards.
        start.decks[0].ai = 0;
        foreach (var side in start.decks)
            side.sleeve = 1;
        return start;
    }
}
