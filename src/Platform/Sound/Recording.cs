namespace Morvesk.Platform;

/// <summary>A sound as it is played.</summary>
/// <param name="Pieces">Its samples, 16-bit little-endian, left and right in turn. A long one is read while it plays, one piece at a time.</param>
/// <param name="Length">Bytes of all pieces.</param>
/// <param name="Loops">Starts over as a whole until it is stopped.</param>
/// <param name="Rate">Pairs of samples a second.</param>
public sealed record Recording(IEnumerable<byte[]> Pieces, long Length, bool Loops = false, int Rate = 44100)
{
    const int BytesOfPair = 4;

    public double Seconds => Length / (double)(BytesOfPair * Rate);
}
