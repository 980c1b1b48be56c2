using System.Numerics;

namespace Morvesk;

/// <summary>The layers of a battle, from back to front. One that doesn't fill the canvas covers its middle 640 × 1136 units.</summary>
sealed class BattleLayers
{
    static readonly Vector2 DefaultSize = new(640, 1136);

    public BattleLayers(Node scene)
    {
        Background = CreateLayer(scene, "Ground", 0, fills: true);
        Board = CreateLayer(scene, "Board", 0);
        Signs = CreateLayer(scene, "Signs", 0);
        Panels = CreateLayer(scene, "Panels", 1);
        Overlay = CreateLayer(scene, "Shows", 2);
        TouchMasks = CreateLayer(scene, "Masks", 2, fills: true);
    }

    /// <summary>The background, as large as the canvas.</summary>
    public Node Background { get; }

    /// <summary>Cells and figures, seen by the camera.</summary>
    public Node Board { get; }

    /// <summary>Numbers and signs over the units.</summary>
    public Node Signs { get; }

    /// <summary>Hand and panels.</summary>
    public Node Panels { get; }

    /// <summary>The dragged card, and shows that play in front of everything else.</summary>
    public Node Overlay { get; }

    public Node TouchMasks { get; }

    static Node CreateLayer(Node scene, string name, int order, bool fills = false)
    {
        var layer = new Node(name, scene) { Size = DefaultSize };
        _ = new Canvas(layer) { Order = order };
        return fills ? layer.Fill() : layer;
    }
}
