namespace Morvesk.Platform;

/// <summary>How a change progresses over its time. For a curve of your own: <c>new Ease(t => t * t)</c>.</summary>
public sealed class Ease(Func<float, float> curve)
{
    public static readonly Ease Linear = new(static t => t);

    public static readonly Ease InSine = new(static t => 1 - MathF.Cos(t * MathF.PI / 2));
    public static readonly Ease InQuad = new(static t => t * t);
    public static readonly Ease InCubic = new(static t => t * t * t);
    public static readonly Ease InQuart = new(static t => t * t * t * t);
    public static readonly Ease InQuint = new(static t => t * t * t * t * t);
    public static readonly Ease InExpo = new(static t => t == 0 ? 0 : MathF.Pow(2, 10 * t - 10));
    public static readonly Ease InCirc = new(static t => 1 - MathF.Sqrt(1 - t * t));
    public static readonly Ease InBack = new(static t => t * t * (2.70158f * t - 1.70158f));
    public static readonly Ease InElastic = new(static t => t == 0 ? 0 : -MathF.Pow(2, 10 * t - 10) * MathF.Sin((10 * t - 10.75f) * MathF.Tau / 3));
    public static readonly Ease InBounce = new(Bounce);

    public static readonly Ease OutSine = Out(InSine);
    public static readonly Ease OutQuad = Out(InQuad);
    public static readonly Ease OutCubic = Out(InCubic);
    public static readonly Ease OutQuart = Out(InQuart);
    public static readonly Ease OutQuint = Out(InQuint);
    public static readonly Ease OutExpo = Out(InExpo);
    public static readonly Ease OutCirc = Out(InCirc);
    public static readonly Ease OutBack = Out(InBack);
    public static readonly Ease OutElastic = Out(InElastic);
    public static readonly Ease OutBounce = Out(InBounce);

    public static readonly Ease InOutSine = InOut(InSine);
    public static readonly Ease InOutQuad = InOut(InQuad);
    public static readonly Ease InOutCubic = InOut(InCubic);
    public static readonly Ease InOutQuart = InOut(InQuart);
    public static readonly Ease InOutQuint = InOut(InQuint);
    public static readonly Ease InOutExpo = InOut(InExpo);
    public static readonly Ease InOutCirc = InOut(InCirc);
    public static readonly Ease InOutBack = InOut(InBack);
    public static readonly Ease InOutElastic = InOut(InElastic);
    public static readonly Ease InOutBounce = InOut(InBounce);

    /// <summary>Flickers: to the target, back, and to the target again. More than three flashes a second can cause a seizure.</summary>
    public static readonly Ease Flash = new(static t => 1 - MathF.Abs(1 - t * 3 % 2));

    /// <summary>Changes only at the very end.</summary>
    public static readonly Ease Step = new(static t => t < 1 ? 0 : 1);

    /// <param name="fraction">The fraction of the time that has passed, from 0 to 1.</param>
    /// <returns>The fraction of the change. Both ends are exact, because others compare values with their targets.</returns>
    public float At(float fraction) => fraction switch
    {
        <= 0 => MathF.Round(curve(0), 4),
        >= 1 => MathF.Round(curve(1), 4),
        _ => curve(fraction),
    };

    static Ease Out(Ease ease) => new(t => 1 - ease.At(1 - t));

    static Ease InOut(Ease ease) => new(t => t < 0.5f ? ease.At(2 * t) / 2 : 1 - ease.At(2 - 2 * t) / 2);

    /// <summary>Four parabolas, each given by the two places where it touches the ground.</summary>
    static float Bounce(float t)
    {
        var (from, to) = t switch
        {
            < 1 / 11f => (0, 1 / 11f),
            < 3 / 11f => (1 / 11f, 3 / 11f),
            < 7 / 11f => (3 / 11f, 7 / 11f),
            _ => (7 / 11f, 15 / 11f),
        };
        return 7.5625f * (t - from) * (to - t);
    }
}
