using static Morvesk.PartsMenu;

namespace Morvesk;

public static class MissionParts
{
    /// <summary>The tabs of the mission screen, in their order.</summary>
    public enum MissionType
    {
        Default = 0,
        Daily = 0,
        Achievement = 1,
        TotalBP = 2,
        EventBP = 3,
    }

    /// <param name="type">The tab to open first.</param>
    /// <param name="menu">The entry to highlight in the menu.</param>
    public sealed record MISSIONPARAMS(MissionType type, PARTSMENUTYPE menu);
}
