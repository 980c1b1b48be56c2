using System.Numerics;

namespace Morvesk;

/// <summary>The zones for the cards of one side. Cards are attached to them, except in the opening hand and a choice.</summary>
sealed class CardZones
{
    public CardZones(Node parent, bool isMine)
    {
        IsMine = isMine;
        // The opponent's deck is no larger than the icon beside its count.
        Deck = CreateZone("Deck", isMine ? new(126, -316) : new(-84, 484));
        Deck.Scale = new(isMine ? 0.57f : 0.27f);
        Trash = CreateZone("Trash", Deck.Position);
        Field = CreateZone("Field", Vector2.Zero);
        // The opponent's small cards are between name and menu.
        Hand = CreateZone("Hand", isMine ? new(82, -680) : new(146, 459));
        Hand.Scale = new(isMine ? 1.6f : 0.62f);
        LargeLocalPosition = (new Vector2(0, isMine ? 229 : -75) - Hand.Position) / Hand.Scale.X;

        Node CreateZone(string name, Vector2 position) => new(name + (isMine ? "B" : "T"), parent) { Position = position };
    }

    public bool IsMine { get; }

    public Node Deck { get; }
    public Node Trash { get; }

    /// <summary>Where the cards of units on the board are attached.</summary>
    public Node Field { get; }

    public Node Hand { get; }

    /// <summary>Where a card is shown large, relative to the hand.</summary>
    public Vector2 LargeLocalPosition { get; }

    /// <summary>The scale for that. Cards of both sides appear at the same size.</summary>
    public float LargeScale => 2.4f / Hand.Scale.X;

    /// <summary>The hand, from left to right.</summary>
    public List<UnitParams> HandCards { get; } = [];
}
