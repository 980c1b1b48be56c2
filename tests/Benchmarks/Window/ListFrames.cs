using Morvesk.Gallery;
using Morvesk.Platform;

namespace Morvesk.Benchmarks;

/// <summary>Scrolls through all 5,000 rows of a list. The goal is no garbage collection above generation 0, and no stutter.</summary>
static class ListFrames
{
    const double Seconds = 10;

    static readonly Tour ToScrollList = new("to the list", "size 640x1136", "wait \"General 1\"", "save list");

    public static int Run(DirectoryInfo data) =>
        MeasuredGame.Open(data, static (stage, _) => SceneGallery.Open(stage, "ScrollController"), ToScrollList, Measure);

    static async Task<string> Measure(Stage stage)
    {
        // The home screen does so too, before any list can be opened.
        GC.Collect();
        var list = stage.Root.GetAllInChildren<ScrollView>().First();
        var (all, old) = (GC.CollectionCount(0), GC.CollectionCount(1));
        _ = stage.Run(() => ScrollDown(list));
        var frames = await Frames.Measure(Seconds);
        (all, old) = (GC.CollectionCount(0) - all, GC.CollectionCount(1) - old);
        var empty = await Frames.MeasureEmpty(stage, Seconds);
        return $"list: {frames.Median():0.0} ms a frame, the longest {frames.Max():0.0} ms, an empty window's longest {empty.Max():0.0} ms; "
            + $"{all} garbage collections, {old} of them above generation 0";
    }

    static async Task ScrollDown(ScrollView list)
    {
        var clock = list.Stage.Clock;
        for (var start = clock.RealNow; list.FractionFromBottom > 0;)
        {
            await Wait.NextFrame;
            list.FractionFromBottom = (float)(1 - (clock.RealNow - start) / Seconds);
        }
    }
}
