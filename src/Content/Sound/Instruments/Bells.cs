using Morvesk.Content.Sound.Basics;
using Morvesk.Content.Sound.Processing;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>A rack of bronze bells with a soft wooden mallet: a short hum below a clear tone.</summary>
public sealed class Bells : PolyphonicInstrument
{
    static readonly (float Ratio, float Seconds, float Level)[] Tones =
        [(0.5f, 1.6f, 0.25f), (1, 2.6f, 1), (1.502f, 1.1f, 0.2f), (2.01f, 1.5f, 0.42f), (2.74f, 0.8f, 0.25f), (3.76f, 0.5f, 0.16f), (5.2f, 0.25f, 0.1f)];

    public override float RingTime => 2.6f;

    protected override void Strike(Note note, Span<float> line, Dice dice)
    {
        var frequency = Tuning.ToFrequency(note.Pitch);
        foreach (var (ratio, seconds, level) in Tones)
        {
            var tone = new Partial(frequency * ratio, seconds, level * note.Strength * 0.3f) { Attack = 0.002f };
            tone.AddTo(line);
            (tone with { Frequency = tone.Frequency * 1.0017f, Level = tone.Level * 0.5f }).AddTo(line);
        }
        Burst.Add(line, Filter.BandPass(frequency * 3, 1), 0.015f, note.Strength * 0.15f, dice);
    }
}
