namespace Morvesk.Platform;

/// <summary>The farther something is pulled past its end, the less it follows.</summary>
static class RubberBand
{
    const float Softness = 0.55f;

    /// <param name="length">The farthest that it can ever get past its end.</param>
    public static float Stretch(float target, (float Min, float Max) range, float length)
    {
        var edge = Math.Clamp(target, range.Min, range.Max);
        var over = target - edge;
        return length <= 0 ? edge : edge + over * Softness * length / (length + Softness * Math.Abs(over));
    }

    /// <summary>The reverse of <see cref="Stretch"/>: where a finger holding the content at this position would be.</summary>
    public static float Unstretch(float position, (float Min, float Max) range, float length)
    {
        var edge = Math.Clamp(position, range.Min, range.Max);
        var over = position - edge;
        return Math.Abs(over) >= length ? edge : edge + over * length / (Softness * (length - Math.Abs(over)));
    }
}
