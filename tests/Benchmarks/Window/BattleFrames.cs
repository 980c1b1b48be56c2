using Morvesk.Gallery;
using Morvesk.Platform;

namespace Morvesk.Benchmarks;

/// <summary>What a frame of a battle costs that the computer plays against itself, and what it holds in memory.</summary>
static class BattleFrames
{
    const int Rounds = 10;
    const string ToBattle = "tests/Benchmarks/Window/battle.tour";

    static readonly string Gallery = Path.GetFullPath("../../Gallery/release/Morvesk.Gallery", AppContext.BaseDirectory);

    public static int Run(DirectoryInfo data)
    {
        // The first battle paints the pictures.
        Starts.Play(Gallery, ToBattle, data);
        return MeasuredGame.Open(data, static (stage, _) => SceneGallery.Open(stage), new Tour(ToBattle, File.ReadLines(ToBattle)), Measure);
    }

    static async Task<string> Measure(Stage stage)
    {
        var memory = await Memory.Tell();
        return $"battle: {await Frames.Compare(stage, Rounds)}\nwithout a server: {memory}";
    }
}
