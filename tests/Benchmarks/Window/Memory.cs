using System.Diagnostics;
using Morvesk.Platform;

namespace Morvesk.Benchmarks;

/// <summary>
/// What the game holds, its own server included. The goal is 210 MB of its own in a battle. The rest are files that the machine maps, most of all
/// where it draws without a graphics card.
/// </summary>
static class Memory
{
    /// <summary>As players have it: compiled ahead, with all pictures painted.</summary>
    public static int Run(DirectoryInfo data)
    {
        // The first launch builds the game, makes the player and paints the pictures.
        Starts.Play("./play", "tests/Benchmarks/Window/battle.tour", data);
        Starts.Play(Starts.GamePath, "tests/Benchmarks/Window/memory.tour", data, Report);
        return 0;

        // At each of these steps the tour waits for an answer.
        static void Report(Process game, string step)
        {
            Console.WriteLine($"{step}: {DescribeProcess($"{game.Id}")}");
            game.StandardInput.WriteLine();
        }
    }

    /// <summary>Of this process. What a full collection frees was held by things that nobody has disposed of.</summary>
    public static async Task<string> Describe(Stage stage)
    {
        var before = DescribeNow();
        GC.Collect(2, GCCollectionMode.Aggressive, true, true);
        GC.WaitForPendingFinalizers();
        await Wait.Seconds(1);
        var (pixels, textures) = stage.Assets.PictureBytes;
        return $"{before}\nafter a full collection: {DescribeNow()}\npictures: {pixels / 1e6:0} MB of pixels, {textures / 1e6:0} MB of textures";
    }

    static string DescribeNow() =>
        $"{DescribeProcess("self")}; the collector holds {GC.GetGCMemoryInfo().TotalCommittedBytes / 1e6:0}, {GC.GetTotalMemory(false) / 1e6:0} in use";

    static string DescribeProcess(string process)
    {
        var sizes = File.ReadLines($"/proc/{process}/smaps_rollup").Skip(1)
            .Select(line => line.Split(':')).ToDictionary(line => line[0], line => ToMegabytes(line[1]));
        return $"{sizes["Anonymous"]:0} MB of its own, {sizes["Rss"]:0} with mapped files";
    }

    static double ToMegabytes(string kilobytes) => double.Parse(kilobytes.Trim().Split(' ')[0]) * 1024 / 1e6;
}
