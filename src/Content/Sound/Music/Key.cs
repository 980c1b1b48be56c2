namespace Morvesk.Content.Sound.Music;

/// <summary>The pitch of the scale. Steps are counted from "do"; the step on which a melody rests determines its mode.</summary>
/// <param name="Do">Pitch of step 1, 69 being the A of 440 Hz.</param>
public readonly record struct Key(int Do)
{
    static readonly int[] Major = [0, 2, 4, 5, 7, 9, 11];
    static readonly int[] FiveTones = [0, 2, 4, 7, 9];

    public int Pitch(int step) => Do + Major[step - 1];

    /// <summary>The pitch that many tones up or down the five-tone scale.</summary>
    public int Along(int pitch, int tones)
    {
        var height = pitch - Do;
        var octave = (int)Math.Floor(height / 12f);
        var place = Array.FindLastIndex(FiveTones, tone => tone <= height - octave * 12) + tones;
        var turns = (int)Math.Floor(place / 5f);
        return Do + (octave + turns) * 12 + FiveTones[place - turns * 5];
    }
}
