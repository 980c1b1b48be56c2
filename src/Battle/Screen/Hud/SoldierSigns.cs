using staticdata;

namespace Morvesk;

static class SoldierSigns
{
    /// <summary>The icon of a card's soldier type.</summary>
    public static string SoldierSign(this Card card) => Of(card.attribute);

    /// <summary>The same icon on a disc in the side's colour.</summary>
    public static string Badge(int type, bool isOwn) => $"kind-{(isOwn ? "own" : "other")}-{Of(type)}@32";

    public static string Of(int type) => type switch
    {
        Soldier.Spears => "spear",
        Soldier.Infantry => "infantry",
        Soldier.Cavalry => "cavalry",
        Soldier.MountedArchers => "horse-archer",
        Soldier.Archers => "archer",
        Soldier.Engine => "siege",
        Soldier.Treasure => "treasure",
        _ => "leader",
    };
}
