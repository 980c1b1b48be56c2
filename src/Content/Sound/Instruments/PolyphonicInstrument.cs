using Morvesk.Content.Sound.Basics;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>An instrument whose notes sound independently of each other, several at a time.</summary>
public abstract class PolyphonicInstrument : Instrument
{
    /// <summary>Whether a new stroke on the same string ends what still rings on it.</summary>
    protected virtual bool HasStrings => false;

    protected sealed override void Play(IReadOnlyList<Note> notes, float[] line, Dice dice)
    {
        var nextStrikes = new Dictionary<float, int>();
        var ends = new int[notes.Count];
        for (var i = notes.Count - 1; i >= 0; i--)
        {
            ends[i] = HasStrings ? nextStrikes.GetValueOrDefault(notes[i].Pitch, line.Length) : line.Length;
            nextStrikes[notes[i].Pitch] = Math.Min(line.Length, Tuning.ToSamples(notes[i].Start + 0.06));
        }
        for (var i = 0; i < notes.Count; i++)
        {
            var start = Tuning.ToSamples(notes[i].Start);
            if (start < ends[i])
                Strike(notes[i], line.AsSpan(start..ends[i]), dice);
        }
    }

    /// <param name="line">Begins at the stroke and ends where the note must be silent.</param>
    protected abstract void Strike(Note note, Span<float> line, Dice dice);

    /// <summary>Splits a rolled note into its strokes, uneven as hands are, swelling a little. Each rings until the next; the last rings out.</summary>
    protected IEnumerable<(float At, float Strength, float Seconds)> SplitIntoStrokes(Note note, float strokesPerSecond, Dice dice)
    {
        var gap = 1 / strokesPerSecond;
        for (float at = 0, next; at < note.Length; at = next)
        {
            next = at + gap * (1 + dice.Jitter(0.12f));
            if (next > note.Length - gap / 2)
                next = note.Length;
            yield return (at, note.Strength * (0.55f + 0.2f * at / note.Length + dice.Jitter(0.1f)), next < note.Length ? gap / 2 : RingTime - VibratingString.DampingTime);
        }
    }
}
