namespace Morvesk.Content;

/// <summary>A small seeded generator: the same seed gives the same picture and the same sound on every machine.</summary>
public sealed class Dice(int seed)
{
    uint state = Scramble((uint)seed);

    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (state & 0xFFFFFF) / (float)0x1000000;
    }

    public float Between(float low, float high) => low + (high - low) * Next();

    public int Below(int count) => (int)(Next() * count);

    public bool Chance(float probability) => Next() < probability;

    public T Pick<T>(params ReadOnlySpan<T> choices) => choices[Below(choices.Length)];

    /// <summary>White noise from -1 to 1.</summary>
    public float Noise() => Next() * 2 - 1;

    /// <summary>A random error around zero, more often small than large, like a human one.</summary>
    public float Jitter(float max) => (Next() + Next() - 1) * max;

    // Neighbouring seeds must not give neighbouring first values; zero would lock the generator.
    static uint Scramble(uint value)
    {
        value = (value ^ 61) ^ (value >> 16);
        value *= 9;
        value ^= value >> 4;
        value *= 0x27D4EB2D;
        value ^= value >> 15;
        return value == 0 ? 0x9E3779B9 : value;
    }
}
