namespace Morvesk.Content.Sound.Basics;

/// <summary>Numbers that all sounds share.</summary>
public static class Tuning
{
    public const int SampleRate = 44100;

    public static int ToSamples(double seconds) => (int)Math.Round(seconds * SampleRate);

    /// <summary>Pitch in semitones, 69 being the A of 440 Hz.</summary>
    public static float ToFrequency(float pitch) => 440 * MathF.Pow(2, (pitch - 69) / 12);

    public static float ToGain(float decibels) => MathF.Pow(10, decibels / 20);
}
