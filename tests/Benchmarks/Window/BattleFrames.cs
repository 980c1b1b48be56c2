using Morvesk.Desktop;
using Morvesk.Gallery;
using Morvesk.Platform;

namespace Morvesk.Benchmarks;

/// <summary>
/// The second launch of a player who goes to a free battle: how long that takes, what it holds in memory, and what
/// a frame costs when the board is crowded.
/// </summary>
static class BattleFrames
{
    const int Rounds = 10, Turns = 8;

    /// <summary>Which of the fields has the most rain.</summary>
    const int Storm = 10;

    /// <summary>At this speed a battle takes less than a minute.</summary>
    const int FastForward = 20;

    static readonly string GamePath = Path.GetFullPath("../../Desktop/release/Morvesk.Desktop", AppContext.BaseDirectory);

    static readonly Tour ToVersus = new("to the battles",
        "size 640x1136", "wait Button_Start within 60", "tap Button_Start", "wait \"The battle is over\"", "tap Button_C", // the last one was closed in the middle
        "wait SceneHome", "tap Button_Multi", "pause 0.5");

    static readonly Tour ToBattle = new("to a battle",
        "tap Button_Freebattle", "tap Button_Deck_10001", "tap SceneSelectLeader/Button_Accept", "tap SceneSelectBoard/Button_Ok",
        "clock", "tap SceneSelectBoardConfirm/Button_Accept", "wait SceneGame within 60", "time From the tap to the board");

    /// <summary>Twenty units, and a full hand.</summary>
    static readonly string CrowdFile = Path.Combine(AppContext.BaseDirectory, "Situations", "crowd.txt");

    public static Task<int> Run(DirectoryInfo data)
    {
        // Another build paints its own pictures.
        Memory.Run(data.CreateSubdirectory("memory"));
        return Open(data.CreateSubdirectory("frames"), MeasureFrames);
    }

    /// <summary>Whether battles leave anything behind: memory after the last one must be that after the second.</summary>
    public static Task<int> MeasureMemory(DirectoryInfo data, int battles) => Open(data, async stage =>
    {
        for (var battle = 1; battle <= battles; battle++)
        {
            await Play(stage, () => stage.Instance<SceneManager>().GetCurrentScene()?.SceneID == SceneName.SceneGameResult);
            stage.Clock.Scale = 1;
            stage.Instance<SceneManager>().GoHome(PartsMenu.PARTSMENUTYPE.MULTI);
            await Wait.Seconds(3);
            Console.WriteLine($"after battle {battle}: {await Memory.Describe(stage)}");
        }
        return $"{battles} battles";
    });

    static async Task<string> MeasureFrames(Stage stage)
    {
        await Play(stage, () => stage.Get<GameManager>().game.data.currentTurn >= Turns);
        stage.Clock.Scale = 1;
        ScenarioBattle.Open(stage, File.ReadAllText(CrowdFile));
        await Wait.Seconds(5);
        var battle = $"battle with {stage.Get<GameManager>().GetUnitsOnField().Count()} units: {await Frames.CompareWithEmpty(stage, Rounds)}";
        OpenFights(stage);
        await Wait.Seconds(5);
        return $"{battle}\nclose-up with 20 figures in a storm: {await Frames.CompareWithEmpty(stage, Rounds)}";
    }

    /// <summary>Two full troops, one fight after the other.</summary>
    static void OpenFights(Stage stage)
    {
        stage.Scenes.Define(nameof(CloseUpScene), static node => new CloseUpScene(node));
        stage.Instance<SceneManager>().SetScene(nameof(CloseUpScene), new CloseUpScene.Demo(static async scene =>
        {
            while (true)
                await scene.Fight(isOwnAttack: true, "Xiang Yu", "Liu Bang", damage: 1, counterDamage: 1, isRanged: false);
        }, FieldNumber: Storm));
    }

    static async Task<int> Open(DirectoryInfo data, Func<Stage, Task<string>> measure)
    {
        Starts.Play(GamePath, "tests/Benchmarks/Window/battle.tour", data);
        await using var launch = new Launch();
        return MeasuredGame.Open(data, launch.Open, ToVersus, measure, launch.Prepare);
    }

    /// <summary>Lets the computer play both sides.</summary>
    static async Task Play(Stage stage, Func<bool> condition)
    {
        await ToBattle.Play(stage, "");
        _ = new AutomaticPlayer(stage.Instance<SceneManager>().GetCurrentScene()!.Node);
        stage.Clock.Scale = FastForward;
        await Wait.Until(condition);
    }
}
