namespace Morvesk;

/// <summary>A deck, as high as it has cards.</summary>
sealed class DeckPile
{
    const int MostSeen = 6;

    readonly Node[] cards;

    public DeckPile(Node parent, string back)
    {
        cards = [.. Enumerable.Range(0, MostSeen).Select(i =>
        {
            var card = parent.Picture(back, 44, 59).Node;
            card.Position = new(i * 1.2f, i * 2);
            return card;
        })];
    }

    /// <param name="left">Cards to draw.</param>
    /// <param name="all">Cards that the side has anywhere.</param>
    public void Show(int left, int all)
    {
        for (var i = 0; i < cards.Length; i++)
            cards[i].Active = left > 0 && i <= left * cards.Length / Math.Max(1, all);
    }
}
