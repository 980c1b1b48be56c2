using Morvesk.Content.Sound.Basics;
using Morvesk.Content.Sound.Processing;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>A short breath of noise in one band: the knock of a stick, the scrape of a nail, the hiss of metal.</summary>
public static class Burst
{
    /// <param name="seconds">Time until it has died away.</param>
    public static void Add(Span<float> line, Filter band, float seconds, float level, Dice dice)
    {
        var length = Math.Min(line.Length, Tuning.ToSamples(seconds));
        var fade = MathF.Pow(10, -3 / (seconds * Tuning.SampleRate));
        for (var i = 0; i < length; i++)
        {
            line[i] += band.Next(dice.Noise()) * level;
            level *= fade;
        }
    }
}
