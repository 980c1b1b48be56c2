using Morvesk.Content.Sound.Basics;
using Morvesk.Content.Sound.Processing;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>The long plucked zither: clear nails, a long ring, notes pulled and swayed by the left hand.</summary>
public sealed class Zither : PolyphonicInstrument
{
    static readonly VibratingString MainString = new() { Decay = 4.2f, HighDecay = 0.65f, PluckPosition = 0.11f, Hardness = 0.7f };
    static readonly VibratingString DetunedString = new() { Decay = 2.2f, HighDecay = 0.4f, PluckPosition = 0.19f, Hardness = 0.35f };

    public override float RingTime => 2.2f;

    protected override bool HasStrings => true;

    protected override Body Body { get; } =
        new(Filter.HighPass(60), Filter.Peak(190, 1.4f, 4), Filter.Peak(420, 1.8f, 3), Filter.Peak(1300, 1.2f, -3), Filter.Peak(3200, 1, 3));

    protected override void Strike(Note note, Span<float> line, Dice dice)
    {
        if (note.Ornament != Ornament.Roll)
        {
            Pluck(note, line, note.Length + RingTime - VibratingString.DampingTime, dice);
            return;
        }
        foreach (var (at, strength, seconds) in SplitIntoStrokes(note, 11, dice))
            Pluck(note with { Length = 0, Strength = strength }, line[Tuning.ToSamples(at)..], seconds, dice);
    }

    static void Pluck(Note note, Span<float> line, float seconds, Dice dice)
    {
        var frequency = Tuning.ToFrequency(note.Pitch + dice.Jitter(0.03f));
        Func<float, float>? bend = note.Ornament == Ornament.Bend ? elapsed => GetBend(elapsed) + GetVibrato(elapsed) : note.Length > 0.7f ? GetVibrato : null;
        MainString.AddTo(line, frequency, note.Strength, seconds, bend, dice);
        DetunedString.AddTo(line, frequency * 1.0011f, note.Strength * 0.45f, seconds, bend, dice);
        Burst.Add(line, Filter.BandPass(5200, 1), 0.012f, note.Strength * 0.2f, dice);
    }

    static float GetBend(float elapsed) => -2 * (1 - Math.Clamp((elapsed - 0.07f) / 0.14f, 0, 1));

    static float GetVibrato(float elapsed) =>
        0.16f * Math.Clamp((elapsed - 0.25f) * 4, 0, 1) * MathF.Exp(-elapsed * 0.8f) * MathF.Sin((elapsed - 0.25f) * 33);
}
