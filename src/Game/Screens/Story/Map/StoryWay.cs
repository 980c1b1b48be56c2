using System.Numerics;

namespace Morvesk;

/// <summary>The footprints between two places: brown where the army has been, red where it goes next.</summary>
sealed class StoryWay : Component
{
    const float Step = 0.34f, Bend = 0.14f, Edge = 0.55f;

    /// <summary>How far a short path bends away from the straight line, so that the way back doesn't cover it.</summary>
    const float LeastBend = 0.6f;

    readonly List<Image> steps = [];

    /// <param name="from">In the map's units, like the other end.</param>
    public StoryWay(Node land, Vector2 from, Vector2 to) : base(new("Way", land))
    {
        var way = to - from;
        var length = way.Length();
        var bow = (from + to) / 2 + new Vector2(way.Y, -way.X) * Math.Max(Bend, LeastBend / length);
        for (var at = Edge; at < length - Edge; at += Step)
        {
            var share = at / length;
            var (place, ahead) = (On(share), On(share + 0.02f) - On(share));
            var step = new Image(new("Step", Node)
            {
                LocalPosition = new(place, 0), Size = new(0.22f, 0.16f), Angle = MathF.Atan2(ahead.Y, ahead.X) * 180 / MathF.PI,
            }) { TakesInput = false };
            step.Show("", "map-step");
            steps.Add(step);
        }

        Vector2 On(float share) => Vector2.Lerp(Vector2.Lerp(from, bow, share), Vector2.Lerp(bow, to, share), share);
    }

    public bool IsWalked { set => steps.ForEach(step => step.Tint = value ? Colours.Umber : Colours.Vermilion); }
}
