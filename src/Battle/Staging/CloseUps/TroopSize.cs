namespace Morvesk;

/// <summary>How many soldiers stand behind a general, by the health of his unit, and how many are left after a blow.</summary>
/// <param name="Soldiers">The general is not counted.</param>
/// <param name="Standing">The first so many figures outlive the blow, the general among them; the others fall.</param>
readonly record struct TroopSize(int Soldiers, double Standing)
{
    /// <summary>So many come with every troop, and so many always outlive a blow.</summary>
    const int UNIT_GUARD = 2;

    /// <summary>By the kind of troop: into how many soldiers its health is cut, which is also the most there are.</summary>
    static readonly int[] Cuts = [7, 6, 4, 1, 5, 1];

    /// <param name="kind">From 1 to 6.</param>
    /// <param name="printed">The health that stands on the card.</param>
    public static TroopSize Of(int kind, int printed, int before, int loss)
    {
        var cut = Cuts[kind - 1];
        var each = Math.Floor((double)printed / cut * 10) / 10;
        var soldiers = (int)Math.Min(cut, Math.Floor(before / each));
        return new(soldiers + UNIT_GUARD, loss > 0 ? Math.Max(0, (before - loss) / each) + UNIT_GUARD : double.PositiveInfinity);
    }
}
