namespace Morvesk.Platform;

public static class RandomRange
{
    const int Steps = 1 << 24;

    /// <summary>A random number with both ends included, unlike the whole numbers of <see cref="Random.Next(int, int)"/>.</summary>
    public static float Between(this Random random, float from, float to) =>
        from + (to - from) * (random.Next(Steps + 1) / (float)Steps);
}
