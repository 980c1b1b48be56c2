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
        Starts.Play(Starts.Game, "tests/Benchmarks/Window/memory.tour", data, Look);
        return 0;

        // At each of these places the tour waits for an answer.
        static void Look(Process game, string place)
        {
            Console.WriteLine($"{place}: {Of($"{game.Id}")}");
            game.StandardInput.WriteLine();
        }
    }

    /// <summary>Of this process. What a full collection frees was held by things that nobody has disposed of.</summary>
    public static async Task<string> Tell(Stage stage)
    {
        var before = Now();
        GC.Collect(2, GCCollectionMode.Aggressive, true, true);
        GC.WaitForPendingFinalizers();
        await Wait.Seconds(1);
        var (pixels, textures) = stage.Assets.PictureBytes;
        return $"{before}\nafter a full collection: {Now()}\npictures: {pixels / 1e6:0} MB of pixels, {textures / 1e6:0} MB of textures";
    }

    static string Now() =>
        $"{Of("self")}; the collector holds {GC.GetGCMemoryInfo().TotalCommittedBytes / 1e6:0}, {GC.GetTotalMemory(false) / 1e6:0} in use";

    static string Of(string process)
    {
        var kernel = File.ReadLines($"/proc/{process}/smaps_rollup").Skip(1)
            .Select(line => line.Split(':')).ToDictionary(line => line[0], line => Megabytes(line[1]));
        return $"{kernel["Anonymous"]:0} MB of its own, {kernel["Rss"]:0} with mapped files";
    }

    static double Megabytes(string kilobytes) => double.Parse(kilobytes.Trim().Split(' ')[0]) * 1024 / 1e6;
}
