using Morvesk.Content.Sound.Basics;
using Morvesk.Content.Sound.Processing;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>The small hard drum that leads the others. Step 1 strikes the middle, 5 the edge.</summary>
public sealed class SmallDrum : PolyphonicInstrument
{
    static readonly float[] PartialRatios = [1, 1.52f, 2.05f, 2.6f, 3.3f];

    public override float RingTime => 0.4f;

    protected override void Strike(Note note, Span<float> line, Dice dice)
    {
        if (note.Ornament != Ornament.Roll)
        {
            Hit(note, line, dice);
            return;
        }
        foreach (var (at, strength, _) in SplitIntoStrokes(note, 17, dice))
            Hit(note with { Strength = strength * 0.8f }, line[Tuning.ToSamples(at)..], dice);
    }

    static void Hit(Note note, Span<float> line, Dice dice)
    {
        var frequency = note.Step >= 5 ? 470 : 330;
        for (var i = 0; i < PartialRatios.Length; i++)
            new Partial(frequency * PartialRatios[i] * (1 + dice.Jitter(0.012f)), 0.22f / (1 + i * 0.4f), note.Strength * 0.85f / (1 + i * 0.5f))
            {
                SemitoneDrop = 1.5f * note.Strength,
                DropTime = 0.03f,
            }.AddTo(line);
        Burst.Add(line, Filter.BandPass(2100, 0.8f), 0.035f, note.Strength * 1.3f, dice);
    }
}
