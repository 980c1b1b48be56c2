using Morvesk.Desktop;
using Morvesk.Platform;

namespace Morvesk.Benchmarks;

/// <summary>What a frame of the home screen costs. The goal is three times that of an empty window.</summary>
static class HomeFrames
{
    const int Rounds = 10;

    internal static readonly Tour ToHome = new("to home",
        "size 640x1136", "wait Button_Start within 60", "tap Button_Start", "tap Button_R", "tap Button_Ok",
        "expect \"Part of the game still has to be downloaded.\"", "tap Button_R",
        "wait SceneLoginBonusNormal within 60", "tap SceneLoginBonusNormal/Button_Next", "tap SceneLoginBonusNormal/Button_Next",
        "wait SceneInformation", "tap SceneInformation/Button_Close", "gone SceneHomeLoginBonus", "save home");

    public static async Task<int> Run(DirectoryInfo data)
    {
        await using var launch = new Launch();
        return MeasuredGame.Open(data, launch.Open, ToHome, Measure, launch.Prepare);
    }

    static async Task<string> Measure(Stage stage) => $"home: {await Frames.CompareWithEmpty(stage, Rounds)}";
}
