namespace Morvesk.Platform;

/// <summary>A sound in the form in which it is played.</summary>
/// <param name="Pieces">Its samples, 16-bit little-endian, left and right alternating. A long sound is read piece by piece while it plays.</param>
/// <param name="Length">Total bytes of all pieces.</param>
/// <param name="Loops">Whether it repeats from the start until it is stopped.</param>
/// <param name="Rate">Pairs of samples per second.</param>
public sealed record Recording(IEnumerable<byte[]> Pieces, long Length, bool Loops = false, int Rate = 44100)
{
    const int BytesOfPair = 4;

    public double Seconds => Length / (double)(BytesOfPair * Rate);
}
