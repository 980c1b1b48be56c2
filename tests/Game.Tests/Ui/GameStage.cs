using Morvesk.Content.Data;

namespace Morvesk.Tests;

/// <summary>
/// The game on a stage without a window, with its own master data. Besides what every test stage can do, it opens screens and reads
/// what the player sees and hears.
/// </summary>
public static class GameStage
{
    static readonly Lazy<DATAPOOL> MasterData = new(ReadMasterData);

    /// <param name="change">Gives this test other master data than the game has. It replaces tables: their rows belong to all tests.</param>
    /// <param name="allowErrors">Whether the test expects errors in the log, which otherwise make it fail.</param>
    public static TestStage Start(Action<DATAPOOL>? change = null, bool allowErrors = false)
    {
        var data = new DATAPOOL();
        foreach (var table in typeof(DATAPOOL).GetFields())
            table.SetValue(data, table.GetValue(MasterData.Value));
        change?.Invoke(data);

        var test = new TestStage { AllowsErrors = allowErrors };
        test.Stage.Register<IStaticDataPool>(new StaticDataPool(data));
        test.Stage.Assets.Source = new SketchedArt(data);
        GameManagers.Create(test.Stage);
        _ = new ButtonNameChecker(test.Root);
        return test;
    }

    extension(TestStage test)
    {
        public SceneManager SceneManager => test.Stage.Instance<SceneManager>();

        public DialogManager DialogManager => test.Stage.Instance<DialogManager>();

        /// <summary>The screen on top.</summary>
        public SceneBase? Screen => test.SceneManager.GetCurrentScene();

        /// <summary>Puts another screen in the place of a real one.</summary>
        public void Define(string sceneid, Func<Node, SceneBase> build) => test.Stage.Scenes.Define(sceneid, build);

        /// <summary>Changes to a screen and waits until it takes input.</summary>
        public void SetScene(string sceneid, object? argument = null)
        {
            test.SceneManager.SetScene(sceneid, argument);
            test.WaitFor(sceneid);
        }

        /// <summary>Opens a screen over the others and waits until it takes input.</summary>
        public void AddScene(string sceneid, object? argument = null)
        {
            test.SceneManager.AddScene(sceneid, argument);
            test.WaitFor(sceneid);
        }

        /// <summary>Waits until a screen, or a tab of it, is on top and takes input.</summary>
        public void WaitFor(string sceneid) => test.RunUntil(() =>
        {
            // Pictures come from other threads, and the game's clock must not run on meanwhile.
            if (test.Stage.Assets.IsLoading)
                Thread.Sleep(1);
            return test.Screen is { IsCompleteInitialize: true } screen && !test.SceneManager.isLock()
                && (screen.SceneID == sceneid || screen.Node.Parent?.Name == sceneid);
        });

        /// <summary>Waits for the dialog.</summary>
        public void WaitForDialog() => test.RunUntil(() => test.Root.Find("DIALOG")!.Get<SceneBase>() is { IsCompleteInitialize: true, IsActive: true });

        /// <summary>Waits for the dialog and taps one of its buttons, such as "Button_R".</summary>
        public void AnswerDialog(string button)
        {
            test.WaitForDialog();
            test.Tap(button);
        }

        /// <summary>Everything that can be read now, in drawing order.</summary>
        public IEnumerable<string> Texts =>
            test.Root.GetAllInChildren<Text>().Where(text => text.IsActive && text.Value.Length > 0).Select(text => text.Value);

        /// <summary>What the player has heard so far, by the numbers of the sound tables: "effect 2007", "music 10000".</summary>
        public IEnumerable<string> Sounds =>
            from entry in test.Journal
            where entry.Kind == "sound"
            let words = entry.Text.Split(' ')
            select $"{words[0]} {words[^1]}";

        /// <summary>The scenes that were loaded so far.</summary>
        public IEnumerable<string> SceneHistory => test.Journal.Where(entry => entry.Kind == "scene").Select(entry => entry.Text);
    }

    static DATAPOOL ReadMasterData()
    {
        // A copy, since tests with a server of their own share the records of the game.
        var data = MasterFile.FromJson(MasterFile.ToJson(GameData.Build()));
        // Several sounds share a cue, but a test wants to know which one was meant.
        foreach (var effect in data.sd_Se)
            effect.cueid = effect.ID;
        foreach (var music in data.sd_Bgm)
            music.cueid = music.ID;
        return data;
    }

    sealed record StaticDataPool(DATAPOOL SD) : IStaticDataPool;
}
