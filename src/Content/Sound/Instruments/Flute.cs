using Morvesk.Content.Sound.Basics;
using Morvesk.Content.Sound.Processing;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>The bamboo flute: a tone that brightens with the breath, air around it, and the faint buzz of its reed skin.</summary>
public sealed class Flute : MonophonicInstrument
{
    static readonly WaveTable Mellow = new(harmonic => harmonic switch { 1 => 1, 2 => 0.28f, 3 => 0.12f, 4 => 0.03f, _ => 0 });
    static readonly WaveTable Buzz = new(harmonic => harmonic is > 1 and < 14 ? 0.42f / MathF.Pow(harmonic, 0.75f) : 0);

    float phase;
    Filter breathNoise = Filter.BandPass(1000, 4);

    protected override float Glide => 0.012f;

    protected override float Attack => 0.022f;

    protected override float Release => 0.045f;

    protected override (float PerSecond, float Depth) Vibrato => (4.8f, 0.14f);

    protected override Body Body { get; } = new(Filter.HighPass(200), Filter.Peak(2600, 1.2f, 2));

    protected override void AddTone(Span<float> buffer, float frequency, float from, float to, Dice dice)
    {
        var (mellow, buzz) = (Mellow.GetCycle(frequency), Buzz.GetCycle(frequency));
        breathNoise.Retune(Filter.BandPass(frequency * 2, 3));
        var step = frequency / Tuning.SampleRate;
        for (var i = 0; i < buffer.Length; i++)
        {
            var force = from + (to - from) * i / buffer.Length;
            var tone = WaveTable.Read(mellow, phase) + WaveTable.Read(buzz, phase) * force * 0.55f;
            buffer[i] += (tone * force + breathNoise.Next(dice.Noise()) * (0.16f * force + 0.5f * MathF.Abs(to - from))) * 0.3f;
            phase += step;
            phase -= (int)phase;
        }
    }
}
