using staticdata;

namespace Morvesk;

static class SoldierSigns
{
    /// <summary>The card's soldier type as the names of pictures contain it.</summary>
    public static string GetSoldierTypeIconName(this Card card) => GetIconName(card.attribute);

    /// <summary>The picture of a soldier type on a disc in the side's colour.</summary>
    public static string GetBadge(int type, bool isOwn) => $"kind-{(isOwn ? "own" : "other")}-{GetIconName(type)}@32";

    public static string GetIconName(int type) => type switch
    {
        SoldierKind.Spears => "spear",
        SoldierKind.Infantry => "infantry",
        SoldierKind.Cavalry => "cavalry",
        SoldierKind.MountedArchers => "horse-archer",
        SoldierKind.Archers => "archer",
        SoldierKind.SiegeEngine => "siege",
        SoldierKind.Treasure => "treasure",
        _ => "leader",
    };
}
