using Morvesk.Content.Data.Decks;

namespace Morvesk.Content.Data.Lessons;

/// <summary>One side of a lesson. Nobody shuffles: the cards come in the order in which they are written.</summary>
/// <param name="Leader">Card id.</param>
/// <param name="Cells">Cells of the leader and of the first cards.</param>
/// <param name="Cards">As in a deck list.</param>
/// <param name="FillerCards">Cards that follow, repeated until the deck is full.</param>
/// <param name="Points">For each turn; the last number repeats.</param>
sealed record Side(int Leader, (int X, int Y)[] Cells, string Cards, string FillerCards, params int[] Points)
{
    const int DeckSize = 20;

    public int[] Deck
    {
        get
        {
            var (first, filler) = (GetCardIds(Cards), GetCardIds(FillerCards));
            return [.. first, .. Enumerable.Range(0, DeckSize - first.Length).Select(index => filler[index % filler.Length])];
        }
    }

    static int[] GetCardIds(string cards) => new DeckList("", "", cards).CardIds;
}
