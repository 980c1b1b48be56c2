using System.Numerics;

namespace Morvesk;

/// <summary>The hand that shows what to do. It is a puppet's, on a rod.</summary>
static class GuideHand
{
    /// <summary>Where the fingertip is in the picture, from its lower left corner.</summary>
    static readonly Vector2 Fingertip = new(0.08f, 0.95f);

    /// <summary>Hangs the hand so that its fingertip is at the node's own place. The rod goes to the lower right.</summary>
    public static Node AddTo(Node parent)
    {
        var hand = parent.Picture("guide-hand", 300, 420).Node;
        hand.Pivot = Fingertip;
        return hand;
    }
}
