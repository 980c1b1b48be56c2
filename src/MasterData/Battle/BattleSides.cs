namespace Morvesk;

/// <summary>Builds the two sides of a battle: their decks, and the numbers of their cards.</summary>
public static class BattleSides
{
    // Cards created during a battle are numbered from 1000.
    const short FirstOffset = 1, SecondOffset = 501;

    /// <summary>A deck for battle: the leader, the sub-leader, and the cards to draw.</summary>
    public static battle_card[] CreateDeck(int leader, int subLeader, int[] cards) =>
        [new(leader, 0), new(subLeader, 0), .. cards.Where(id => id != 0).Select(id => new battle_card(id, 0))];

    /// <summary>Changes both sides. Their decks must begin with the leader and the sub-leader.</summary>
    /// <param name="first">The side that begins.</param>
    public static battle_user[] NumberCards(battle_user first, battle_user second)
    {
        NumberCards(first, FirstOffset);
        NumberCards(second, SecondOffset);
        return [first, second];
    }

    static void NumberCards(battle_user side, short first)
    {
        for (short i = 0; i < side.deck.Length; i++)
            side.deck[i].buid = (short)(first + i);
        (side.leaderid, side.subleaderids) = (first, [(short)(first + 1)]);
    }
}
