using Morvesk.Content.Sound.Processing;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>A hollow block of hard wood, whose pitch rises with the step.</summary>
public sealed class Woodblock : PolyphonicInstrument
{
    public override float RingTime => 0.2f;

    protected override void Strike(Note note, Span<float> line, Dice dice)
    {
        var frequency = 760 * MathF.Pow(2, (note.Step - 1) / 9f);
        new Partial(frequency, 0.11f, note.Strength * 1.12f).AddTo(line);
        new Partial(frequency * 1.47f, 0.07f, note.Strength * 0.69f).AddTo(line);
        new Partial(frequency * 2.56f, 0.04f, note.Strength * 0.38f).AddTo(line);
        Burst.Add(line, Filter.BandPass(frequency * 2, 1.5f), 0.012f, note.Strength * 0.62f, dice);
    }
}
