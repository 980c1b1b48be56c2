namespace Morvesk;

/// <summary>What the sides of all battles have in common: which cards they hold, and how these are numbered.</summary>
public static class BattleSides
{
    // Cards that are made in battle begin with 1000.
    const short First = 1, Second = 501;

    /// <summary>The leader, the sub-leaders, and the cards to draw.</summary>
    public static battle_card[] Deck(int leader, int[] subLeaders, int[] cards) =>
        [new(leader, 0), .. subLeaders.Concat(cards).Where(id => id != 0).Select(id => new battle_card(id, 0))];

    /// <param name="first">Who begins.</param>
    /// <param name="subLeaders">How many stand beside each leader.</param>
    public static battle_user[] Numbered(battle_user first, battle_user second, int subLeaders = 1)
    {
        Number(first, First, subLeaders);
        Number(second, Second, subLeaders);
        return [first, second];
    }

    static void Number(battle_user side, short first, int subLeaders)
    {
        for (short i = 0; i < side.deck.Length; i++)
            side.deck[i].buid = (short)(first + i);
        (side.leaderid, side.subleaderids) = (first, [.. Enumerable.Range(first + 1, subLeaders).Select(id => (short)id)]);
    }
}
