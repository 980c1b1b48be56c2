namespace QaGameLib.BattleCore;

/// <summary>
/// The only source of random numbers in a battle. Both players' engines must draw the same numbers in the same order, so nothing outside the rules
/// may use it.
/// </summary>
public sealed class Xorshift
{
    const uint Start = 521288629;

    uint x, y, z, w;

    public Xorshift(long seed) => SetSeed(seed);

    public void SetSeed(long seed)
    {
        x = Start;
        y = (uint)(seed >> 32);
        z = (uint)seed;
        w = (uint)seed ^ Start;
    }

    public uint Next()
    {
        var t = x ^ (x << 11);
        x = y;
        y = z;
        z = w;
        w = w ^ (w >> 19) ^ t ^ (t >> 8);
        return w;
    }
}
