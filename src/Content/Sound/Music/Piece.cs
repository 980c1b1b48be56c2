using System.Collections;
using Morvesk.Content.Sound.Instruments;

namespace Morvesk.Content.Sound.Music;

/// <summary>A composition: sections one after another, in one key.</summary>
/// <param name="basePitch">Pitch of step 1, 69 being the A of 440 Hz.</param>
/// <param name="tempo">Beats per minute.</param>
/// <param name="mode">Tones of the five-tone scale by which everything is moved up: a tune keeps its shape and changes its mode.</param>
/// <param name="ringOut">Seconds left to ring out. A piece without them starts over, and its last notes ring on under its first.</param>
/// <param name="reverbTime">Length of the echo in seconds.</param>
public sealed class Piece(int basePitch, int beatsPerBar, float tempo, int mode = 0, float ringOut = 0, float reverbTime = 1.2f) : IEnumerable<Section>
{
    readonly List<Section> sections = [];

    public Key Key { get; } = new(basePitch);

    public bool Loops => ringOut == 0;

    public float ReverbTime => reverbTime;

    public double Seconds => sections.Sum(section => GetTime(section, CountBeats(section))) + ringOut;

    public void Add(Section section) => sections.Add(section);

    public IEnumerator<Section> GetEnumerator() => sections.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    /// <summary>The notes of each player, in seconds, exactly as written.</summary>
    public Dictionary<Instrument, List<Note>> GetParts()
    {
        var parts = new Dictionary<Instrument, List<Note>>();
        var start = 0f;
        foreach (var section in sections)
        {
            foreach (var (player, text) in section)
            {
                if (!parts.TryGetValue(player, out var notes))
                    parts[player] = notes = [];
                foreach (var note in new Notation(Key, beatsPerBar, section.Harmony).Read(text, CountBeats(section)))
                {
                    var from = GetTime(section, note.Start);
                    var pitch = mode == 0 ? note.Pitch : Key.Transpose(note.Pitch, mode);
                    notes.Add(new(start + from, GetTime(section, note.Start + note.Length) - from, pitch, note.Strength, note.Ornament, note.Step));
                }
            }
            start += GetTime(section, CountBeats(section));
        }
        return parts;
    }

    float CountBeats(Section section) => section.Harmony.Count * beatsPerBar;

    /// <summary>Seconds from the start of the section. Slow music breathes: each phrase of about four bars begins and ends a little slower than its middle.</summary>
    float GetTime(Section section, float beat)
    {
        var phrases = MathF.Max(1, MathF.Round(section.Harmony.Count / 4f));
        var breath = 0.12f * Math.Clamp((110 - tempo) / 40, 0, 1) * MathF.Sin(MathF.Tau * phrases * beat / CountBeats(section));
        var slowed = MathF.Max(0, beat - (CountBeats(section) - beatsPerBar));
        return (beat + breath + section.Slowdown * slowed * slowed / (2 * beatsPerBar)) * 60 / tempo;
    }
}
