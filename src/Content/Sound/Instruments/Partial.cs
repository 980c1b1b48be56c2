using System.Runtime.Intrinsics;
using Morvesk.Content.Sound.Basics;

namespace Morvesk.Content.Sound.Instruments;

/// <summary>One tone of a struck object: it starts at once, or swells, and dies away. Skins, metal and wood consist of several.</summary>
/// <param name="Seconds">Time until it has died away.</param>
public readonly record struct Partial(float Hertz, float Seconds, float Level)
{
    const int Lanes = 8;
    const int Step = 64;

    /// <summary>Seconds until it has reached its full strength.</summary>
    public float Bloom { get; init; }

    /// <summary>Semitones by which it starts above its pitch.</summary>
    public float Above { get; init; }

    /// <summary>Seconds in which it sinks to its pitch.</summary>
    public float Sink { get; init; }

    public void AddTo(Span<float> line)
    {
        if (Hertz > Tuning.Rate * 0.45f)
            return;

        var length = Math.Min(line.Length, Tuning.Samples(Seconds)) / Lanes * Lanes;
        var fade = MathF.Pow(10, -3 / (Seconds * Tuning.Rate));
        var turn = Turn(Hertz, fade);
        var (x, y) = (Level, 0f);
        var grown = Bloom > 0 ? 0f : 1f;
        var growth = Bloom > 0 ? 1 - MathF.Exp(-3 * Step / (Bloom * Tuning.Rate)) : 0;
        Span<float> across = stackalloc float[Lanes];
        Span<float> up = stackalloc float[Lanes];
        for (var start = 0; start < length; start += Step)
        {
            if (Above != 0)
                turn = Turn(Hertz * MathF.Pow(2, Above / 12 * MathF.Exp(-3 * start / (Sink * Tuning.Rate))), fade);

            // Computes eight neighbouring samples at once, then moves on by eight.
            for (var lane = 0; lane < Lanes; lane++)
            {
                (across[lane], up[lane]) = (x, y);
                (x, y) = (x * turn.Cos - y * turn.Sin, x * turn.Sin + y * turn.Cos);
            }
            var (xs, ys) = (Vector256.Create<float>(across), Vector256.Create<float>(up));
            var (cos, sin) = Twice(Twice(Twice(turn)));
            var next = grown + (1 - grown) * growth;
            var end = Math.Min(length, start + Step);
            for (var i = start; i < end; i += Lanes)
            {
                var strength = grown + (next - grown) * (i - start) / Step;
                (Vector256.Create<float>(line[i..]) + ys * strength).CopyTo(line[i..]);
                (xs, ys) = (xs * cos - ys * sin, xs * sin + ys * cos);
            }
            (x, y, grown) = (xs[0], ys[0], next);
        }
    }

    static (float Cos, float Sin) Turn(float hertz, float fade)
    {
        var angle = MathF.Tau * hertz / Tuning.Rate;
        return (MathF.Cos(angle) * fade, MathF.Sin(angle) * fade);
    }

    static (float Cos, float Sin) Twice((float Cos, float Sin) turn) =>
        (turn.Cos * turn.Cos - turn.Sin * turn.Sin, 2 * turn.Cos * turn.Sin);
}
