using Morvesk.Content.Sound.Processing;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>Gongs: the large one blooms and sinks, the small one of the stage jumps up in pitch.</summary>
public sealed class Gong(bool small = false) : PolyphonicInstrument
{
    static readonly float[] PartialRatios =
        [1, 1.41f, 1.98f, 2.43f, 2.92f, 3.37f, 4.1f, 4.72f, 5.33f, 6.17f, 7.04f, 8.13f, 9.4f, 10.9f, 12.7f, 14.8f, 17.2f, 20.3f, 23.9f, 28.2f, 33.5f, 39.7f, 46.9f];

    public override float RingTime => small ? 1.4f : 6;

    protected override void Strike(Note note, Span<float> line, Dice dice)
    {
        var frequency = small ? 410 : 92;
        var seconds = (small ? 1.3f : 5.6f) * (note.Ornament == Ornament.Stopped ? 0.15f : 1);
        for (var i = 0; i < PartialRatios.Length; i++)
        {
            var height = i / (float)PartialRatios.Length;
            var level = note.Strength * 0.3f * MathF.Pow(PartialRatios[i], -0.45f) * (i == 0 || note.Strength > height * 0.7f ? 1 : 0.3f);
            var partial = new Partial(frequency * PartialRatios[i] * (1 + dice.Jitter(0.01f)), seconds * (1 - 0.75f * height), level)
            {
                Attack = small ? 0.004f : 0.01f + 0.35f * height,
                SemitoneDrop = small ? -2.2f : 0.5f * note.Strength,
                DropTime = small ? 0.25f : 1.2f,
            };
            partial.AddTo(line);
            // A plate is never quite round: each tone has a neighbour against which it beats.
            (partial with { Frequency = partial.Frequency * 1.004f + 0.4f, Level = level * 0.6f }).AddTo(line);
        }
        Burst.Add(line, Filter.BandPass(small ? 1800 : 300, 0.8f), 0.05f, note.Strength * 0.35f, dice);
    }
}
