using Morvesk.Desktop;
using Morvesk.Platform;

namespace Morvesk.Benchmarks;

/// <summary>What the game holds on the home screen, for a player who was here before.</summary>
static class Memory
{
    static readonly Tour ToHome = new("to home", "size 640x1136", "wait Button_Start within 60", "tap Button_Start", "wait SceneHome within 30", "pause 5");

    public static async Task<int> Run(DirectoryInfo data)
    {
        // The first launch makes the player, and paints the pictures.
        Starts.Play("./play", "tours/launch.tour", data);
        await using var launch = new Launch();
        return MeasuredGame.Open(data, launch.Open, ToHome, static async stage => $"home: {await Tell(stage)}", launch.Prepare);
    }

    /// <summary>What a full collection frees was held by things that nobody has disposed of.</summary>
    public static async Task<string> Tell(Stage stage)
    {
        var before = Now();
        GC.Collect(2, GCCollectionMode.Aggressive, true, true);
        GC.WaitForPendingFinalizers();
        await Wait.Seconds(1);
        var (pixels, textures) = stage.Assets.PictureBytes;
        return $"{before}\nafter a full collection: {Now()}\npictures: {pixels / 1e6:0} MB of pixels, {textures / 1e6:0} MB of textures";
    }

    static string Now()
    {
        var kernel = File.ReadLines("/proc/self/smaps_rollup").Skip(1).Select(line => line.Split(':')).ToDictionary(line => line[0], line => Megabytes(line[1]));
        var collector = GC.GetGCMemoryInfo();
        return $"{kernel["Rss"]:0} MB resident, {kernel["Anonymous"]:0} of them the program's own; "
            + $"the collector holds {collector.TotalCommittedBytes / 1e6:0}, {GC.GetTotalMemory(false) / 1e6:0} in use";
    }

    static double Megabytes(string kilobytes) => double.Parse(kilobytes.Trim().Split(' ')[0]) * 1024 / 1e6;
}
