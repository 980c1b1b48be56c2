namespace Morvesk.Content.Sound.Basics;

/// <summary>Numbers that all sounds share.</summary>
public static class Tuning
{
    public const int Rate = 44100;

    public static int Samples(double seconds) => (int)Math.Round(seconds * Rate);

    /// <summary>Pitch in semitones, 69 being the A of 440 Hz.</summary>
    public static float Hertz(float pitch) => 440 * MathF.Pow(2, (pitch - 69) / 12);

    public static float Level(float decibels) => MathF.Pow(10, decibels / 20);
}
