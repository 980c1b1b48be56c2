using Morvesk.Content.Sound.Basics;
using Morvesk.Content.Sound.Processing;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>
/// The puppeteer behind the screen, speaking through a reed: syllables without words. The first digit of a note's step is the vowel it starts with,
/// the second the one it ends on: 1 a, 2 e, 3 i, 4 o, 5 u.
/// </summary>
public sealed class PuppetVoice : PolyphonicInstrument
{
    const int StepSize = 64;
    static readonly WaveTable Reed = new(harmonic => 1 / MathF.Pow(harmonic, 0.9f));
    static readonly float[][] Vowels = [[800, 1250, 2700], [480, 1850, 2600], [300, 2250, 3050], [470, 860, 2500], [330, 730, 2350]];
    static readonly float[] Weights = [1, 0.65f, 0.3f];

    public override float RingTime => 0.15f;

    /// <summary>Semitones by which each syllable rises to its middle.</summary>
    public float PitchRise { get; init; } = 2;

    /// <summary>Semitones by which it falls at its end.</summary>
    public float PitchFall { get; init; } = 4;

    protected override void Strike(Note note, Span<float> line, Dice dice)
    {
        var (from, to) = (Vowels[note.Step / 10 - 1], Vowels[note.Step % 10 - 1]);
        Span<Filter> formants = [Filter.BandPass(from[0], 7), Filter.BandPass(from[1], 9), Filter.BandPass(from[2], 10)];
        var length = Math.Min(line.Length, Tuning.ToSamples(note.Length));
        var (phase, jitter, step) = (dice.Next(), 0f, 0f);
        float[] cycle = [];
        for (var i = 0; i < length; i++)
        {
            var part = i / (float)length;
            if (i % StepSize == 0)
            {
                jitter += (dice.Noise() - jitter) * 0.4f;
                var frequency = Tuning.ToFrequency(note.Pitch + PitchRise * MathF.Sin(part * MathF.PI) - PitchFall * part * part + jitter * 0.5f);
                (cycle, step) = (Reed.GetCycle(frequency), frequency / Tuning.SampleRate);
                for (var band = 0; band < formants.Length; band++)
                    formants[band].Retune(Filter.BandPass(from[band] + (to[band] - from[band]) * Math.Clamp(part * 2 - 0.4f, 0, 1), 7 + band));
            }

            var force = MathF.Min(1, part * 14) * MathF.Min(1, (1 - part) * 5) * note.Strength * 0.7f;
            // Each syllable starts on a breath.
            var breath = dice.Noise() * (0.05f + 0.5f * MathF.Max(0, 1 - part * 9));
            var source = (WaveTable.Read(cycle, phase) + breath) * force;
            for (var band = 0; band < formants.Length; band++)
                line[i] += formants[band].Next(source) * Weights[band];
            phase += step;
            phase -= (int)phase;
        }
    }
}
