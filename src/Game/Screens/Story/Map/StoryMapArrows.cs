using System.Numerics;

namespace Morvesk;

/// <summary>Arrows that show where the map continues.</summary>
sealed class StoryMapArrows : Component
{
    const float fadeDuration = 0.3f;

    readonly Group arrowLayer;
    readonly StoryMapContorller land;
    readonly List<(Vector2 Side, Image Look)> arrows = [];

    public StoryMapArrows(Node node, StoryMapContorller land) : base(node)
    {
        this.land = land;
        arrowLayer = new(node) { Opacity = 0, TakesInput = false };
        foreach (var (side, turn) in (ReadOnlySpan<(Vector2, float)>)[(new(0, 1), 0), (new(-1, 0), 90), (new(0, -1), 180), (new(1, 0), 270)])
        {
            // The place is rotated, so each arrow simply moves up.
            var place = new Node("Arrow", node) { Position = side * new Vector2(276, 330) - new Vector2(0, 30), Angle = turn };
            var look = place.Picture("map-arrow", 64, 52);
            _ = new DoPositionY(look.Node) { posT = 20, looptime = 0.5f };
            arrows.Add((side, look));
        }
    }

    public void Open() => arrowLayer.Fade(1, fadeDuration);

    public void Close() => arrowLayer.Fade(0, fadeDuration);

    protected override void OnLateUpdate()
    {
        // From -1 at the lower left to 1 at the upper right.
        var place = land.Shown * 2 - Vector2.One;
        foreach (var (side, look) in arrows)
            look.Enabled = Vector2.Dot(place, side) < 0.99f;
    }
}
