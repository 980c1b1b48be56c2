using System.Numerics;

namespace Morvesk;

/// <summary>The footprints between two places: brown where the army has been, red where it goes next.</summary>
sealed class MapPath : Component
{
    const float StepLength = 0.34f, Bend = 0.14f, EndGap = 0.55f;

    /// <summary>How far a short path bends away from the straight line, so that the way back doesn't cover it.</summary>
    const float MinBend = 0.6f;

    readonly List<Image> steps = [];

    /// <param name="from">In the map's units, like the other end.</param>
    public MapPath(Node parent, Vector2 from, Vector2 to) : base(new("Way", parent))
    {
        var offset = to - from;
        var length = offset.Length();
        var controlPoint = (from + to) / 2 + new Vector2(offset.Y, -offset.X) * Math.Max(Bend, MinBend / length);
        for (var at = EndGap; at < length - EndGap; at += StepLength)
        {
            var fraction = at / length;
            var (position, direction) = (GetPoint(fraction), GetPoint(fraction + 0.02f) - GetPoint(fraction));
            var step = new Image(new("Step", Node)
            {
                LocalPosition = new(position, 0), Size = new(0.22f, 0.16f), Angle = MathF.Atan2(direction.Y, direction.X) * 180 / MathF.PI,
            }) { TakesInput = false };
            step.Show("", "map-step");
            steps.Add(step);
        }

        Vector2 GetPoint(float fraction) => Vector2.Lerp(Vector2.Lerp(from, controlPoint, fraction), Vector2.Lerp(controlPoint, to, fraction), fraction);
    }

    public bool IsWalked { set => steps.ForEach(step => step.Tint = value ? Colours.Umber : Colours.Vermilion); }
}
