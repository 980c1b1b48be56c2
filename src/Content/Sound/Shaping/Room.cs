using System.Runtime.Intrinsics;
using Morvesk.Content.Sound.Basics;

namespace Morvesk.Content.Sound.Shaping;

/// <summary>A small wooden theatre: eight echoes that feed each other and lose their highs on the way.</summary>
/// <param name="seconds">Time until the echo has died away.</param>
public sealed class Room(float seconds, float damping = 0.35f)
{
    const int Lines = 8;
    const int Longest = 4096;

    // Prime numbers, so that the echoes never coincide.
    static readonly int[] Delays = [887, 1039, 1213, 1399, 1613, 1861, 2129, 2437];
    static readonly Vector256<float> ToLeft = Vector256.Create(1f, 0, -1, 0, 1, 0, -1, 0);
    static readonly Vector256<float> ToRight = Vector256.Create(0f, 1, 0, -1, 0, 1, 0, -1);

    /// <summary>Adds the echo to both channels.</summary>
    public void Answer(ReadOnlySpan<float> source, Span<float> left, Span<float> right)
    {
        var echoes = new float[Longest * Lines];
        var keep = Vector256.Create<float>([.. Delays.Select(delay => MathF.Pow(10, -3 * delay / (seconds * Tuning.Rate)))]);
        var soft = Vector256<float>.Zero;
        Span<float> heard = stackalloc float[Lines];
        for (var i = 0; i < source.Length; i++)
        {
            for (var line = 0; line < Lines; line++)
                heard[line] = echoes[Place(i - Delays[line], line)];
            soft += (Vector256.Create<float>(heard) - soft) * (1 - damping);
            var wave = soft * keep;
            left[i] += Vector256.Sum(wave * ToLeft);
            right[i] += Vector256.Sum(wave * ToRight);

            // Each echo gets a share of all the others, with no energy gained or lost.
            var mixed = wave - Vector256.Create(Vector256.Sum(wave) * 0.25f) + Vector256.Create(source[i] * 0.35f);
            mixed.CopyTo(echoes, Place(i, 0));
        }
    }

    static int Place(int time, int line) => (time & (Longest - 1)) * Lines + line;
}
