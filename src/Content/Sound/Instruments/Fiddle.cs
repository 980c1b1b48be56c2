using Morvesk.Content.Sound.Basics;
using Morvesk.Content.Sound.Processing;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>The two-string fiddle: a rich bowed tone through a small skin-covered body, sliding like a voice.</summary>
public sealed class Fiddle : MonophonicInstrument
{
    static readonly WaveTable Soft = new(harmonic => (harmonic % 2 == 0 ? -0.8f : 1) / MathF.Pow(harmonic, 1.6f));
    static readonly WaveTable Pressed = new(harmonic => (harmonic % 2 == 0 ? -0.9f : 1) / MathF.Pow(harmonic, 0.9f));

    float phase;
    float jitter;
    Filter bowNoise = Filter.BandPass(2400, 0.8f);

    protected override float Glide => 0.03f;

    protected override float Attack => 0.05f;

    protected override float Release => 0.06f;

    protected override (float PerSecond, float Depth) Vibrato => (5.7f, 0.24f);

    protected override Body Body { get; } = new(
        Filter.HighPass(230), Filter.Peak(480, 1.8f, 5), Filter.Peak(820, 3, 3), Filter.Peak(1500, 2.5f, 5), Filter.Peak(2900, 2, 3), Filter.LowPass(8000));

    protected override void AddTone(Span<float> buffer, float frequency, float from, float to, Dice dice)
    {
        var (soft, pressed) = (Soft.GetCycle(frequency), Pressed.GetCycle(frequency));
        // A bow never holds a tone quite still.
        jitter += (dice.Noise() - jitter) * 0.08f;
        var step = frequency * (1 + jitter * 0.006f) / Tuning.SampleRate;
        for (var i = 0; i < buffer.Length; i++)
        {
            var force = from + (to - from) * i / buffer.Length;
            var scrape = bowNoise.Next(dice.Noise()) * (0.05f + 0.35f * phase * phase);
            var tone = WaveTable.Read(soft, phase) * (1 - force) + WaveTable.Read(pressed, phase) * force;
            buffer[i] += (tone + scrape) * force * 0.22f;
            phase += step;
            phase -= (int)phase;
        }
    }
}
