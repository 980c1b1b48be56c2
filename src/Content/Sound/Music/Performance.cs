using Morvesk.Content.Sound.Basics;
using Morvesk.Content.Sound.Instruments;
using Morvesk.Content.Sound.Processing;

namespace Morvesk.Content.Sound.Music;

/// <summary>Plays a piece as people do: nobody quite together, no two strokes alike.</summary>
public static class Performance
{
    const float SweepGap = 0.042f;
    const int SweepTones = 7;

    /// <summary>
    /// Plays pieces one after another. What rings on after a piece sounds under the next, and the last one rings on under the
    /// first, so that the loop has no seam.
    /// </summary>
    public static Clip Render(IReadOnlyList<Piece> pieces, int seed)
    {
        if (pieces is [var only])
            return Join([Perform(only, seed)], [Tuning.ToSamples(only.Seconds)]);

        var clips = new Clip[pieces.Count];
        Parallel.For(0, clips.Length, i =>
        {
            clips[i] = Perform(pieces[i], seed);
            clips[i].Scale(Tuning.ToGain(-20 - Loudness.Average(clips[i])));
        });
        return Join(clips, [.. pieces.Select(piece => Tuning.ToSamples(piece.Seconds))]);
    }

    static Clip Perform(Piece piece, int seed)
    {
        var parts = piece.GetParts();
        var tail = piece.Loops ? parts.Keys.Max(player => player.RingTime) + piece.ReverbTime : 0;
        var stage = new Stage(piece.Seconds + tail);
        stage.Add([.. parts.Select(part =>
        {
            var dice = new Dice(seed = seed * 31 + 7);
            var averagePitch = part.Value.Average(note => note.Pitch);
            var played = part.Value.SelectMany(note => ExpandSweep(note, piece.Key)).Select(note => Humanise(note, averagePitch, part.Key, dice));
            return (part.Key, (IReadOnlyList<Note>)[.. played.OrderBy(note => note.Start)], dice);
        })]);
        return stage.Render(new Reverb(piece.ReverbTime));
    }

    static Note Humanise(Note note, float averagePitch, Instrument player, Dice dice)
    {
        // Higher notes are louder.
        var strength = note.Strength * (1 + 0.013f * (note.Pitch - averagePitch)) * (1 + dice.Jitter(0.12f));
        // A single voice starts its notes exactly on time, or phrases would fall apart.
        var offset = player is MonophonicInstrument ? 0 : dice.Jitter(0.012f);
        return note with { Start = MathF.Max(0, note.Start + offset), Strength = Math.Clamp(strength, 0, 1) };
    }

    static IEnumerable<Note> ExpandSweep(Note note, Key key)
    {
        var direction = note.Ornament switch { Ornament.SweepUp => -1, Ornament.SweepDown => 1, _ => 0 };
        for (var tone = direction == 0 ? 0 : SweepTones; tone > 0; tone--)
            yield return note with
            {
                Start = note.Start - tone * SweepGap,
                Length = 0.15f,
                Pitch = key.Transpose((int)note.Pitch, direction * tone),
                Strength = note.Strength * (0.8f - 0.07f * tone),
                Ornament = Ornament.None,
            };
        yield return direction == 0 ? note : note with { Ornament = Ornament.None };
    }

    static Clip Join(IReadOnlyList<Clip> clips, IReadOnlyList<int> lengths)
    {
        var length = lengths.Sum();
        var joined = new Clip(new float[length], new float[length]);
        var start = 0;
        for (var part = 0; part < clips.Count; start += lengths[part++])
        {
            AddWrapped(clips[part].Left, joined.Left, start);
            AddWrapped(clips[part].Right, joined.Right, start);
        }
        return joined;
    }

    static void AddWrapped(float[] sound, float[] target, int start)
    {
        for (var (i, index) = (0, start); i < sound.Length; i++, index = index + 1 < target.Length ? index + 1 : 0)
            target[index] += sound[i];
    }
}
