using Morvesk.Content.Sound.Basics;

namespace Morvesk.Content.Sound.Processing;

/// <summary>A second-order filter. It is a value: keep it in a variable or a field that is not read-only.</summary>
public struct Filter
{
    float b0, b1, b2, a1, a2, first, second;

    public static Filter LowPass(float frequency, float q = 0.707f)
    {
        var (cos, alpha) = GetCosAndAlpha(frequency, q);
        return FromCoefficients((1 - cos) / 2, 1 - cos, (1 - cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static Filter HighPass(float frequency, float q = 0.707f)
    {
        var (cos, alpha) = GetCosAndAlpha(frequency, q);
        return FromCoefficients((1 + cos) / 2, -1 - cos, (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    /// <summary>Lets one band through, at full level in its middle.</summary>
    public static Filter BandPass(float frequency, float q)
    {
        var (cos, alpha) = GetCosAndAlpha(frequency, q);
        return FromCoefficients(alpha, 0, -alpha, 1 + alpha, -2 * cos, 1 - alpha);
    }

    /// <summary>Lifts or lowers one band and leaves the rest.</summary>
    public static Filter Peak(float frequency, float q, float decibels)
    {
        var (cos, alpha) = GetCosAndAlpha(frequency, q);
        var rootGain = MathF.Pow(10, decibels / 40);
        return FromCoefficients(1 + alpha * rootGain, -2 * cos, 1 - alpha * rootGain, 1 + alpha / rootGain, -2 * cos, 1 - alpha / rootGain);
    }

    public static Filter FromCoefficients(float b0, float b1, float b2, float a0, float a1, float a2) =>
        new() { b0 = b0 / a0, b1 = b1 / a0, b2 = b2 / a0, a1 = a1 / a0, a2 = a2 / a0 };

    public float Next(float input)
    {
        var output = b0 * input + first;
        first = b1 * input - a1 * output + second;
        second = b2 * input - a2 * output;
        return output;
    }

    /// <summary>Changes the filter while it sounds, without resetting its state.</summary>
    public void Retune(Filter target) => (b0, b1, b2, a1, a2) = (target.b0, target.b1, target.b2, target.a1, target.a2);

    static (float Cos, float Alpha) GetCosAndAlpha(float frequency, float q)
    {
        var angle = MathF.Tau * MathF.Min(frequency, Tuning.SampleRate * 0.48f) / Tuning.SampleRate;
        return (MathF.Cos(angle), MathF.Sin(angle) / (2 * q));
    }
}
