using Morvesk.Content.Sound.Processing;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>A pair of bronze cymbals, clashed; stopped against the body when asked to.</summary>
public sealed class Cymbals : PolyphonicInstrument
{
    public override float RingTime => 1.6f;

    protected override Body Body { get; } = new(Filter.HighPass(700));

    protected override void Strike(Note note, Span<float> line, Dice dice)
    {
        var seconds = note.Ornament == Ornament.Stopped ? 0.13f : 0.7f + note.Strength;
        for (var i = 0; i < 22; i++)
        {
            var frequency = 820 * MathF.Pow(1.137f, i) * (1 + dice.Jitter(0.03f));
            new Partial(frequency, seconds * (1 - 0.02f * i), note.Strength * 0.1f) { Attack = 0.003f }.AddTo(line);
        }
        Burst.Add(line, Filter.BandPass(6200, 0.5f), seconds * 0.7f, note.Strength * 0.64f, dice);
        Burst.Add(line, Filter.BandPass(2800, 0.9f), seconds * 0.35f, note.Strength * 0.64f, dice);
    }
}
