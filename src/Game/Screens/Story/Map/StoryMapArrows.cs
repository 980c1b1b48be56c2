using System.Numerics;

namespace Morvesk;

/// <summary>Tell that the land can be pushed.</summary>
sealed class StoryMapArrows : Component
{
    const float fadeduration = 0.3f;

    readonly Group arrowbase;

    public StoryMapArrows(Node node) : base(node)
    {
        arrowbase = new(node) { Opacity = 0, TakesInput = false };
        foreach (var (side, turn) in (ReadOnlySpan<(Vector2, float)>)[(new(0, 1), 0), (new(-1, 0), 90), (new(0, -1), 180), (new(1, 0), 270)])
        {
            // Inside a turned place every arrow moves up.
            var place = new Node("Arrow", node) { Position = side * new Vector2(276, 330) - new Vector2(0, 30), Angle = turn };
            _ = new DoPositionY(place.Picture("map-arrow", 64, 52).Node) { posT = 20, looptime = 0.5f };
        }
    }

    public void Open() => arrowbase.Fade(1, fadeduration);

    public void Close() => arrowbase.Fade(0, fadeduration);
}
