using System.IO.Compression;
using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Morvesk.Content.Sound;

/// <summary>
/// Samples on disk, losslessly compressed to about two fifths: the errors of a prediction from the last three values, low bytes
/// and high bytes apart, deflated. Each piece is compressed by itself, so that music can be streamed.
/// </summary>
static class SoundFile
{
    /// <summary>A quarter of a second.</summary>
    const int LargestPiece = Pcm.Rate * Pcm.Channels * sizeof(short) / 4;

    public static void Save(string path, ReadOnlySpan<byte> samples)
    {
        var packed = new MemoryStream();
        packed.Write(BitConverter.GetBytes(samples.Length));
        for (; !samples.IsEmpty; samples = samples[Math.Min(LargestPiece, samples.Length)..])
            Pack(samples[..Math.Min(LargestPiece, samples.Length)], packed);

        using var file = File.Create(path);
        file.Write(SHA256.HashData(packed.GetBuffer().AsSpan(0, (int)packed.Length)));
        packed.WriteTo(file);
    }

    /// <returns>Size of the samples in bytes.</returns>
    /// <exception cref="IOException">The file is cut off.</exception>
    /// <exception cref="InvalidDataException">The file is damaged.</exception>
    public static int Check(string path)
    {
        using var file = File.OpenRead(path);
        var hash = new byte[SHA256.HashSizeInBytes];
        file.ReadExactly(hash);
        if (!SHA256.HashData(file).AsSpan().SequenceEqual(hash))
            throw new InvalidDataException($"{path} is damaged.");
        file.Position = hash.Length;
        return ReadNumber(file);
    }

    /// <summary>Reads a checked file piece by piece, on demand.</summary>
    public static IEnumerable<byte[]> Read(string path)
    {
        using var file = File.OpenRead(path);
        file.Position = SHA256.HashSizeInBytes;
        for (var left = ReadNumber(file); left > 0; left -= LargestPiece)
            yield return Unpack(file, Math.Min(LargestPiece, left));
    }

    static void Pack(ReadOnlySpan<byte> samples, MemoryStream target)
    {
        var start = target.Position;
        target.Write(BitConverter.GetBytes(0));
        using (var packed = new DeflateStream(target, CompressionLevel.Fastest, leaveOpen: true))
            packed.Write(Spread(samples));
        BitConverter.TryWriteBytes(target.GetBuffer().AsSpan((int)start), (int)(target.Position - start) - sizeof(int));
    }

    static byte[] Unpack(FileStream file, int length)
    {
        var packed = new byte[ReadNumber(file)];
        file.ReadExactly(packed);
        var spread = new byte[length];
        using var unpacked = new DeflateStream(new MemoryStream(packed), CompressionMode.Decompress);
        unpacked.ReadExactly(spread);
        return Gather(spread);
    }

    static int ReadNumber(FileStream file)
    {
        Span<byte> number = stackalloc byte[sizeof(int)];
        file.ReadExactly(number);
        return BitConverter.ToInt32(number);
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
