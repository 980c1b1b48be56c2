using Morvesk.Content.Sound.Basics;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>
/// An instrument that one breath or one bow keeps sounding: a single voice that runs through a phrase, slides from note to note and breathes between phrases.
/// </summary>
public abstract class MonophonicInstrument : Instrument
{
    const int StepSize = 64;
    const float StepSeconds = StepSize / (float)Tuning.SampleRate;

    /// <summary>Seconds until a slide has covered most of its distance.</summary>
    protected abstract float Glide { get; }

    protected abstract float Attack { get; }

    protected abstract float Release { get; }

    protected abstract (float PerSecond, float Depth) Vibrato { get; }

    public override float RingTime => Release * 5;

    /// <summary>Adds one short stretch of tone.</summary>
    /// <param name="from">Force at its start; it moves evenly to <paramref name="to"/>.</param>
    protected abstract void AddTone(Span<float> buffer, float frequency, float from, float to, Dice dice);

    protected sealed override void Play(IReadOnlyList<Note> notes, float[] line, Dice dice)
    {
        var (pitch, force, vibratoPhase) = (0f, 0f, 0f);
        var step = 0;
        for (var i = 0; i < notes.Count; i++)
        {
            var note = notes[i];
            var isLegato = i > 0 && note.Start - notes[i - 1].End < 0.04f;
            var isNextLegato = i + 1 < notes.Count && notes[i + 1].Start - note.End < 0.04f;
            var end = isNextLegato ? notes[i + 1].Start : i + 1 < notes.Count ? Math.Min(note.End + RingTime, notes[i + 1].Start) : note.End + RingTime;
            if (!isLegato)
                pitch = note.Pitch - 0.4f;
            if (note.Ornament == Ornament.Bend)
                pitch = note.Pitch - 2;

            var glide = 1 - MathF.Exp(-StepSeconds / (note.Ornament == Ornament.Bend ? Math.Max(Glide, 0.07f) : Glide));
            for (step = Math.Max(step, Tuning.ToSamples(note.Start) / StepSize); step * StepSeconds < end && (step + 1) * StepSize <= line.Length; step++)
            {
                var elapsed = step * StepSeconds - note.Start;
                var isSounding = elapsed < note.Length || isNextLegato;
                var target = isSounding ? GetPressure(note, elapsed) * (isLegato ? GetAttackGain(elapsed, note.Pitch == notes[i - 1].Pitch) : 1) : 0;
                var timeConstant = target > force ? Attack : Release;
                var next = force + (target - force) * (1 - MathF.Exp(-StepSeconds / timeConstant));
                pitch += (note.Pitch + GetTrill(note, elapsed) - pitch) * glide;
                vibratoPhase += Vibrato.PerSecond * StepSeconds * (1 + dice.Jitter(0.3f));
                var vibrato = Vibrato.Depth * Math.Clamp((elapsed - 0.18f) * 3, 0, 1) * MathF.Sin(vibratoPhase * MathF.Tau);
                AddTone(line.AsSpan(step * StepSize, StepSize), Tuning.ToFrequency(pitch + vibrato), force, next, dice);
                force = next;
            }
        }
    }

    /// <summary>Long notes swell and sink, very long ones die away.</summary>
    static float GetPressure(Note note, float elapsed)
    {
        var part = Math.Clamp(elapsed / Math.Max(note.Length, 0.05f), 0, 1);
        var swell = note.Length > 0.5f ? 0.82f + 0.25f * MathF.Sin(part * MathF.PI) : 1;
        return note.Strength * (note.Length > 1.8f ? swell - 0.45f * part * part * part : swell);
    }

    /// <summary>A tied note starts with a small dip in place of a new attack; a repeated one needs a deeper dip, or it would not be heard as two.</summary>
    static float GetAttackGain(float elapsed, bool isSamePitch) => elapsed > 0.045f ? 1 : isSamePitch ? 0 : 0.6f;

    static float GetTrill(Note note, float elapsed) =>
        note.Ornament == Ornament.Roll && elapsed > 0.12f && elapsed % 0.13f < 0.065f ? 2 : 0;
}
