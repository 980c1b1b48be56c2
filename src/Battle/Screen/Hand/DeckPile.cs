using System.Numerics;
using staticdata;

namespace Morvesk;

/// <summary>A pile of card backs, higher for more cards. When the deck is empty, a dark card lies there: a side that must draw it has lost.</summary>
sealed class DeckPile
{
    /// <summary>The height of a full deck.</summary>
    const float DECK_SCALE = 600;

    const int MaxVisible = 6;

    static readonly Vector2 Step = new(1.2f, 1.6f);

    readonly Image[] cards;
    readonly Node deathCard;

    public DeckPile(Node parent)
    {
        cards = [.. Enumerable.Range(0, MaxVisible).Select(i =>
        {
            var card = parent.Picture(CardFront.Size.X, CardFront.Size.Y);
            card.Node.Position = i * Step / parent.Scale.X;
            return card;
        })];
        deathCard = DeathCard(parent);
        deathCard.Active = false;
    }

    /// <summary>600 for a full deck, and at least 1.</summary>
    public float Height { get; private set; } = 1;

    public void SetSleeve(ItemSleeve sleeve)
    {
        foreach (var card in cards)
            card.Show(sleeve.AssetBundle(), sleeve.Asset());
    }

    /// <param name="left">Cards left to draw.</param>
    /// <param name="all">All cards of the side, wherever they are.</param>
    public void Show(int left, int all)
    {
        Height = Math.Max(1, left * DECK_SCALE / Math.Max(1, all));
        for (var i = 0; i < cards.Length; i++)
            cards[i].Node.Active = left > 0 && i * DECK_SCALE / MaxVisible < Height;
        deathCard.Active = left == 0;
    }

    /// <summary>Returns the dark card, to be shown large.</summary>
    public Node TakeDeathCard()
    {
        deathCard.Active = true;
        return deathCard;
    }

    static Node DeathCard(Node parent)
    {
        var card = new Node("DeathCard", parent) { Size = CardFront.Size };
        _ = new Image(new Node("Ground", card).Fill(3)) { Tint = Colours.LacquerRed, TakesInput = false };
        card.Picture("card-frame-leader", CardFront.Size.X, CardFront.Size.Y);
        card.Picture("mark-skull@170x170", 56, 56); // sharp when it is shown large
        return card;
    }
}
