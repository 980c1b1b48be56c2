namespace Morvesk;

/// <summary>The number of soldiers behind a general, which depends on the unit's health, and how many survive a blow.</summary>
/// <param name="Soldiers">Without the general.</param>
/// <param name="Standing">How many figures survive the blow, counted from the general; the others fall.</param>
readonly record struct TroopSize(int Soldiers, double Standing)
{
    /// <summary>The number of extra soldiers in every troop, and of figures that always survive a blow.</summary>
    const int UNIT_GUARD = 2;

    /// <summary>For each kind of troop, how many soldiers share the health printed on the card. More health adds none.</summary>
    static readonly int[] MaxBaseSoldiers = [7, 6, 4, 1, 5, 1];

    /// <param name="kind">Kind of troop, from 1 to 6.</param>
    /// <param name="printed">The health printed on the card.</param>
    public static TroopSize Of(int kind, int printed, int healthBefore, int damage)
    {
        var maxBaseSoldiers = MaxBaseSoldiers[kind - 1];
        var healthPerSoldier = Math.Floor((double)printed / maxBaseSoldiers * 10) / 10;
        var soldiers = (int)Math.Min(maxBaseSoldiers, Math.Floor(healthBefore / healthPerSoldier));
        return new(soldiers + UNIT_GUARD, damage > 0 ? Math.Max(0, (healthBefore - damage) / healthPerSoldier) + UNIT_GUARD : double.PositiveInfinity);
    }
}
