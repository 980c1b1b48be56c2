namespace Morvesk;

/// <summary>Builds the two sides of a battle: their decks, and the numbers of their cards.</summary>
public static class BattleSides
{
    // Cards created during a battle are numbered from 1000.
    const short First = 1, Second = 501;

    /// <summary>A deck for battle: the leader, the sub-leader, and the cards to draw.</summary>
    public static battle_card[] Deck(int leader, int subLeader, int[] cards) =>
        [new(leader, 0), new(subLeader, 0), .. cards.Where(id => id != 0).Select(id => new battle_card(id, 0))];

    /// <param name="first">The side that begins.</param>
    public static battle_user[] Numbered(battle_user first, battle_user second)
    {
        Number(first, First);
        Number(second, Second);
        return [first, second];
    }

    static void Number(battle_user side, short first)
    {
        for (short i = 0; i < side.deck.Length; i++)
            side.deck[i].buid = (short)(first + i);
        (side.leaderid, side.subleaderids) = (first, [(short)(first + 1)]);
    }
}
