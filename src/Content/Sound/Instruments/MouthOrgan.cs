using Morvesk.Content.Sound.Basics;
using Morvesk.Content.Sound.Processing;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>The mouth organ: free reeds in bamboo pipes, each with a higher companion, swelling like breath.</summary>
public sealed class MouthOrgan : PolyphonicInstrument
{
    static readonly WaveTable Reed = new(harmonic => (harmonic % 2 == 1 ? 1 : 0.6f) / MathF.Pow(harmonic, 1.15f) * (harmonic < 24 ? 1 : 0));

    public override float RingTime => 0.5f;

    protected override Body Body { get; } = new(Filter.HighPass(150), Filter.Peak(700, 1, -3), Filter.Peak(1900, 1.5f, 3), Filter.LowPass(5200));

    protected override void Strike(Note note, Span<float> line, Dice dice)
    {
        AddPipe(note.Pitch, note, line, 1, dice);
        AddPipe(note.Pitch + 12.04f, note, line, 0.3f, dice);
    }

    void AddPipe(float pitch, Note note, Span<float> line, float level, Dice dice)
    {
        var frequency = Tuning.ToFrequency(pitch + dice.Jitter(0.05f));
        var cycle = Reed.GetCycle(frequency);
        var step = frequency / Tuning.SampleRate;
        var phase = dice.Next();
        var length = Math.Min(line.Length, Tuning.ToSamples(note.Length + RingTime));
        var attack = 1 / (MathF.Min(0.14f, note.Length * 0.3f) * Tuning.SampleRate);
        var release = 1 / (0.09f * Tuning.SampleRate);
        var held = Tuning.ToSamples(note.Length);
        var force = 0f;
        for (var i = 0; i < length; i++)
        {
            var part = MathF.Min(1, i / (float)held);
            force += i < held ? (0.75f + 0.5f * part * (1 - part) * 2 - force) * attack * 2 : -force * release;
            line[i] += WaveTable.Read(cycle, phase) * force * note.Strength * level * 0.28f;
            phase += step;
            phase -= (int)phase;
        }
    }
}
