using System.Runtime.Intrinsics;
using Morvesk.Content.Sound.Basics;

namespace Morvesk.Content.Sound.Processing;

/// <summary>A small wooden theatre: eight echoes that feed each other and lose their highs on the way.</summary>
/// <param name="seconds">Time until the echo has died away.</param>
public sealed class Reverb(float seconds, float damping = 0.35f)
{
    const int LineCount = 8;
    const int BufferLength = 4096;

    // Prime numbers, so that the echoes never coincide.
    static readonly int[] Delays = [887, 1039, 1213, 1399, 1613, 1861, 2129, 2437];
    static readonly Vector256<float> LeftWeights = Vector256.Create(1f, 0, -1, 0, 1, 0, -1, 0);
    static readonly Vector256<float> RightWeights = Vector256.Create(0f, 1, 0, -1, 0, 1, 0, -1);

    /// <summary>Adds the echo to both channels.</summary>
    public void AddEcho(ReadOnlySpan<float> source, Span<float> left, Span<float> right)
    {
        var echoes = new float[BufferLength * LineCount];
        var feedback = Vector256.Create<float>([.. Delays.Select(delay => MathF.Pow(10, -3 * delay / (seconds * Tuning.SampleRate)))]);
        var filtered = Vector256<float>.Zero;
        Span<float> delayed = stackalloc float[LineCount];
        for (var i = 0; i < source.Length; i++)
        {
            for (var line = 0; line < LineCount; line++)
                delayed[line] = echoes[GetIndex(i - Delays[line], line)];
            filtered += (Vector256.Create<float>(delayed) - filtered) * (1 - damping);
            var wave = filtered * feedback;
            left[i] += Vector256.Sum(wave * LeftWeights);
            right[i] += Vector256.Sum(wave * RightWeights);

            // Each echo gets a share of all the others, with no energy gained or lost.
            var mixed = wave - Vector256.Create(Vector256.Sum(wave) * 0.25f) + Vector256.Create(source[i] * 0.35f);
            mixed.CopyTo(echoes, GetIndex(i, 0));
        }
    }

    static int GetIndex(int time, int line) => (time & (BufferLength - 1)) * LineCount + line;
}
