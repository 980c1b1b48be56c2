using Morvesk.Content.Data.Decks;

namespace Morvesk.Content.Data.Lessons;

/// <summary>One side of a lesson. Nobody shuffles: the cards come in the order in which they are written.</summary>
/// <param name="Leader">Card id.</param>
/// <param name="At">Cells of the leader and of the first cards.</param>
/// <param name="Cards">As in a deck list.</param>
/// <param name="Then">Cards that follow, repeated until the deck is full.</param>
/// <param name="Points">For each turn; the last number repeats.</param>
sealed record Side(int Leader, (int X, int Y)[] At, string Cards, string Then, params int[] Points)
{
    const int Size = 20;

    public int[] Deck
    {
        get
        {
            var (first, later) = (IdsOf(Cards), IdsOf(Then));
            return [.. first, .. Enumerable.Range(0, Size - first.Length).Select(place => later[place % later.Length])];
        }
    }

    static int[] IdsOf(string cards) => new DeckList("", "", cards).CardIds;
}
