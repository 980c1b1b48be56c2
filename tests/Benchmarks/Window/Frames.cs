using System.Diagnostics;
using Morvesk.Platform;

namespace Morvesk.Benchmarks;

/// <summary>Watches a window for some seconds.</summary>
static class Frames
{
    /// <returns>What each frame took, in milliseconds from its beginning to that of the next.</returns>
    public static async Task<List<double>> Watch(double seconds)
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
    public static async Task<List<double>> WatchEmpty(Stage stage, double seconds)
    {
        stage.Root.Active = stage.Surround.Active = false;
        var times = await Watch(seconds);
        stage.Root.Active = stage.Surround.Active = true;
        return times;
    }

    public static double Median(this IReadOnlyCollection<double> values) => values.Order().ElementAt(values.Count / 2);
}
