using System.IO.Compression;
using System.Runtime.InteropServices;

namespace Morvesk.Content.Sound;

/// <summary>
/// Samples on disk, packed without loss to about two fifths: what a smooth curve through the last three values did not
/// foresee, low bytes and high bytes apart, deflated.
/// </summary>
static class SoundFile
{
    public static void Save(string path, ReadOnlySpan<byte> samples)
    {
        using var file = File.Create(path);
        file.Write(BitConverter.GetBytes(samples.Length));
        using var packed = new ZLibStream(file, CompressionLevel.Fastest);
        packed.Write(Spread(samples));
    }

    /// <exception cref="IOException">The file is cut off.</exception>
    /// <exception cref="InvalidDataException">The file is damaged.</exception>
    public static byte[] Load(string path)
    {
        using var file = File.OpenRead(path);
        var length = new byte[sizeof(int)];
        file.ReadExactly(length);
        var count = BitConverter.ToInt32(length);
        if (count < 0 || count / 1000 > file.Length)
            throw new InvalidDataException($"{path} is damaged.");

        var spread = new byte[count];
        using var packed = new ZLibStream(file, CompressionMode.Decompress);
        packed.ReadExactly(spread);
        return Gather(spread);
    }

    static byte[] Spread(ReadOnlySpan<byte> samples)
    {
        var spread = new byte[samples.Length];
        var values = MemoryMarshal.Cast<byte, short>(samples);
        var frames = values.Length / Pcm.Channels;
        for (var side = 0; side < Pcm.Channels; side++)
        {
            var low = Plane(spread, side * 2, frames);
            var high = Plane(spread, side * 2 + 1, frames);
            short last = 0, second = 0, third = 0;
            for (var i = 0; i < frames; i++)
            {
                var value = values[i * Pcm.Channels + side];
                var error = (short)(value - 3 * last + 3 * second - third);
                // Small errors of either sign become small numbers, so that the high bytes are nearly all zero.
                var folded = (ushort)((error << 1) ^ (error >> 15));
                (low[i], high[i]) = ((byte)folded, (byte)(folded >> 8));
                (last, second, third) = (value, last, second);
            }
        }
        return spread;
    }

    static byte[] Gather(byte[] spread)
    {
        var samples = new byte[spread.Length];
        var values = MemoryMarshal.Cast<byte, short>(samples.AsSpan());
        var frames = values.Length / Pcm.Channels;
        for (var side = 0; side < Pcm.Channels; side++)
        {
            var low = Plane(spread, side * 2, frames);
            var high = Plane(spread, side * 2 + 1, frames);
            short last = 0, second = 0, third = 0;
            for (var i = 0; i < frames; i++)
            {
                var folded = low[i] | high[i] << 8;
                var value = (short)(((folded >> 1) ^ -(folded & 1)) + 3 * last - 3 * second + third);
                values[i * Pcm.Channels + side] = value;
                (last, second, third) = (value, last, second);
            }
        }
        return samples;
    }

    static Span<byte> Plane(byte[] spread, int plane, int frames) => spread.AsSpan(plane * frames, frames);
}
