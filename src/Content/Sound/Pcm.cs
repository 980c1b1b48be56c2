using System.Runtime.InteropServices;
using Morvesk.Content.Sound.Basics;

namespace Morvesk.Content.Sound;

/// <summary>A sound to be played at full volume: the samples already contain its level.</summary>
/// <param name="Samples">16-bit little-endian, left and right interleaved.</param>
/// <param name="Loops">Whether the whole sound repeats. Its last notes ring on under its first, so the first start needs a fade of 30 ms.</param>
public sealed record Pcm(byte[] Samples, bool Loops)
{
    public const int SampleRate = Tuning.SampleRate;
    public const int Channels = 2;
    const int FrameSize = Channels * sizeof(short);

    public TimeSpan Length => TimeSpan.FromSeconds(Samples.Length / (double)(SampleRate * FrameSize));

    internal static Pcm From(Clip clip, bool loops)
    {
        var bytes = new byte[clip.Length * FrameSize];
        var frames = MemoryMarshal.Cast<byte, short>(bytes.AsSpan());
        for (var i = 0; i < clip.Length; i++)
            (frames[i * 2], frames[i * 2 + 1]) = (ToShort(clip.Left[i]), ToShort(clip.Right[i]));
        return new(bytes, loops);
    }

    static short ToShort(float value) => (short)MathF.Round(Math.Clamp(value, -1, 1) * short.MaxValue);
}
