namespace Morvesk.Platform;

/// <summary>A sound as it is played.</summary>
/// <param name="Samples">16-bit little-endian, left and right in turn.</param>
/// <param name="Loops">Starts over as a whole until it is stopped.</param>
/// <param name="Rate">Pairs of samples a second.</param>
public sealed record Recording(byte[] Samples, bool Loops = false, int Rate = 44100)
{
    const int BytesOfPair = 4;

    public double Seconds => Samples.Length / (double)(BytesOfPair * Rate);
}
