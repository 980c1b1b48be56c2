using Morvesk.Content.Sound.Basics;
using Morvesk.Content.Sound.Processing;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>The pear-shaped lute: dry, bright and quick, with rolls of all five fingers.</summary>
public sealed class Lute : PolyphonicInstrument
{
    static readonly VibratingString PluckedString = new() { Decay = 1.5f, HighDecay = 0.22f, PluckPosition = 0.085f, Hardness = 0.85f };

    public override float RingTime => 0.9f;

    protected override bool HasStrings => true;

    protected override Body Body { get; } =
        new(Filter.HighPass(110), Filter.Peak(360, 2, 5), Filter.Peak(760, 2, 4), Filter.Peak(2300, 1.5f, 3));

    protected override void Strike(Note note, Span<float> line, Dice dice)
    {
        if (note.Ornament != Ornament.Roll)
        {
            Pluck(note, line, note.Length + RingTime - VibratingString.DampingTime, dice);
            return;
        }
        foreach (var (at, strength, seconds) in SplitIntoStrokes(note, 14, dice))
            Pluck(note with { Strength = strength }, line[Tuning.ToSamples(at)..], seconds, dice);
    }

    static void Pluck(Note note, Span<float> line, float seconds, Dice dice)
    {
        Func<float, float>? bend = note.Ornament == Ornament.Bend ? elapsed => -2 * (1 - Math.Clamp((elapsed - 0.04f) / 0.09f, 0, 1)) : null;
        PluckedString.AddTo(line, Tuning.ToFrequency(note.Pitch + dice.Jitter(0.05f)), note.Strength, seconds, bend, dice);
        Burst.Add(line, Filter.BandPass(2600, 1.2f), 0.018f, note.Strength * 0.3f, dice);
    }
}
