using Morvesk.Gallery;
using Morvesk.Platform;

namespace Morvesk.Benchmarks;

/// <summary>
/// Ten epic cards that turn at the same moment: their frames may take six times as long as an empty window's. And opening after opening,
/// which must leave nothing behind: after the last one as many nodes as after the first, and at most 20 MB more.
/// </summary>
static class PackFrames
{
    const int Rare = 3, Epic = 4, Openings = 20;

    /// <summary>From the first pack that is lifted until the stars have faded.</summary>
    const double ShowSeconds = 3;

    static readonly Tour ToPacks = new("to the packs", "size 640x1136", "wait Button_Open");

    static readonly Tour ToCards = new("to the cards", "wait \"Drag it up into the wheel\"", "pause 0.5", "drag Orb by 0 200", "wait Pack_1", "pause 1");

    static readonly Tour TurnAll = new("all cards", "tap PullUpAll", "wait \"Tap to go on.\"");

    static readonly Tour ToResults = new("to the results",
        "wait \"Tap to go on.\"", "tap Touch", "wait SceneHomeShopPackResult", "tap SceneHomeShopPackResult/Button_Back", "wait Button_Open");

    public static int Run(DirectoryInfo data) =>
        MeasuredGame.Open(data, static (stage, _) => SceneGallery.Open(stage, "Packs"), ToPacks, Measure);

    static async Task<string> Measure(Stage stage)
    {
        var (full, empty) = (new List<double>(), new List<double>());
        for (var round = 0; round < 3; round++)
        {
            await Open(stage, Epic);
            (stage.Clock.Scale, stage.FrameRate) = (1, 0);
            foreach (var pack in stage.Root.DescendantsAndSelf().Select(static node => node.Get<PackResultObject>()).OfType<PackResultObject>())
                pack.PullUp();
            full.AddRange(await Frames.Measure(ShowSeconds));
            empty.AddRange(await Frames.MeasureEmpty(stage, seconds: 1));
            await Play(stage, ToResults);
        }

        var first = await MeasureLeftovers(stage, 1);
        var last = await MeasureLeftovers(stage, Openings - 1);
        return $"ten epic cards at once: {full.Median():0.0} ms a frame, the longest {full.Max():0.0} ms, {full.Median() / empty.Median():0.0} times an empty window's; "
            + $"{first.Nodes} nodes after an opening and {last.Nodes} after {Openings}, {last.Megabytes - first.Megabytes:0.0} MB more";
    }

    static async Task Open(Stage stage, int rarity)
    {
        PacksPage.Open(stage, Enumerable.Repeat(rarity, 10));
        await Play(stage, ToCards);
    }

    static async Task Play(Stage stage, Tour tour)
    {
        if (!await tour.Play(stage, Path.GetTempPath()))
            throw new InvalidOperationException("The packs did not open.");
    }

    /// <summary>What is there after some more openings.</summary>
    static async Task<(int Nodes, double Megabytes)> MeasureLeftovers(Stage stage, int openings)
    {
        for (var opening = 0; opening < openings; opening++)
        {
            stage.Clock.Scale = 4;
            await Open(stage, 1 + opening % Rare);
            await Play(stage, TurnAll);
            await Play(stage, ToResults);
        }
        GC.Collect(2, GCCollectionMode.Aggressive, true, true);
        GC.WaitForPendingFinalizers();
        // The home screen does so too. Their memory is given back a little later.
        stage.Assets.UnloadUnused();
        await Wait.RealSeconds(3);
        return (stage.Root.DescendantsAndSelf().Count(), Environment.WorkingSet / 1e6);
    }
}
