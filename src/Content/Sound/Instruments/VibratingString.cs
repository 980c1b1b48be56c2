using Morvesk.Content.Sound.Basics;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>A plucked or hammered string: a wave that runs round a delay line and loses its highs first.</summary>
public sealed class VibratingString
{
    const int BufferLength = 2048;
    const int IndexMask = BufferLength - 1;
    const int StepSize = 32;

    /// <summary>Seconds until a finger has silenced it.</summary>
    public const float DampingTime = 0.12f;

    /// <summary>Seconds until the A of 220 Hz has died away.</summary>
    public required float Decay { get; init; }

    /// <summary>The same for overtones around 4000 Hz.</summary>
    public required float HighDecay { get; init; }

    /// <summary>Where it is touched, as a share of its length.</summary>
    public float PluckPosition { get; init; } = 0.13f;

    /// <summary>0 is a soft finger or a felt hammer, 1 a hard nail.</summary>
    public float Hardness { get; init; } = 0.6f;

    /// <param name="seconds">Time until a finger stops it.</param>
    /// <param name="bendInSemitones">Semitones above or below the pitch, by seconds since the stroke.</param>
    public void AddTo(Span<float> line, float frequency, float strength, float seconds, Func<float, float>? bendInSemitones, Dice dice)
    {
        Span<float> wave = stackalloc float[BufferLength];
        wave.Clear();
        var period = Tuning.SampleRate / frequency;
        var filled = Pluck(wave, period, strength, dice);

        var angle = MathF.Tau * frequency / Tuning.SampleRate;
        var pole = GetPole(frequency);
        var loss = (1 - pole) / MathF.Sqrt(1 - 2 * pole * MathF.Cos(angle) + pole * pole);
        var lag = MathF.Atan(pole * MathF.Sin(angle) / (1 - pole * MathF.Cos(angle))) / angle;
        var decay = Decay * MathF.Pow(220 / frequency, 0.45f);
        var feedback = MathF.Min(MathF.Pow(10, -3 / (frequency * decay)) / loss, 0.99998f);

        var length = Math.Min(line.Length, Tuning.ToSamples(Math.Min(seconds + DampingTime, decay)));
        var filtered = 0f;
        // Even a nail needs a moment to let go.
        var level = 0f;
        for (var start = 0; start < length; start += StepSize)
        {
            var pitchRatio = bendInSemitones == null ? 1 : MathF.Pow(2, bendInSemitones(start / (float)Tuning.SampleRate) / 12);
            var position = filled - (period / pitchRatio - lag);
            var first = (int)MathF.Floor(position);
            var (a, b, c, d) = GetCubicWeights(position - first);
            var end = Math.Min(length, start + StepSize);
            var fade = (Math.Clamp((length - end) / (DampingTime * Tuning.SampleRate), 0, 1) - level) / StepSize;
            for (var i = start; i < end; i++)
            {
                var index = first + i;
                var back = a * wave[(index - 1) & IndexMask] + b * wave[index & IndexMask]
                    + c * wave[(index + 1) & IndexMask] + d * wave[(index + 2) & IndexMask];
                filtered += (1 - pole) * (back - filtered);
                var value = filtered * feedback;
                wave[(filled + i) & IndexMask] = value;
                line[i] += value * level;
                level += fade;
            }
        }
    }

    /// <summary>The first cycle: the string drawn aside at one point, its corner as sharp as what touches it.</summary>
    int Pluck(Span<float> wave, float period, float strength, Dice dice)
    {
        var length = (int)MathF.Ceiling(period) + 2;
        var corner = Math.Max(1, (int)(period * PluckPosition));
        var low = -corner / (period - corner);
        for (var i = 0; i < length; i++)
            wave[i] = (i % (int)period < corner ? 1 : low) + dice.Noise() * 0.25f;

        // Two passes, so that the end of the cycle fits its start.
        var sharpness = Math.Clamp(0.08f + Hardness * (0.25f + 0.75f * strength), 0, 0.95f);
        var filtered = 0f;
        for (var pass = 0; pass < 2; pass++)
            for (var i = 0; i < length; i++)
                wave[i] = filtered += sharpness * (wave[i] - filtered);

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
    float GetPole(float frequency)
    {
        var angle = 1 - MathF.Cos(MathF.Tau * 4000 / Tuning.SampleRate);
        var need = 6.91f / (frequency * HighDecay * angle);
        return (2 * need + 1 - MathF.Sqrt(4 * need + 1)) / (2 * need);
    }

    /// <summary>Weights for cubic interpolation between samples; a linear one would dull some pitches more than others.</summary>
    static (float A, float B, float C, float D) GetCubicWeights(float part)
    {
        var (square, cube) = (part * part, part * part * part);
        return ((2 * square - part - cube) / 2, (2 - 5 * square + 3 * cube) / 2, (part + 4 * square - 3 * cube) / 2, (cube - square) / 2);
    }
}
