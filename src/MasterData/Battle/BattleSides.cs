namespace Morvesk;

/// <summary>What the sides of all battles have in common: which cards they hold, and how these are numbered.</summary>
public static class BattleSides
{
    // Cards that are made in battle begin with 1000.
    const short First = 1, Second = 501;

    /// <summary>The leader, the sub-leader, and the cards to draw.</summary>
    public static battle_card[] Deck(int leader, int subLeader, int[] cards) =>
        [new(leader, 0), new(subLeader, 0), .. cards.Where(id => id != 0).Select(id => new battle_card(id, 0))];

    /// <param name="first">Who begins.</param>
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
