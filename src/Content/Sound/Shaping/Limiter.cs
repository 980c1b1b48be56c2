using Morvesk.Content.Sound.Basics;

namespace Morvesk.Content.Sound.Shaping;

/// <summary>Keeps peaks below a ceiling by lowering the volume just before them. The end counts as the neighbour of the start, so that loops have no seam.</summary>
public static class Limiter
{
    const int Step = 128;
    const int Reach = 12;

    public static void Hold(Clip clip, float ceiling)
    {
        var count = (clip.Length + Step - 1) / Step;
        var wanted = new float[count];
        for (var step = 0; step < count; step++)
        {
            var highest = ceiling;
            for (var i = step * Step; i < Math.Min(clip.Length, (step + 1) * Step); i++)
                highest = MathF.Max(highest, MathF.Max(MathF.Abs(clip.Left[i]), MathF.Abs(clip.Right[i])));
            wanted[step] = ceiling / highest;
        }
        if (wanted.Min() >= 1)
            return;

        // The minimum looks one step further, so that the average never exceeds what a peak allows.
        var gains = Around(Around(wanted, Reach + 1, values => values.Min()), Reach, values => values.Average());
        for (var i = 0; i < clip.Length; i++)
        {
            var (step, part) = (i / Step, i % Step / (float)Step);
            var gain = gains[step] + (gains[(step + 1) % count] - gains[step]) * part;
            clip.Left[i] *= gain;
            clip.Right[i] *= gain;
        }
    }

    static float[] Around(float[] values, int reach, Func<float[], float> combine)
    {
        var result = new float[values.Length];
        var window = new float[reach * 2 + 1];
        for (var i = 0; i < values.Length; i++)
        {
            for (var j = 0; j < window.Length; j++)
                window[j] = values[((i + j - reach) % values.Length + values.Length) % values.Length];
            result[i] = combine(window);
        }
        return result;
    }
}
