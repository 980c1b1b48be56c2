namespace Morvesk;

/// <summary>The soldier types of cards.</summary>
public static class SoldierKind
{
    public const int Leader = 1;

    /// <summary>Strikes first against <see cref="Cavalry"/> and <see cref="MountedArchers"/>.</summary>
    public const int Spears = 101;

    public const int Infantry = 201;

    /// <summary>May act in the turn it is played, falls back after an undecided fight, and always breaks through.</summary>
    public const int Cavalry = 301;

    /// <summary>Like <see cref="Cavalry"/>, but can also move and then shoot, and can't act in the turn it is played.</summary>
    public const int MountedArchers = 401;

    public const int Archers = 501;
    public const int SiegeEngine = 601;

    /// <summary>Treasures are played, but never placed on a cell.</summary>
    public const int Treasure = 9999;

    /// <summary>The types of all units except leaders.</summary>
    public static readonly int[] UnitTypes = [Spears, Infantry, Cavalry, MountedArchers, Archers, SiegeEngine];

    public static bool IsMounted(int type) => type is Cavalry or MountedArchers;

    public static bool IsTreasure(int type) => type is 9998 or Treasure;
}
