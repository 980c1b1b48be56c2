using System.IO.Compression;
using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Morvesk.Content.Sound;

/// <summary>
/// Samples on disk, losslessly compressed to about two fifths: the errors of a prediction from the last three values, low bytes
/// and high bytes apart, deflated. Each chunk is compressed by itself, so that music can be streamed.
/// </summary>
static class SoundFile
{
    /// <summary>A quarter of a second.</summary>
    const int ChunkSize = Pcm.SampleRate * Pcm.Channels * sizeof(short) / 4;

    public static void Save(string path, ReadOnlySpan<byte> samples)
    {
        var packed = new MemoryStream();
        packed.Write(BitConverter.GetBytes(samples.Length));
        for (; !samples.IsEmpty; samples = samples[Math.Min(ChunkSize, samples.Length)..])
            Pack(samples[..Math.Min(ChunkSize, samples.Length)], packed);

        using var file = File.Create(path);
        file.Write(SHA256.HashData(packed.GetBuffer().AsSpan(0, (int)packed.Length)));
        packed.WriteTo(file);
    }

    /// <returns>Size of the samples in bytes.</returns>
    /// <exception cref="IOException">The file is cut off.</exception>
    /// <exception cref="InvalidDataException">The file is damaged.</exception>
    public static int GetVerifiedSize(string path)
    {
        using var file = File.OpenRead(path);
        var hash = new byte[SHA256.HashSizeInBytes];
        file.ReadExactly(hash);
        if (!SHA256.HashData(file).AsSpan().SequenceEqual(hash))
            throw new InvalidDataException($"{path} is damaged.");
        file.Position = hash.Length;
        return ReadNumber(file);
    }

    /// <summary>Reads a checked file chunk by chunk, on demand.</summary>
    public static IEnumerable<byte[]> Read(string path)
    {
        using var file = File.OpenRead(path);
        file.Position = SHA256.HashSizeInBytes;
        for (var left = ReadNumber(file); left > 0; left -= ChunkSize)
            yield return Unpack(file, Math.Min(ChunkSize, left));
    }

    static void Pack(ReadOnlySpan<byte> samples, MemoryStream target)
    {
        var start = target.Position;
        target.Write(BitConverter.GetBytes(0));
        using (var packed = new DeflateStream(target, CompressionLevel.Fastest, leaveOpen: true))
            packed.Write(Encode(samples));
        BitConverter.TryWriteBytes(target.GetBuffer().AsSpan((int)start), (int)(target.Position - start) - sizeof(int));
    }

    static byte[] Unpack(FileStream file, int length)
    {
        var packed = new byte[ReadNumber(file)];
        file.ReadExactly(packed);
        var encoded = new byte[length];
        using var unpacked = new DeflateStream(new MemoryStream(packed), CompressionMode.Decompress);
        unpacked.ReadExactly(encoded);
        return Decode(encoded);
    }

    static int ReadNumber(FileStream file)
    {
        Span<byte> number = stackalloc byte[sizeof(int)];
        file.ReadExactly(number);
        return BitConverter.ToInt32(number);
    }

    static byte[] Encode(ReadOnlySpan<byte> samples)
    {
        var encoded = new byte[samples.Length];
        var values = MemoryMarshal.Cast<byte, short>(samples);
        var frames = values.Length / Pcm.Channels;
        for (var channel = 0; channel < Pcm.Channels; channel++)
        {
            var low = GetPlane(encoded, channel * 2, frames);
            var high = GetPlane(encoded, channel * 2 + 1, frames);
            short last = 0, second = 0, third = 0;
            for (var i = 0; i < frames; i++)
            {
                var value = values[i * Pcm.Channels + channel];
                var error = (short)(value - 3 * last + 3 * second - third);
                // Small errors of either sign become small numbers, so that the high bytes are nearly all zero.
                var zigzag = (ushort)((error << 1) ^ (error >> 15));
                (low[i], high[i]) = ((byte)zigzag, (byte)(zigzag >> 8));
                (last, second, third) = (value, last, second);
            }
        }
        return encoded;
    }

    static byte[] Decode(byte[] encoded)
    {
        var samples = new byte[encoded.Length];
        var values = MemoryMarshal.Cast<byte, short>(samples.AsSpan());
        var frames = values.Length / Pcm.Channels;
        for (var channel = 0; channel < Pcm.Channels; channel++)
        {
            var low = GetPlane(encoded, channel * 2, frames);
            var high = GetPlane(encoded, channel * 2 + 1, frames);
            short last = 0, second = 0, third = 0;
            for (var i = 0; i < frames; i++)
            {
                var zigzag = low[i] | high[i] << 8;
                var value = (short)(((zigzag >> 1) ^ -(zigzag & 1)) + 3 * last - 3 * second + third);
                values[i * Pcm.Channels + channel] = value;
                (last, second, third) = (value, last, second);
            }
        }
        return samples;
    }

    static Span<byte> GetPlane(byte[] encoded, int plane, int frames) => encoded.AsSpan(plane * frames, frames);
}
