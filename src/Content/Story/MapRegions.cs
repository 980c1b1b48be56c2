using staticdata;

namespace Morvesk.Content.Story;

/// <summary>Names written across the land when all of it can be seen.</summary>
static class MapRegions
{
    public static readonly StoryMap[] All =
    [
        .. new (string Name, int X, int Y)[]
        {
            ("Qin", -760, 200), ("Zhao", -10, 500), ("Qi", 520, 200), ("Chu", 160, -440), ("Shu", -1010, -560), ("Wu", 760, -680), ("Yellow River", -560, 880), ("Long River", -620, -860),
        }.Select((land, index) => new StoryMap { ID = index + 1, gra_id = land.Name, posx = land.X, posy = land.Y }),
    ];
}
