using System.Runtime.Intrinsics;
using Morvesk.Content.Sound.Basics;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>One tone of a struck object: it starts at once, or swells, and dies away. Skins, metal and wood consist of several.</summary>
/// <param name="Seconds">Time until it has died away.</param>
public readonly record struct Partial(float Frequency, float Seconds, float Level)
{
    const int Lanes = 8;
    const int StepSize = 64;

    /// <summary>Seconds until it has reached its full strength.</summary>
    public float Attack { get; init; }

    /// <summary>Semitones by which it starts above its pitch.</summary>
    public float SemitoneDrop { get; init; }

    /// <summary>Seconds in which it sinks to its pitch.</summary>
    public float DropTime { get; init; }

    public void AddTo(Span<float> line)
    {
        if (Frequency > Tuning.SampleRate * 0.45f)
            return;

        var length = Math.Min(line.Length, Tuning.ToSamples(Seconds)) / Lanes * Lanes;
        var fade = MathF.Pow(10, -3 / (Seconds * Tuning.SampleRate));
        var turn = GetRotation(Frequency, fade);
        var (x, y) = (Level, 0f);
        var gain = Attack > 0 ? 0f : 1f;
        var growth = Attack > 0 ? 1 - MathF.Exp(-3 * StepSize / (Attack * Tuning.SampleRate)) : 0;
        Span<float> across = stackalloc float[Lanes];
        Span<float> up = stackalloc float[Lanes];
        for (var start = 0; start < length; start += StepSize)
        {
            if (SemitoneDrop != 0)
                turn = GetRotation(Frequency * MathF.Pow(2, SemitoneDrop / 12 * MathF.Exp(-3 * start / (DropTime * Tuning.SampleRate))), fade);

            // Computes eight neighbouring samples at once, then moves on by eight.
            for (var lane = 0; lane < Lanes; lane++)
            {
                (across[lane], up[lane]) = (x, y);
                (x, y) = (x * turn.Cos - y * turn.Sin, x * turn.Sin + y * turn.Cos);
            }
            var (xs, ys) = (Vector256.Create<float>(across), Vector256.Create<float>(up));
            var (cos, sin) = Square(Square(Square(turn)));
            var next = gain + (1 - gain) * growth;
            var end = Math.Min(length, start + StepSize);
            for (var i = start; i < end; i += Lanes)
            {
                var strength = gain + (next - gain) * (i - start) / StepSize;
                (Vector256.Create<float>(line[i..]) + ys * strength).CopyTo(line[i..]);
                (xs, ys) = (xs * cos - ys * sin, xs * sin + ys * cos);
            }
            (x, y, gain) = (xs[0], ys[0], next);
        }
    }

    static (float Cos, float Sin) GetRotation(float frequency, float fade)
    {
        var angle = MathF.Tau * frequency / Tuning.SampleRate;
        return (MathF.Cos(angle) * fade, MathF.Sin(angle) * fade);
    }

    static (float Cos, float Sin) Square((float Cos, float Sin) turn) =>
        (turn.Cos * turn.Cos - turn.Sin * turn.Sin, 2 * turn.Cos * turn.Sin);
}
