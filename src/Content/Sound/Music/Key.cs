namespace Morvesk.Content.Sound.Music;

/// <summary>The pitch of the scale. Steps are counted from "do"; the step on which a melody rests determines its mode.</summary>
/// <param name="BasePitch">Pitch of step 1, 69 being the A of 440 Hz.</param>
public readonly record struct Key(int BasePitch)
{
    static readonly int[] Major = [0, 2, 4, 5, 7, 9, 11];
    static readonly int[] Pentatonic = [0, 2, 4, 7, 9];

    /// <param name="step">1 to 7; other octaves are added by the caller.</param>
    public int GetPitch(int step) => BasePitch + Major[step - 1];

    /// <summary>The pitch that many tones up or down the five-tone scale.</summary>
    public int Transpose(int pitch, int pentatonicSteps)
    {
        var height = pitch - BasePitch;
        var octave = (int)Math.Floor(height / 12f);
        var index = Array.FindLastIndex(Pentatonic, tone => tone <= height - octave * 12) + pentatonicSteps;
        var turns = (int)Math.Floor(index / 5f);
        return BasePitch + (octave + turns) * 12 + Pentatonic[index - turns * 5];
    }
}
