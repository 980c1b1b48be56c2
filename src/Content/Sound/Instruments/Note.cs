namespace Morvesk.Content.Sound.Instruments;

/// <summary>One note as it is played, in seconds.</summary>
/// <param name="Pitch">In semitones, 69 being the A of 440 Hz.</param>
/// <param name="Strength">From 0 to 1; 0.5 is an ordinary note.</param>
/// <param name="Step">The written step of the scale. For drums and other untuned instruments, it selects the stroke.</param>
public readonly record struct Note(float Start, float Length, float Pitch, float Strength = 0.5f, Ornament Ornament = Ornament.None, int Step = 1)
{
    public float End => Start + Length;
}
