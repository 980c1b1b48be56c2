using System.Diagnostics;
using Morvesk.Desktop;
using Morvesk.Platform;

namespace Morvesk.Benchmarks;

/// <summary>What a frame of the stories costs, on the land and in a scene, and how long the player waits for what is said.</summary>
static class StoryFrames
{
    const int Rounds = 10;

    const string TourFile = "tests/Benchmarks/Window/story.tour";

    /// <summary>Xiang Yu, Liu Bang and Fan Zeng at one table.</summary>
    const string ThreeFigureScene = "1030-1";

    static readonly Tour ToScene = new("to a scene", "tap BUTTON_STAGE-1020-1");

    public static async Task<int> Run(DirectoryInfo data)
    {
        await using var launch = new Launch();
        return MeasuredGame.Open(data, launch.Open, new(TourFile, File.ReadLines(TourFile), GameTourCommands.All), Measure, launch.Prepare);
    }

    static async Task<string> Measure(Stage stage)
    {
        var settings = stage.LocalStore.GetSetting();
        settings.automessage = 0; // no line may advance automatically
        stage.LocalStore.SetSetting(settings);
        var land = await Frames.CompareWithEmpty(stage, Rounds);

        var screens = stage.Instance<SceneManager>();
        await screens.AddSceneCoroutine(SceneName.SceneAdventure, new AdvParts(ThreeFigureScene, null, null, issingle: false, maskalpha: 0.4f));
        // As when the story opens it.
        var story = stage.Root.GetAllInChildren<SceneStory>().First();
        story.IsCovered = true;
        await Wait.Seconds(5);
        var scene = await Frames.CompareWithEmpty(stage, Rounds);
        story.IsCovered = false;
        screens.RemoveScene(SceneName.SceneAdventure);
        stage.FrameRate = 60;
        await Wait.Seconds(1);

        await ToScene.Play(stage, "");
        var first = await MeasureFirstLetter(stage);
        var next = await MeasureNextLetters(stage);
        return $"""
            story screen: {land}
            scene with three figures: {scene}
            from the end of the march to the first letter: {first:0.00} s
            from a tap to the next line: {next.Median():0.00} s, the slowest {next.Max():0.00} s
            """;
    }

    static async Task<double> MeasureFirstLetter(Stage stage)
    {
        var army = stage.Root.GetAllInChildren<StoryArmy>().First().Node;
        var (position, arrival) = (army.LocalPosition, Stopwatch.GetTimestamp());
        await Wait.Until(() =>
        {
            if (army.LocalPosition != position)
                (position, arrival) = (army.LocalPosition, Stopwatch.GetTimestamp());
            return IsSpeaking(stage);
        });
        return Stopwatch.GetElapsedTime(arrival).TotalSeconds;
    }

    /// <summary>Taps through the whole scene.</summary>
    static async Task<List<double>> MeasureNextLetters(Stage stage)
    {
        var times = new List<double>();
        var player = stage.Root.GetAllInChildren<AdventurePlayer>().First();
        while (true)
        {
            await Wait.Seconds(1);
            player.Advance(); // shows the whole line
            await Wait.Seconds(1);
            var tap = Stopwatch.GetTimestamp();
            player.Advance();
            await Wait.NextFrame;
            await Wait.Until(() => player.AdvCompleteCheck() || IsSpeaking(stage));
            if (player.AdvCompleteCheck())
                return times;
            times.Add(Stopwatch.GetElapsedTime(tap).TotalSeconds);
        }
    }

    static bool IsSpeaking(Stage stage) =>
        stage.Root.GetAllInChildren<AdventureStage>().FirstOrDefault() is { Line: { Value.Length: > 0, MaxVisibleLength: > 0 } };
}
