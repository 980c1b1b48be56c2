using Morvesk.Content.Sound.Basics;

namespace Morvesk.Content.Sound.Processing;

/// <summary>Keeps peaks below a ceiling by lowering the volume just before them. The end counts as the neighbour of the start, so that loops have no seam.</summary>
public static class Limiter
{
    const int StepSize = 128;
    const int WindowRadius = 12;

    public static void Apply(Clip clip, float maxAmplitude)
    {
        var count = (clip.Length + StepSize - 1) / StepSize;
        var requiredGains = new float[count];
        for (var step = 0; step < count; step++)
        {
            var peak = maxAmplitude;
            for (var i = step * StepSize; i < Math.Min(clip.Length, (step + 1) * StepSize); i++)
                peak = MathF.Max(peak, MathF.Max(MathF.Abs(clip.Left[i]), MathF.Abs(clip.Right[i])));
            requiredGains[step] = maxAmplitude / peak;
        }
        if (requiredGains.Min() >= 1)
            return;

        // The minimum looks one step further, so that the average never exceeds what a peak allows.
        var gains = SlideWindow(SlideWindow(requiredGains, WindowRadius + 1, values => values.Min()), WindowRadius, values => values.Average());
        for (var i = 0; i < clip.Length; i++)
        {
            var (step, part) = (i / StepSize, i % StepSize / (float)StepSize);
            var gain = gains[step] + (gains[(step + 1) % count] - gains[step]) * part;
            clip.Left[i] *= gain;
            clip.Right[i] *= gain;
        }
    }

    static float[] SlideWindow(float[] values, int radius, Func<float[], float> combine)
    {
        var result = new float[values.Length];
        var window = new float[radius * 2 + 1];
        for (var i = 0; i < values.Length; i++)
        {
            for (var j = 0; j < window.Length; j++)
                window[j] = values[((i + j - radius) % values.Length + values.Length) % values.Length];
            result[i] = combine(window);
        }
        return result;
    }
}
