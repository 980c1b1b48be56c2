namespace Morvesk.Platform;

/// <summary>A sound in the form in which it is played.</summary>
/// <param name="Chunks">Its samples, 16-bit little-endian, left and right alternating. A long sound is read piece by piece while it plays.</param>
/// <param name="ByteCount">Total bytes of all chunks.</param>
/// <param name="Loops">Whether it repeats from the start until it is stopped.</param>
/// <param name="SampleRate">Pairs of samples per second.</param>
public sealed record AudioClip(IEnumerable<byte[]> Chunks, long ByteCount, bool Loops = false, int SampleRate = 44100)
{
    const int BytesPerPair = 4;

    public double Seconds => ByteCount / (double)(BytesPerPair * SampleRate);
}
