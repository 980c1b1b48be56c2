using System.Diagnostics;
using Morvesk.Platform;

namespace Morvesk.Benchmarks;

/// <summary>Watches a window for some seconds.</summary>
static class Frames
{
    /// <returns>What each frame took, in milliseconds from its beginning to that of the next.</returns>
    public static async Task<List<double>> Measure(double seconds)
    {
        // Large enough from the start: while it grew, it would leave garbage.
        var times = new List<double>(capacity: (int)(seconds * 5000));
        await Wait.NextFrame;
        var start = Stopwatch.GetTimestamp();
        for (var last = start; Stopwatch.GetElapsedTime(start, last).TotalSeconds < seconds;)
        {
            await Wait.NextFrame;
            var now = Stopwatch.GetTimestamp();
            times.Add(Stopwatch.GetElapsedTime(last, now).TotalMilliseconds);
            last = now;
        }
        return times;
    }

    /// <summary>The same while the window shows nothing, to compare with.</summary>
    public static async Task<List<double>> MeasureEmpty(Stage stage, double seconds)
    {
        stage.Root.Active = stage.Surround.Active = false;
        // Otherwise a show that cannot go on would be late.
        stage.Clock.Scale = 0;
        var times = await Measure(seconds);
        stage.Clock.Scale = 1;
        stage.Root.Active = stage.Surround.Active = true;
        return times;
    }

    /// <summary>Compares what is shown with an empty window, a second of each in turn.</summary>
    public static async Task<string> CompareWithEmpty(Stage stage, int rounds)
    {
        stage.FrameRate = 0;
        var (full, empty) = (new List<double>(), new List<double>());
        for (var round = 0; round < rounds; round++)
        {
            full.AddRange(await Measure(seconds: 1));
            empty.AddRange(await MeasureEmpty(stage, seconds: 1));
        }
        return $"{Describe(full)}; an empty window: {Describe(empty)}; {full.Median() / empty.Median():0.0} times as long; "
            + $"at 60 frames a second {await MeasureWork(stage, seconds: 5):0.0} ms of work for each, on all cores together";
    }

    /// <summary>
    /// Not everything is drawn in every frame, and the more frames there are in a second, the cheaper they look. So this is what one costs
    /// a player who has chosen the smoother picture.
    /// </summary>
    static async Task<double> MeasureWork(Stage stage, double seconds)
    {
        stage.FrameRate = 60;
        var before = Environment.CpuUsage.TotalTime;
        var frames = await Measure(seconds);
        var work = Environment.CpuUsage.TotalTime - before;
        stage.FrameRate = 0;
        return work.TotalMilliseconds / frames.Count;
    }

    public static double Median(this IReadOnlyCollection<double> values) => values.Order().ElementAt(values.Count / 2);

    static string Describe(List<double> frames) => $"{frames.Median():0.0} ms a frame, the quickest {frames.Min():0.0} ms";
}
