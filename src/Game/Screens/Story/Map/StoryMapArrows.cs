using System.Numerics;

namespace Morvesk;

/// <summary>Arrows that show where the map continues.</summary>
sealed class StoryMapArrows : Component
{
    const float fadeDuration = 0.3f;

    readonly Group arrowLayer;
    readonly StoryMapContorller map;
    readonly List<(Vector2 Side, Image Arrow)> arrows = [];

    public StoryMapArrows(Node node, StoryMapContorller map) : base(node)
    {
        this.map = map;
        arrowLayer = new(node) { Opacity = 0, Interactable = false };
        foreach (var (side, angle) in (ReadOnlySpan<(Vector2, float)>)[(new(0, 1), 0), (new(-1, 0), 90), (new(0, -1), 180), (new(1, 0), 270)])
        {
            // The node is rotated, so each arrow simply moves up.
            var arrowNode = new Node("Arrow", node) { Position = side * new Vector2(276, 330) - new Vector2(0, 30), Angle = angle };
            var arrow = arrowNode.Picture("map-arrow", 64, 52);
            _ = new DoPositionY(arrow.Node) { posT = 20, looptime = 0.5f };
            arrows.Add((side, arrow));
        }
    }

    public void Open() => arrowLayer.Fade(1, fadeDuration);

    public void Close() => arrowLayer.Fade(0, fadeDuration);

    protected override void OnLateUpdate()
    {
        // From -1 at the lower left to 1 at the upper right.
        var position = map.NormalizedPosition * 2 - Vector2.One;
        foreach (var (side, arrow) in arrows)
            arrow.Enabled = Vector2.Dot(position, side) < 0.99f;
    }
}
