using staticdata;

namespace Morvesk;

/// <summary>A deck, as high as it has cards.</summary>
sealed class DeckPile
{
    const int MostSeen = 6;

    readonly Image[] cards;

    public DeckPile(Node parent) => cards = [.. Enumerable.Range(0, MostSeen).Select(i =>
    {
        var card = parent.Picture(44, 59);
        card.Node.Position = new(i * 1.2f, i * 2);
        return card;
    })];

    public void SetSleeve(ItemSleeve sleeve)
    {
        foreach (var card in cards)
            card.Show(sleeve.AssetBundle(), sleeve.Asset());
    }

    /// <param name="left">Cards to draw.</param>
    /// <param name="all">Cards that the side has anywhere.</param>
    public void Show(int left, int all)
    {
        for (var i = 0; i < cards.Length; i++)
            cards[i].Node.Active = left > 0 && i <= left * cards.Length / Math.Max(1, all);
    }
}
