using System.Globalization;
using Morvesk.Content.Sound.Instruments;

namespace Morvesk.Content.Sound.Music;

/// <summary>
/// Reads numbered notation. <c>1</c> to <c>7</c> are the steps of the scale, <c>'</c> and <c>,</c> shift by an octave, <c>b</c> lowers by a semitone;
/// <c>A</c> to <c>E</c> are the tones of the bar's chord from the lowest up; <c>+</c> joins tones struck together; <c>0</c> is a rest.
/// A note lasts a beat: <c>_</c> halves it, <c>=</c> quarters it, <c>.</c> adds half, and <c>-</c> after it holds it for one more.
/// <c>~</c> rolls, <c>^</c> bends, <c>/</c> and <c>\</c> sweep into the note, <c>!</c> accents, <c>x</c> chokes.
/// <c>up</c> lifts all that follows by an octave.
/// <c>pp p mp mf f ff</c> set the strength, and with <c>&lt;</c> or <c>&gt;</c> after them it moves evenly to the next one. <c>|</c> checks that the bar is full.
/// </summary>
public sealed class Notation(Key key, int beatsPerBar, IReadOnlyList<Chord> harmony)
{
    static readonly Dictionary<string, float> Strengths =
        new() { ["pp"] = 0.24f, ["p"] = 0.34f, ["mp"] = 0.44f, ["mf"] = 0.55f, ["f"] = 0.69f, ["ff"] = 0.85f };

    static readonly char[] Tones = [.. "1234567ABCDE"];

    readonly List<ScoreNote> notes = [];
    readonly List<(float Beat, float Strength, bool IsGradual)> dynamics = [];
    float beat;
    int octave;

    /// <summary>Reads the text once; a text shorter than the section starts over until the section is full.</summary>
    public List<ScoreNote> Read(string text, float beats)
    {
        dynamics.Add((0, Strengths["mf"], false));
        while (beat < beats)
        {
            var start = beat;
            octave = 0;
            foreach (var token in text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries))
                ReadToken(token, text);
            if (beat == start || beat > beats + 0.001f)
                throw new FormatException($"{beat.ToString(CultureInfo.InvariantCulture)} beats do not fit a section of {beats}: {text}");
        }
        return [.. notes.Select(note => note with { Strength = Math.Clamp(note.Strength + GetStrengthAt(note.Start), 0.05f, 1) })];
    }

    void ReadToken(string token, string text)
    {
        if (token == "|")
        {
            if (MathF.Abs(beat / beatsPerBar - MathF.Round(beat / beatsPerBar)) > 0.001f)
                throw new FormatException($"The bar before beat {beat.ToString(CultureInfo.InvariantCulture)} is not full: {text}");
        }
        else if (Strengths.TryGetValue(token.TrimEnd('<', '>'), out var strength))
            dynamics.Add((beat, strength, token[^1] is '<' or '>'));
        else if (token == "up")
            octave++;
        else if (token[0] == '-')
            Hold(GetLength(token));
        else
            AddTones(token);
    }

    void Hold(float beats)
    {
        for (var i = notes.Count - 1; i >= 0 && notes[i].Start + notes[i].Length > beat - 0.001f; i--)
            notes[i] = notes[i] with { Length = notes[i].Length + beats };
        beat += beats;
    }

    void AddTones(string token)
    {
        var length = GetLength(token);
        var ornament = GetOrnament(token);
        var accent = (token.Contains('!') ? 0.14f : 0) + GetBeatAccent();
        foreach (var tone in token.Split('+'))
        {
            if (tone[0] == '0')
                continue;

            var letter = tone[tone.IndexOfAny(Tones)];
            var isStep = char.IsDigit(letter);
            var pitch = isStep ? key.GetPitch(letter - '0') : GetChordAt(beat).GetPitch(key, letter - 'A');
            pitch += 12 * (octave + tone.Count(mark => mark == '\'') - tone.Count(mark => mark == ',')) - tone.Count(mark => mark == 'b');
            notes.Add(new(beat, length, pitch, isStep ? letter - '0' : 1, accent, ornament));
        }
        beat += length;
    }

    Chord GetChordAt(float position) => harmony[(int)(position / beatsPerBar + 0.001f)];

    /// <summary>The first beat of a bar is a little stronger, what falls between beats a little weaker.</summary>
    float GetBeatAccent() => beat % beatsPerBar < 0.001f ? 0.05f : beat % 1 > 0.001f ? -0.05f : 0;

    float GetStrengthAt(float position)
    {
        var index = dynamics.FindLastIndex(mark => mark.Beat <= position + 0.001f);
        var (start, strength, isGradual) = dynamics[index];
        if (!isGradual || index + 1 == dynamics.Count)
            return strength;
        var next = dynamics[index + 1];
        return strength + (next.Strength - strength) * (position - start) / MathF.Max(next.Beat - start, 0.01f);
    }

    static float GetLength(string token) =>
        MathF.Pow(0.5f, token.Count(mark => mark == '_')) * MathF.Pow(0.25f, token.Count(mark => mark == '=')) * (token.Contains('.') ? 1.5f : 1);

    static Ornament GetOrnament(string token)
    {
        foreach (var mark in token)
        {
            var ornament = mark switch
            {
                '~' => Ornament.Roll, '^' => Ornament.Bend, '/' => Ornament.SweepUp, '\\' => Ornament.SweepDown, 'x' => Ornament.Stopped, _ => Ornament.None,
            };
            if (ornament != Ornament.None)
                return ornament;
        }
        return Ornament.None;
    }
}
