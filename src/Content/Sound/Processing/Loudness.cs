using Morvesk.Content.Sound.Basics;

namespace Morvesk.Content.Sound.Processing;

/// <summary>Perceived loudness: power after a filter that imitates the ear, in decibels below full scale.</summary>
public static class Loudness
{
    /// <summary>The whole sound, pauses left out.</summary>
    public static float Average(Clip clip)
    {
        var blocks = GetBlockPowers(clip, 0.4f);
        var audible = blocks.Where(power => ToDecibels(power) > -70).DefaultIfEmpty(0).ToList();
        var gate = audible.Average() / 10;
        return ToDecibels(audible.Where(power => power > gate).DefaultIfEmpty(0).Average());
    }

    /// <summary>The loudest moment: what counts for a short sound.</summary>
    public static float Max(Clip clip) => ToDecibels(GetBlockPowers(clip, 0.2f).Max());

    static List<float> GetBlockPowers(Clip clip, float seconds)
    {
        var size = Tuning.ToSamples(seconds);
        var step = size / 4;
        var count = Math.Max(4, (clip.Length + step - 1) / step);
        var channels = new float[2][];
        Parallel.For(0, 2, channel => channels[channel] = GetStepEnergies(channel == 0 ? clip.Left : clip.Right, step, count));
        var steps = channels[0].Zip(channels[1], (left, right) => left + right).ToArray();
        return [.. Enumerable.Range(0, steps.Length - 3).Select(i => steps.AsSpan(i, 4).ToArray().Sum() / size)];
    }

    static float[] GetStepEnergies(float[] channel, int step, int count)
    {
        var (shelf, lowCut) = (CreateHighShelf(), CreateLowCut());
        var steps = new float[count];
        for (var i = 0; i < channel.Length; i++)
        {
            var filtered = lowCut.Next(shelf.Next(channel[i]));
            steps[i / step] += filtered * filtered;
        }
        return steps;
    }

    static float ToDecibels(float power) => -0.691f + 10 * MathF.Log10(MathF.Max(power, 1e-10f));

    static Filter CreateHighShelf()
    {
        const float Q = 0.7071752f, High = 1.584865f, Band = 1.258720f;
        var k = MathF.Tan(MathF.PI * 1681.974f / Tuning.SampleRate);
        return Filter.FromCoefficients(High + Band * k / Q + k * k, 2 * (k * k - High), High - Band * k / Q + k * k,
            1 + k / Q + k * k, 2 * (k * k - 1), 1 - k / Q + k * k);
    }

    static Filter CreateLowCut() => Filter.HighPass(38.13547f, 0.5003270f);
}
