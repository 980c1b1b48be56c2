namespace Morvesk;

/// <summary>The hints about the best card before the packs are dealt. A hint may be missing, but never promises too much.</summary>
/// <param name="IsLampGolden">A golden lamp: better than a common card.</param>
/// <param name="IsWheelGolden">A golden wheel: at least a rare card.</param>
/// <param name="IsBeastColoured">A beast that leaps out in full colour: an epic card.</param>
readonly record struct PackSigns(bool IsLampGolden, bool IsWheelGolden, bool IsBeastColoured)
{
    // By the best rarity: the chance of each combination, in percent.
    static readonly (int Weight, PackSigns Signs)[][] hintChances =
    [
        [(100, default)],
        [(30, default), (70, new(true, false, false))],
        [(5, default), (5, new(true, false, false)), (20, new(false, true, false)), (70, new(true, true, false))],
        [
            (5, default), (5, new(true, false, false)), (5, new(false, true, false)), (5, new(true, true, false)), (10, new(false, false, true)), (20, new(false, true, true)),
            (50, new(true, true, true)),
        ],
    ];

    /// <param name="maxRate">The best rarity, from 1. For any other value there are no hints.</param>
    /// <param name="r">Random, from 0 to 99.</param>
    public static PackSigns SetKakuhenRate(int maxRate, int r)
    {
        var sum = 0;
        foreach (var (weight, signs) in hintChances.ElementAtOrDefault(maxRate - 1) ?? [])
        {
            sum += weight;
            if (r < sum)
                return signs;
        }
        return default;
    }
}
