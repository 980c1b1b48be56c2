using staticdata;

namespace Morvesk;

static class SoldierSigns
{
    /// <summary>The card's soldier type as the names of pictures contain it.</summary>
    public static string GetSoldierTypeKey(this Card card) => GetTypeKey(card.attribute);

    /// <summary>The picture of a soldier type on a disc in the side's colour.</summary>
    public static string GetBadge(int type, bool isOwn) => $"kind-{(isOwn ? "own" : "other")}-{GetTypeKey(type)}@32";

    public static string GetTypeKey(int type) => type switch
    {
        Soldier.Spears => "spear",
        Soldier.Infantry => "infantry",
        Soldier.Cavalry => "cavalry",
        Soldier.MountedArchers => "horse-archer",
        Soldier.Archers => "archer",
        Soldier.SiegeEngine => "siege",
        Soldier.Treasure => "treasure",
        _ => "leader",
    };
}
