using staticdata;

namespace Morvesk.Content.Story;

/// <summary>The backdrops of scenes: named places and battlefields.</summary>
static class Backdrops
{
    /// <summary>The stage of Old Tao, the puppeteer.</summary>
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
        ["here"] = "", // in front of whatever screen is open
    };

    public static IEnumerable<string> PlaceNames => Places.Keys;

    /// <returns>The name of a picture, empty for "here"; null if there is no such place.</returns>
    public static string? Find(DATAPOOL data, string place) =>
        Places.GetValueOrDefault(place) ?? (Array.Find(data.sd_Stage, stage => stage.name == place) is { } field ? $"scenery_{field.gra_id}" : null);
}
