using Morvesk.Content.Sound.Basics;
using Morvesk.Content.Sound.Shaping;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>The small hard drum that leads the others. Step 1 strikes the middle, 5 the edge.</summary>
public sealed class SmallDrum : StruckInstrument
{
    static readonly float[] Skin = [1, 1.52f, 2.05f, 2.6f, 3.3f];

    public override float Ring => 0.4f;

    protected override void Strike(Note note, Span<float> line, Dice dice)
    {
        if (note.Ornament != Ornament.Roll)
        {
            Beat(note, line, dice);
            return;
        }
        foreach (var (at, strength, _) in Strokes(note, 17, dice))
            Beat(note with { Strength = strength * 0.8f }, line[Tuning.Samples(at)..], dice);
    }

    static void Beat(Note note, Span<float> line, Dice dice)
    {
        var hertz = note.Step >= 5 ? 470 : 330;
        for (var i = 0; i < Skin.Length; i++)
            new Partial(hertz * Skin[i] * (1 + dice.Slip(0.012f)), 0.22f / (1 + i * 0.4f), note.Strength * 0.85f / (1 + i * 0.5f))
            {
                Above = 1.5f * note.Strength,
                Sink = 0.03f,
            }.AddTo(line);
        Burst.Add(line, Filter.Band(2100, 0.8f), 0.035f, note.Strength * 1.3f, dice);
    }
}
