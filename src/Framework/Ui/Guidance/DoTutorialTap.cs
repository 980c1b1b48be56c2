namespace Morvesk;

/// <summary>
/// A puppet's hand that taps, again and again, on the place where this node is. It comes from above; turned by half a circle it
/// comes from the lower right, where the player's own hand is.
/// </summary>
public sealed class DoTutorialTap : Component
{
    const float RingSize = 110;

    public DoTutorialTap(Node node) : base(node)
    {
        var ring = node.Picture("guide-ring", RingSize, RingSize).Node;
        ring.Name = "Ring";
        _ = new DoScale(ring) { canvasgroup = new(ring), alphaS = 1, alphaT = 0 };
        var hand = node.Box(0, 0, "Hand");
        _ = new DoPositionY(hand) { posS = 25, posT = 0 };
        GuideHand.AddTo(hand).Angle = 180;
    }
}
