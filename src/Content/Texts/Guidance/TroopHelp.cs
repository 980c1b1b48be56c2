using staticdata;

namespace Morvesk.Content.Texts.Guidance;

static class TroopHelp
{
    /// <summary>The soldiers' texts come from the data with their rules.</summary>
    public static HelpMenu CreateMenu(SoldierType[] types) => new("The troops",
        new("Soldiers", [.. types.Select(type => new HelpPage(type.name, type.description, GetPictureName(type.ID)))]),
        new("On the field",
            new("Sub-leaders", "Your sub-leader stands on the field from the start, near your leader."),
            new("Riders", "If a fight has no winner, riders end up directly in front of the enemy. Others stay where they stood."),
            new("Heroes", "Only one of each named warrior can stand on your side at a time.")));

    static string GetPictureName(int type) => type switch
    {
        SoldierKind.Leader => "icon-leader@160",
        SoldierKind.Spears => "icon-spear@160",
        SoldierKind.Infantry => "icon-infantry@160",
        SoldierKind.Cavalry => "icon-cavalry@160",
        SoldierKind.MountedArchers => "icon-horse-archer@160",
        SoldierKind.Archers => "icon-archer@160",
        SoldierKind.SiegeEngine => "icon-siege@160",
        _ => "icon-treasure@160",
    };
}
