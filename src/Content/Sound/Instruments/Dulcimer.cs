using Morvesk.Content.Sound.Basics;
using Morvesk.Content.Sound.Processing;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>The hammered dulcimer: three strings to a note, light bamboo hammers, a silver ring.</summary>
public sealed class Dulcimer : PolyphonicInstrument
{
    static readonly VibratingString Wire = new() { Decay = 2.6f, HighDecay = 0.5f, PluckPosition = 0.06f, Hardness = 0.5f };
    static readonly float[] Detunings = [0.9988f, 1, 1.0014f];

    public override float RingTime => 1.3f;

    protected override bool HasStrings => true;

    protected override Body Body { get; } = new(Filter.HighPass(120), Filter.Peak(280, 1.5f, 3), Filter.Peak(950, 1.5f, 2));

    protected override void Strike(Note note, Span<float> line, Dice dice)
    {
        if (note.Ornament != Ornament.Roll)
        {
            Hammer(note, line, note.Length + RingTime - VibratingString.DampingTime, dice);
            return;
        }
        foreach (var (at, strength, seconds) in SplitIntoStrokes(note, 12, dice))
            Hammer(note with { Strength = strength }, line[Tuning.ToSamples(at)..], seconds, dice);
    }

    static void Hammer(Note note, Span<float> line, float seconds, Dice dice)
    {
        foreach (var detuning in Detunings)
            Wire.AddTo(line, Tuning.ToFrequency(note.Pitch + dice.Jitter(0.02f)) * detuning, note.Strength * 0.5f, seconds, null, dice);
        Burst.Add(line, Filter.BandPass(1700, 2), 0.014f, note.Strength * 0.25f, dice);
    }
}
