namespace Morvesk.Content.Sound.Basics;

/// <summary>One cycle of a steady tone, kept once for each octave so that no harmonic passes half the sample rate.</summary>
public sealed class WaveTable
{
    const int Size = 2048;
    const int MaxHarmonics = 64;
    readonly Lazy<float[]>[] octaves;

    /// <param name="strength">Strength of each harmonic, the fundamental being number 1.</param>
    public WaveTable(Func<int, float> strength) =>
        octaves = [.. Enumerable.Range(0, 6).Select(octave => new Lazy<float[]>(() => Build(strength, MaxHarmonics >> octave)))];

    public float[] GetCycle(float frequency)
    {
        var octave = 0;
        while (octave < octaves.Length - 1 && frequency * (MaxHarmonics >> octave) > Tuning.SampleRate * 0.45f)
            octave++;
        return octaves[octave].Value;
    }

    /// <param name="phase">From 0 up to, not including, 1.</param>
    public static float Read(float[] cycle, float phase)
    {
        var position = phase * Size;
        var index = (int)position;
        return cycle[index] + (cycle[index + 1] - cycle[index]) * (position - index);
    }

    static float[] Build(Func<int, float> strength, int harmonics)
    {
        var cycle = new float[Size + 2];
        for (var harmonic = 1; harmonic <= harmonics; harmonic++)
        {
            var level = strength(harmonic);
            for (var i = 0; i < cycle.Length; i++)
                cycle[i] += level * MathF.Sin(harmonic * i % Size * MathF.Tau / Size);
        }
        return cycle;
    }
}
