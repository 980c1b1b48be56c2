using Morvesk.Content.Sound.Basics;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>A plucked or hammered string: a wave that runs round a delay line and loses its highs first.</summary>
public sealed class VibratingString
{
    const int Longest = 2048;
    const int Last = Longest - 1;
    const int Step = 32;

    /// <summary>Seconds until a finger has silenced it.</summary>
    public const float Damping = 0.12f;

    /// <summary>Seconds until the A of 220 Hz has died away.</summary>
    public required float Decay { get; init; }

    /// <summary>The same for overtones around 4000 Hz.</summary>
    public required float HighDecay { get; init; }

    /// <summary>Where it is touched, as a share of its length.</summary>
    public float Touch { get; init; } = 0.13f;

    /// <summary>0 is a soft finger or a felt hammer, 1 a hard nail.</summary>
    public float Hardness { get; init; } = 0.6f;

    /// <param name="seconds">Time until a finger stops it.</param>
    /// <param name="bend">Semitones above or below the pitch, by seconds since the stroke.</param>
    public void Sound(Span<float> line, float hertz, float strength, float seconds, Func<float, float>? bend, Dice dice)
    {
        Span<float> wave = stackalloc float[Longest];
        wave.Clear();
        var period = Tuning.Rate / hertz;
        var filled = Pluck(wave, period, strength, dice);

        var angle = MathF.Tau * hertz / Tuning.Rate;
        var pole = Pole(hertz);
        var loss = (1 - pole) / MathF.Sqrt(1 - 2 * pole * MathF.Cos(angle) + pole * pole);
        var lag = MathF.Atan(pole * MathF.Sin(angle) / (1 - pole * MathF.Cos(angle))) / angle;
        var decay = Decay * MathF.Pow(220 / hertz, 0.45f);
        var keep = MathF.Min(MathF.Pow(10, -3 / (hertz * decay)) / loss, 0.99998f);

        var length = Math.Min(line.Length, Tuning.Samples(Math.Min(seconds + Damping, decay)));
        var soft = 0f;
        // Even a nail needs a moment to let go.
        var level = 0f;
        for (var start = 0; start < length; start += Step)
        {
            var lift = bend == null ? 1 : MathF.Pow(2, bend(start / (float)Tuning.Rate) / 12);
            var place = filled - (period / lift - lag);
            var first = (int)MathF.Floor(place);
            var (a, b, c, d) = Weights(place - first);
            var end = Math.Min(length, start + Step);
            var fade = (Math.Clamp((length - end) / (Damping * Tuning.Rate), 0, 1) - level) / Step;
            for (var i = start; i < end; i++)
            {
                var head = first + i;
                var back = a * wave[(head - 1) & Last] + b * wave[head & Last] + c * wave[(head + 1) & Last] + d * wave[(head + 2) & Last];
                soft += (1 - pole) * (back - soft);
                var value = soft * keep;
                wave[(filled + i) & Last] = value;
                line[i] += value * level;
                level += fade;
            }
        }
    }

    /// <summary>The first cycle: the string drawn aside at one point, its corner as sharp as what touches it.</summary>
    int Pluck(Span<float> wave, float period, float strength, Dice dice)
    {
        var length = (int)MathF.Ceiling(period) + 2;
        var corner = Math.Max(1, (int)(period * Touch));
        var low = -corner / (period - corner);
        for (var i = 0; i < length; i++)
            wave[i] = (i % (int)period < corner ? 1 : low) + dice.Noise() * 0.25f;

        // Two passes, so that the end of the cycle fits its start.
        var edge = Math.Clamp(0.08f + Hardness * (0.25f + 0.75f * strength), 0, 0.95f);
        var soft = 0f;
        for (var round = 0; round < 2; round++)
            for (var i = 0; i < length; i++)
                wave[i] = soft += edge * (wave[i] - soft);

        var (sum, power) = (0f, 0f);
        foreach (var value in wave[..length])
            (sum, power) = (sum + value, power + value * value);
        // Short strings ring more briefly and would sound weaker.
        var level = strength * 0.3f * MathF.Pow(200 / period, 0.25f) / MathF.Sqrt(power / length + 1e-9f);
        for (var i = 0; i < length; i++)
            wave[i] = (wave[i] - sum / length) * level;
        return length;
    }

    /// <summary>How much the wave is softened on each trip round, so that the highs die in the right time at any pitch.</summary>
    float Pole(float hertz)
    {
        var angle = 1 - MathF.Cos(MathF.Tau * 4000 / Tuning.Rate);
        var need = 6.91f / (hertz * HighDecay * angle);
        return (2 * need + 1 - MathF.Sqrt(4 * need + 1)) / (2 * need);
    }

    /// <summary>Weights for cubic interpolation between samples; a linear one would dull some pitches more than others.</summary>
    static (float A, float B, float C, float D) Weights(float part)
    {
        var (square, cube) = (part * part, part * part * part);
        return ((2 * square - part - cube) / 2, (2 - 5 * square + 3 * cube) / 2, (part + 4 * square - 3 * cube) / 2, (cube - square) / 2);
    }
}
