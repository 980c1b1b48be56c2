namespace Morvesk.Content.Sound;

/// <summary>A sound from the cache.</summary>
/// <param name="Chunks">Its samples as in <see cref="Pcm"/>, one after another. Short sounds are one piece in memory; long ones are read on demand.</param>
/// <param name="Length">Bytes in all chunks together.</param>
/// <param name="Loops">See <see cref="Pcm"/>.</param>
public sealed record StoredSound(IEnumerable<byte[]> Chunks, long Length, bool Loops);
