namespace Morvesk;

/// <summary>What the stage tells of the best card before the packs are dealt. Signs may be missing, but they never lie.</summary>
/// <param name="Lamp">It shines golden: something better than a common card.</param>
/// <param name="Wheel">It is golden: at least a rare card.</param>
/// <param name="Beast">It leaps out in all its colours: an epic card.</param>
readonly record struct PackSigns(bool Lamp, bool Wheel, bool Beast)
{
    // By the best rarity: the share in a hundred of each mixture.
    static readonly (int Weight, PackSigns Signs)[][] kakuhenPattern =
    [
        [(100, default)],
        [(30, default), (70, new(true, false, false))],
        [(5, default), (5, new(true, false, false)), (20, new(false, true, false)), (70, new(true, true, false))],
        [
            (5, default), (5, new(true, false, false)), (5, new(false, true, false)), (5, new(true, true, false)), (10, new(false, false, true)), (20, new(false, true, true)),
            (50, new(true, true, true)),
        ],
    ];

    /// <param name="maxRate">The best rarity, from 1. Any other one tells nothing.</param>
    /// <param name="r">From 0 to 99.</param>
    public static PackSigns SetKakuhenRate(int maxRate, int r)
    {
        var sum = 0;
        foreach (var (weight, signs) in kakuhenPattern.ElementAtOrDefault(maxRate - 1) ?? [])
        {
            sum += weight;
            if (r < sum)
                return signs;
        }
        return default;
    }
}
