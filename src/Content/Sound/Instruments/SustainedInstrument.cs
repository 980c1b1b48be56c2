using Morvesk.Content.Sound.Basics;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>
/// An instrument that one breath or one bow keeps sounding: a single voice that runs through a phrase, slides from note to note and breathes between phrases.
/// </summary>
public abstract class SustainedInstrument : Instrument
{
    const int Step = 64;
    const float StepSeconds = Step / (float)Tuning.Rate;

    /// <summary>Seconds until a slide has covered most of its distance.</summary>
    protected abstract float Glide { get; }

    protected abstract float Attack { get; }

    protected abstract float Release { get; }

    protected abstract (float PerSecond, float Depth) Vibrato { get; }

    public override float Ring => Release * 5;

    /// <summary>Adds one short stretch of tone.</summary>
    /// <param name="from">Force at its start; it moves evenly to <paramref name="to"/>.</param>
    protected abstract void Sound(Span<float> line, float hertz, float from, float to, Dice dice);

    protected sealed override void Play(IReadOnlyList<Note> notes, float[] line, Dice dice)
    {
        var (pitch, force, beat) = (0f, 0f, 0f);
        var place = 0;
        for (var i = 0; i < notes.Count; i++)
        {
            var note = notes[i];
            var follows = i > 0 && note.Start - notes[i - 1].End < 0.04f;
            var leads = i + 1 < notes.Count && notes[i + 1].Start - note.End < 0.04f;
            var end = leads ? notes[i + 1].Start : i + 1 < notes.Count ? Math.Min(note.End + Ring, notes[i + 1].Start) : note.End + Ring;
            if (!follows)
                pitch = note.Pitch - 0.4f;
            if (note.Ornament == Ornament.Bend)
                pitch = note.Pitch - 2;

            var glide = 1 - MathF.Exp(-StepSeconds / (note.Ornament == Ornament.Bend ? Math.Max(Glide, 0.07f) : Glide));
            for (place = Math.Max(place, Tuning.Samples(note.Start) / Step); place * StepSeconds < end && (place + 1) * Step <= line.Length; place++)
            {
                var since = place * StepSeconds - note.Start;
                var sounds = since < note.Length || leads;
                var target = sounds ? Pressure(note, since) * (follows ? Tongue(since, note.Pitch == notes[i - 1].Pitch) : 1) : 0;
                var pace = target > force ? Attack : Release;
                var next = force + (target - force) * (1 - MathF.Exp(-StepSeconds / pace));
                pitch += (note.Pitch + Trill(note, since) - pitch) * glide;
                beat += Vibrato.PerSecond * StepSeconds * (1 + dice.Slip(0.3f));
                var sway = Vibrato.Depth * Math.Clamp((since - 0.18f) * 3, 0, 1) * MathF.Sin(beat * MathF.Tau);
                Sound(line.AsSpan(place * Step, Step), Tuning.Hertz(pitch + sway), force, next, dice);
                force = next;
            }
        }
    }

    /// <summary>Long notes swell and sink, very long ones die away.</summary>
    static float Pressure(Note note, float since)
    {
        var part = Math.Clamp(since / Math.Max(note.Length, 0.05f), 0, 1);
        var swell = note.Length > 0.5f ? 0.82f + 0.25f * MathF.Sin(part * MathF.PI) : 1;
        return note.Strength * (note.Length > 1.8f ? swell - 0.45f * part * part * part : swell);
    }

    /// <summary>A tied note starts with a small dip in place of a new attack; a repeated one needs a deeper dip, or it would not be heard as two.</summary>
    static float Tongue(float since, bool repeats) => since > 0.045f ? 1 : repeats ? 0 : 0.6f;

    static float Trill(Note note, float since) =>
        note.Ornament == Ornament.Roll && since > 0.12f && since % 0.13f < 0.065f ? 2 : 0;
}
