namespace Morvesk.Content.Data.Writing;

/// <summary>
/// The vocabulary for defining cards: <c>Unit(…).When(Played, Damage(2).To(AllEnemies))</c>. A card file imports it
/// with <c>using static</c>.
/// </summary>
public static partial class Words
{
    public const int Spears = SoldierKind.Spears, Infantry = SoldierKind.Infantry, Cavalry = SoldierKind.Cavalry, MountedArchers = SoldierKind.MountedArchers,
        Archers = SoldierKind.Archers, Engine = SoldierKind.SiegeEngine;

    public const CardRarity Common = CardRarity.Common, Uncommon = CardRarity.Uncommon, Rare = CardRarity.Rare, Epic = CardRarity.Epic;

    /// <summary>All but leaders. For effects that would break the battle if they hit a leader.</summary>
    public static readonly Troops Units = new(2, "unit", "units", Spears, Infantry, Cavalry, MountedArchers, Archers, Engine);

    public static readonly Troops Riders = new(3, "rider", "riders", Cavalry, MountedArchers);
    public static readonly Troops Spearmen = new(5, "spearman", "spearmen", Spears);
    public static readonly Troops SpearmenAndInfantry = new(6, "spearman or infantry unit", "spearmen and infantry units", Spears, Infantry);
    public static readonly Troops Engines = new(7, "siege engine", "siege engines", Engine);
    public static readonly Troops FootArchers = new(8, "foot archer", "foot archers", Archers);
    public static readonly Troops CavalryUnits = new(9, "cavalry unit", "cavalry units", Cavalry);
    public static readonly Troops Swordsmen = new(10, "infantry unit", "infantry units", Infantry);

    public static readonly IReadOnlyList<Troops> AllTroops = [Units, Riders, Spearmen, SpearmenAndInfantry, Engines, FootArchers, CavalryUnits, Swordsmen];
}
