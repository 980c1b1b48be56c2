using staticdata;

namespace Morvesk.Content.Story;

/// <summary>What hangs behind a scene: a place by its name, or a battlefield.</summary>
static class Backdrops
{
    /// <summary>Where Old Tao plays.</summary>
    public const string Theatre = "title-stage";

    static readonly Dictionary<string, string> Places = new()
    {
        ["theatre"] = Theatre,
        ["camp"] = "ground-camp",
        ["camp in the rain"] = "ground-rain",
        ["camp in the morning"] = "ground-morning",
        ["garden"] = "ground-garden",
        ["court"] = "ground-court",
        ["river"] = "ground-river",
        ["room"] = "ground-study",
        ["market"] = "ground-market",
        ["gate"] = "ground-gate",
        ["tent"] = "ground-tent",
        ["feast"] = "ground-feast",
        ["road by night"] = "ground-road",
        ["here"] = "", // before whatever screen is open
    };

    public static IEnumerable<string> Names => Places.Keys;

    /// <returns>The name of a picture; none if there is no such place.</returns>
    public static string? Find(DATAPOOL data, string place) =>
        Places.GetValueOrDefault(place) ?? (Array.Find(data.sd_Stage, stage => stage.name == place) is { } field ? $"scenery_{field.gra_id}" : null);
}
