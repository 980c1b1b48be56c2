using Morvesk.Content.Sound.Basics;
using Morvesk.Content.Sound.Instruments;
using Morvesk.Content.Sound.Shaping;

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
    public static Clip Play(IReadOnlyList<Piece> pieces, int seed)
    {
        if (pieces is [var only])
            return Fold([Perform(only, seed)], [Tuning.Samples(only.Seconds)]);

        var clips = new Clip[pieces.Count];
        Parallel.For(0, clips.Length, i =>
        {
            clips[i] = Perform(pieces[i], seed);
            clips[i].Scale(Tuning.Level(-20 - Loudness.Average(clips[i])));
        });
        return Fold(clips, [.. pieces.Select(piece => Tuning.Samples(piece.Seconds))]);
    }

    static Clip Perform(Piece piece, int seed)
    {
        var parts = piece.Parts();
        var tail = piece.Loops ? parts.Keys.Max(player => player.Ring) + piece.Echo : 0;
        var stage = new Stage(piece.Seconds + tail);
        stage.Add([.. parts.Select(part =>
        {
            var dice = new Dice(seed = seed * 31 + 7);
            var middle = part.Value.Average(note => note.Pitch);
            var played = part.Value.SelectMany(note => Sweep(note, piece.Key)).Select(note => Humanise(note, middle, part.Key, dice));
            return (part.Key, (IReadOnlyList<Note>)[.. played.OrderBy(note => note.Start)], dice);
        })]);
        return stage.Listen(new Room(piece.Echo));
    }

    static Note Humanise(Note note, float middle, Instrument player, Dice dice)
    {
        // Higher notes are louder.
        var strength = note.Strength * (1 + 0.013f * (note.Pitch - middle)) * (1 + dice.Slip(0.12f));
        // Bowed and blown notes start exactly on time, or phrases would fall apart into single notes.
        var slip = player is SustainedInstrument ? 0 : dice.Slip(0.012f);
        return note with { Start = MathF.Max(0, note.Start + slip), Strength = Math.Clamp(strength, 0, 1) };
    }

    static IEnumerable<Note> Sweep(Note note, Key key)
    {
        var way = note.Ornament switch { Ornament.SweepUp => -1, Ornament.SweepDown => 1, _ => 0 };
        for (var tone = way == 0 ? 0 : SweepTones; tone > 0; tone--)
            yield return note with
            {
                Start = note.Start - tone * SweepGap,
                Length = 0.15f,
                Pitch = key.Along((int)note.Pitch, way * tone),
                Strength = note.Strength * (0.8f - 0.07f * tone),
                Ornament = Ornament.None,
            };
        yield return way == 0 ? note : note with { Ornament = Ornament.None };
    }

    static Clip Fold(IReadOnlyList<Clip> clips, IReadOnlyList<int> lengths)
    {
        var length = lengths.Sum();
        var folded = new Clip(new float[length], new float[length]);
        var start = 0;
        for (var part = 0; part < clips.Count; start += lengths[part++])
        {
            Lay(clips[part].Left, folded.Left, start);
            Lay(clips[part].Right, folded.Right, start);
        }
        return folded;
    }

    static void Lay(float[] sound, float[] into, int start)
    {
        for (var (i, place) = (0, start); i < sound.Length; i++, place = place + 1 < into.Length ? place + 1 : 0)
            into[place] += sound[i];
    }
}
