using System.Numerics;

namespace Morvesk.Platform;

public static class Shaking
{
    /// <summary>Shakes a node around its position, more and more weakly.</summary>
    /// <param name="strength">How far the first swings go.</param>
    /// <param name="rate">Swings per second.</param>
    /// <param name="spread">Degrees by which the direction of a swing may differ from the opposite of the one before.</param>
    public static Tween Shake(this Node node, float strength, float seconds, float rate = 10, float spread = 90)
    {
        var swings = Math.Max(2, MathF.Round(rate * seconds));
        var random = node.Stage.Random;
        var angle = random.Between(0, 360);
        Vector2? restPosition = null;
        var (last, next, current) = (Vector2.Zero, Vector2.Zero, -1);

        return node.Tween(0, 1, seconds, Apply, Ease.Linear);

        void Apply(float fraction)
        {
            restPosition ??= node.Position;
            var swing = (int)(fraction * swings);
            if (swing != current)
            {
                current = swing;
                angle += 180 + random.Between(-spread, spread);
                var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
                (last, next) = (next, new Vector2(cos, sin) * strength);
            }
            var offset = Vector2.Lerp(last, next, fraction * swings % 1) * (1 - fraction);
            node.Position = restPosition.Value + offset;
        }
    }
}
