using Lib;

namespace Morvesk.Tests;

/// <summary>
/// The whole game from its launch on, without a window, on a real server and a device that keeps what is stored. A player who wants
/// to play taps whatever leads on.
/// </summary>
/// <param name="sharedServer">The server of another game.</param>
sealed class LaunchedGame(RealServer? sharedServer = null) : IDisposable
{
    /// <summary>Where "yes" is: on the right, or else in the middle.</summary>
    static readonly string[] ConfirmButtons = ["Button_R", "Button_C"];

    readonly string folder = Directory.CreateTempSubdirectory("morvesk-launched-").FullName;
    readonly RealServer server = sharedServer ?? new();
    TestStage? test;

    /// <summary>Between the game and its server.</summary>
    public HttpMessageHandler Connection { get; init; } = new SocketsHttpHandler();

    /// <summary>Whether the way ends at the real home screen instead of an empty one.</summary>
    public bool HasRealHome { get; init; }

    /// <summary>Whether the server must be shown that the game has the same rules.</summary>
    public bool IsServerRemote { get; init; }

    public RealServer Server => server;

    public TestStage Test => test ?? throw new InvalidOperationException("The game is not launched yet.");

    public Stage Stage => Test.Stage;

    /// <summary>The methods of the server that were called since the launch, each as often as it was tried.</summary>
    public IEnumerable<string> Calls => Test.Journal.Where(entry => entry.Kind == "call" && entry.Text.Split(' ') is [_, _]).Select(entry => entry.Text.Split(' ')[0]);

    /// <summary>Ends the game if it runs, and starts it again on the same device.</summary>
    public void Launch(string link = "")
    {
        test?.Dispose();
        test = GameStage.Start();
        test.FrameRate = 1; // a refused call is repeated after 10 s, and animations pass no faster
        var http = new HttpClient(Connection, disposeHandler: false);
        Stage.Register(http);
        Stage.Register(new ObservableUniWebRequest(http, new ManualClock())); // a busy machine may answer later than the game would wait
        Stage.Register(new Device(Stage, folder));
        Stage.Register(new LocalStore(Path.Combine(folder, "store")));
        var data = new StaticDataManager(Stage.LocalStore, folder, http, TimeProvider.System) { BuiltIn = Stage.SD };
        Stage.Register(data);
        Stage.Register<IStaticDataPool>(data);
        Stage.Register<FindServer>(() => Task.FromResult(new FoundServer(new(Server.Address), IsBuiltIn: !IsServerRemote)));
        Stage.Register(new LaunchLink(link));
        if (!HasRealHome)
            test.Define("SceneHome", static node => new Home(node));
        Stage.Instance<ApplicationManager>().Begin();
    }

    /// <summary>Goes on until a screen takes input.</summary>
    public void PlayTo(string sceneid) => RunUntil(() => IsOpen(sceneid), act: true);

    /// <summary>Makes a call, and does whatever completes it.</summary>
    public void Run(Func<Routine> call)
    {
        var running = Stage.Run(async () => await call());
        RunUntil(() => running.IsDone, act: true);
    }

    /// <summary>Waits for a screen without doing anything.</summary>
    public void WaitFor(string sceneid) => RunUntil(() => IsOpen(sceneid));

    /// <summary>Waits for the dialog with this title and taps a button of it.</summary>
    public void AnswerDialog(string title, string button)
    {
        RunUntil(() => IsDialogOpen && Test.Texts.Contains(title));
        Test.Tap(button);
    }

    public void Tap(string element)
    {
        RunUntil(() => TakesInput && Test.Root.DescendantsAndSelf().Any(node => node.Name == element && node.ActiveInTree));
        Test.Tap(element);
    }

    public void RunUntil(Func<bool> condition, bool act = false)
    {
        Test.WaitForServer(condition, act ? Continue : null);
        Test.RunFrames(); // a window that has just come in still moves, and a tap would miss its buttons
    }

    public void Dispose()
    {
        test?.Dispose();
        if (sharedServer is null)
            server.Dispose();
        Connection.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>The button to which the tutorial leads.</summary>
    string HighlightedButton => Stage.Instance<ButtonManager>().tutorialbutton;

    public bool IsDialogOpen => Test.Root.Find("DIALOG")!.Get<SceneBase>() is { IsCompleteInitialize: true, IsActive: true };

    bool TakesInput => Test.Screen is { IsCompleteInitialize: true } && !Test.SceneManager.isLock();

    bool IsOpen(string sceneid) => TakesInput && Test.Screen!.SceneID == sceneid;

    /// <summary>Does whatever leads on, once.</summary>
    public void Continue()
    {
        if (IsDialogOpen)
            Test.Tap(ConfirmButtons.First(button => Test.Root.Find(button) is { ActiveInTree: true }));
        else if (IsOpen("SceneTitle"))
            Test.Tap("Button_Start");
        else if (IsOpen("SceneTerms"))
            Test.Tap("Button_Ok");
        else if (IsOpen("SceneLoginBonusNormal") && Test.Screen!.Node.Find("Button_Next") is { ActiveInTree: true })
            Test.Tap("Button_Next");
        else if (IsOpen("SceneInformation") || IsOpen("SceneTutorial") || IsOpen("SceneTutorialReward"))
            Test.Tap("Button_Close");
        else if (IsOpen("SceneAdventure"))
            Test.Tap("TouchArea");
        else if (IsOpen("SceneInputText") && Stage.Keyboard.FocusedField is not null)
        {
            Test.Type("Liu");
            Test.Tap("Button_Accept");
        }
        else if (IsOpen("SceneGame"))
            FollowLesson(Stage.Get<TutorialCursor>());
        else if (TakesInput && HighlightedButton.Length > 0)
            Test.Tap(HighlightedButton);
        else if (Test.Root.Find("SkipButton") is { ActiveInTree: true })
            Test.Tap("SkipButton"); // of the show when packs are opened
    }

    /// <summary>Does what the lesson says. Left alone, the player only ends turns, and wins all the same.</summary>
    void FollowLesson(TutorialCursor lesson)
    {
        if (lesson.IsSpeechOpen)
            Test.Tap("EmoteMask");
        else if (lesson.Gesture is { } gesture)
        {
            Test.Send(Input.Press(Stage.Window.ToPixels(gesture.From)));
            if (gesture.To is { } goal)
                Test.Move(goal - gesture.From, frames: 10);
            Test.Release();
        }
        else if (lesson.IsFreePlay && Test.Root.Find("Button_TurnEnd") is { ActiveInTree: true })
            Test.Tap("Button_TurnEnd");
    }

    sealed class Home(Node node) : SceneBase(node)
    {
        public override SceneBase GetCurrentSceneHome() => this;
    }
}
