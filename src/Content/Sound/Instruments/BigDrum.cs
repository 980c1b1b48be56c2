using Morvesk.Content.Sound.Basics;
using Morvesk.Content.Sound.Processing;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>The big barrel drum. Step 1 strikes the middle, 3 halfway, 5 the edge, 6 the wooden rim.</summary>
public sealed class BigDrum : PolyphonicInstrument
{
    static readonly float[] PartialRatios = [1, 1.59f, 2.14f, 2.3f, 2.65f, 2.92f, 3.5f];

    public override float RingTime => 1.3f;

    // Lower frequencies can't be heard and only strain the speaker.
    protected override Body Body { get; } = new(Filter.HighPass(42));

    protected override void Strike(Note note, Span<float> line, Dice dice)
    {
        if (note.Ornament != Ornament.Roll)
        {
            Hit(note, line, dice);
            return;
        }
        foreach (var (at, strength, _) in SplitIntoStrokes(note, 13, dice))
            Hit(note with { Strength = strength * 0.8f }, line[Tuning.ToSamples(at)..], dice);
    }

    static void Hit(Note note, Span<float> line, Dice dice)
    {
        if (note.Step == 6)
        {
            new Partial(640, 0.07f, note.Strength * 0.35f).AddTo(line);
            new Partial(1130, 0.05f, note.Strength * 0.25f).AddTo(line);
            Burst.Add(line, Filter.BandPass(1900, 1), 0.03f, note.Strength * 0.5f, dice);
            return;
        }

        var edge = (note.Step - 1) / 4f;
        var choke = note.Ornament == Ornament.Stopped ? 0.25f : 1;
        for (var i = 0; i < PartialRatios.Length; i++)
        {
            // A stroke in the middle moves the whole skin, one at the edge excites overtones; a hard one excites more.
            var weight = i == 0 ? 1 - 0.6f * edge : (0.16f + 0.4f * edge + 0.35f * note.Strength) / (1 + i * 0.5f);
            new Partial(71 * PartialRatios[i] * (1 + dice.Jitter(0.01f)), (i == 0 ? 1.15f : 0.55f / (1 + i * 0.25f)) * choke, weight * note.Strength * 0.75f)
            {
                SemitoneDrop = 3.5f * note.Strength,
                DropTime = 0.09f,
            }.AddTo(line);
        }
        Burst.Add(line, Filter.BandPass(420 + 900 * edge, 0.7f), 0.06f, note.Strength * (0.5f + note.Strength), dice);
    }
}
