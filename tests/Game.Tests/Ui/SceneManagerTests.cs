namespace Morvesk.Tests;

public sealed class SceneManagerTests : IDisposable
{
    readonly TestStage test = GameStage.Start(allowErrors: true);
    readonly List<string> steps = [];

    public SceneManagerTests()
    {
        foreach (var id in (string[])["SceneLogo", "SceneSettings", "SceneTitle", "SceneHelp", "SceneTips", "SceneGame"])
            test.Define(id, node => new SampleScreen(node, steps));
    }

    SceneManager Scenes => test.SceneManager;

    IEnumerable<string> Errors => test.Journal.Where(entry => entry.Error is not null).Select(entry => entry.Error!.Message);

    public void Dispose() => test.Dispose();

    [Fact]
    public void Every_screen_is_drawn_ten_orders_above_the_one_below()
    {
        test.Define("SceneLogo", node =>
        {
            _ = new Canvas(new Node("Front", node)) { Order = 3 };
            return new SampleScreen(node);
        });
        test.SetScene("SceneLogo");
        test.AddScene("SceneSettings");
        test.AddScene("SceneHelp");
        // The one in the middle goes: the next one must still lie over all others.
        Scenes.RemoveScene("SceneSettings");
        test.WaitFor("SceneHelp");
        test.AddScene("SceneTitle");

        Assert.Equal((3, 20, 30), (GetOrder("Front"), GetOrder("SceneHelp"), GetOrder("SceneTitle")));

        int GetOrder(string name) => test.Find(name).Get<Canvas>()!.Order;
    }

    [Fact]
    public void A_screen_that_does_not_exist_yet_changes_nothing()
    {
        test.SetScene("SceneLogo");
        foreach (var open in (Action<string, object?>[])[Scenes.SetScene, Scenes.AddScene])
        {
            open("SceneOfTomorrow", null);
            test.WaitForDialog();
            Assert.Contains("Not open yet", test.Texts);
            test.AnswerDialog("Button_C");
            test.WaitFor("SceneLogo");
        }
        Assert.Single(test.SceneHistory);
    }

    [Fact]
    public void A_screen_opens_step_by_step_and_takes_input_only_at_the_end()
    {
        Scenes.SetScene("SceneLogo");
        test.RunUntil(() => steps.Contains("set up"));
        test.Tap("Button_SceneLogo");
        test.WaitFor("SceneLogo");
        test.Tap("Button_SceneLogo");
        Assert.Equal(["load, hidden", "set up", "routine", "click Button_SceneLogo"], steps);
    }

    [Fact]
    public void Closing_a_screen_resumes_the_one_below_and_nothing_else()
    {
        test.SetScene("SceneLogo");
        test.AddScene("SceneSettings");
        steps.Clear();
        Scenes.RemoveScene("SceneSettings");
        Assert.True(Scenes.isLock());
        test.WaitFor("SceneLogo");
        Assert.Equal(["resumed"], steps);
    }

    [Fact]
    public void A_screen_that_resumes_may_lock_all_until_it_is_ready()
    {
        test.Define("SceneLogo", node => new SampleScreen(node, steps) { OnResume = () => Scenes.ViewScreenMask(true) });
        test.SetScene("SceneLogo");
        test.AddScene("SceneSettings");
        Scenes.RemoveScene("SceneSettings");
        test.RunUntil(() => steps.Contains("resumed"));
        test.RunSeconds(1);
        Assert.True(Scenes.isLock());
    }

    [Fact]
    public void A_screen_may_close_itself_while_it_opens()
    {
        test.Define("SceneSettings", node => new SampleScreen(node, steps) { OnSetUp = () => Scenes.RemoveScene("SceneSettings") });
        test.SetScene("SceneLogo");
        Scenes.AddScene("SceneSettings");
        test.RunUntil(() => steps.Contains("resumed"));
        test.RunSeconds(1);
        Assert.False(Scenes.isLock());
        Assert.Single(steps, "routine");
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData(false, "Error")]
    [InlineData(true, "Not enough space")]
    public void A_screen_that_fails_to_load_sends_the_player_to_the_title(bool isDiskFull, string title)
    {
        test.Define("SceneSettings", node => new SampleScreen(node) { OnLoad = () => throw (isDiskFull ? new IOException("no data") : new Failure("no data")) });
        Scenes.SetScene("SceneSettings");
        test.WaitForDialog();
        Assert.Contains(title, test.Texts);

        test.Tap("Button_C");
        test.WaitFor("SceneTitle");
        test.Tap("Button_SceneTitle");
        Assert.Contains("click Button_SceneTitle", steps);
        Assert.Equal(["no data"], Errors);
    }

    [Fact]
    public void A_screen_that_fails_while_it_opens_sends_the_player_to_the_title()
    {
        test.Define("SceneSettings", node => new SampleScreen(node) { OnSetUp = () => throw new ReportedFailure("refused") });
        Scenes.SetScene("SceneSettings");
        test.AnswerDialog("Button_C");
        test.WaitFor("SceneTitle");
    }

    [Fact]
    public void A_caller_that_waits_for_a_screen_hears_of_its_failure()
    {
        test.Define("SceneHelp", node => new SampleScreen(node) { OnLoad = () => throw new Failure("no help") });
        test.SetScene("SceneLogo");
        Assert.Equal("no help", Assert.Throws<Failure>(() => test.Run(() => Scenes.AddSceneCoroutine("SceneHelp"))).Message);
        Assert.False(test.DialogManager.isOpenDialog());
        Assert.False(Scenes.isLock());
        // Nothing of it is left between the player and the screen below.
        test.Back();
        Assert.Equal("back", steps[^1]);
    }

    [Fact]
    public void The_curtain_covers_all_of_the_way_into_a_battle()
    {
        test.SetScene("SceneLogo");
        Scenes.SetScene("SceneTips");
        test.RunUntil(() => steps.Count(step => step == "routine") == 2);
        test.RunSeconds(1);
        Assert.True(IsCovered());

        Scenes.SetScene("SceneGame");
        while (!test.SceneHistory.Contains("SceneGame"))
        {
            Assert.True(IsCovered());
            test.RunFrames();
        }
        test.WaitFor("SceneGame");
        test.RunSeconds(1);
        Assert.False(IsCovered());

        bool IsCovered() => test.Root.Find("Curtain")!.ActiveInTree;
    }

    [Fact]
    public void Tips_hang_on_the_curtain_from_the_first_home_screen_until_the_title()
    {
        test.Define("SceneURLMatching", node => new SampleScreen(node));
        var first = test.Stage.Data.Tips.GetLoading1stTips()!.name;

        Assert.Null(OpenAndFindTip("SceneLogo"));
        Assert.Equal(first, OpenAndFindTip("SceneURLMatching"));
        Assert.NotNull(OpenAndFindTip("SceneHelp"));
        // The same screen again comes without a show.
        Assert.Null(OpenAndFindTip("SceneHelp"));
        Scenes.ResetLastScene();
        Assert.NotNull(OpenAndFindTip("SceneHelp"));
        Assert.Null(OpenAndFindTip("SceneTitle"));
        Assert.Null(OpenAndFindTip("SceneLogo"));

        string? OpenAndFindTip(string next)
        {
            Scenes.SetScene(next);
            test.RunUntil(() => test.Screen?.SceneID == next);
            var tips = test.Root.Find("LoadingTips")!;
            return tips.ActiveInTree ? tips.GetAllInChildren<Text>().First().Value : null;
        }
    }

    [Fact]
    public void The_latest_change_wins_and_nothing_of_the_others_is_left()
    {
        var isReady = false;
        test.Define("SceneHelp", node => new SampleScreen(node) { OnLoad = () => Until(() => isReady) });
        test.Define("SceneLogo", node => new SampleScreen(node)
        {
            OnClick = async _ =>
            {
                await Scenes.AddSceneCoroutine("SceneHelp");
                steps.Add("went on");
            },
        });
        test.SetScene("SceneLogo");
        test.Tap("Button_SceneLogo");
        test.RunUntil(() => test.SceneHistory.Contains("SceneHelp"));
        Scenes.SetScene("SceneSettings");
        test.RunFrames();
        Scenes.SetScene("SceneTitle");
        isReady = true;
        test.WaitFor("SceneTitle");
        test.RunSeconds(1);

        Assert.Equal(["SceneTitle"], test.Stage.Scenes.Loaded.Select(scene => scene.Name));
        Assert.DoesNotContain("went on", steps);
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData("load")]
    [InlineData("set-up")]
    [InlineData("click")]
    public void A_screen_may_call_the_next_at_any_time(string when)
    {
        test.Define("SceneLogo", node => new SampleScreen(node)
        {
            OnLoad = async () =>
            {
                Scenes.AddScene("SceneHelp");
                OpenNextAt("load");
                await Seconds(0.1f);
            },
            OnSetUp = () => OpenNextAt("set-up"),
            OnClick = async _ =>
            {
                OpenNextAt("click");
                await Seconds(0.1f);
                steps.Add("went on");
            },
        });
        Scenes.SetScene("SceneLogo");
        if (when == "click")
        {
            test.WaitFor("SceneHelp");
            Scenes.RemoveScene("SceneHelp");
            test.WaitFor("SceneLogo");
            test.Tap("Button_SceneLogo");
        }
        test.WaitFor("SceneSettings");
        test.RunSeconds(1);
        Assert.Equal(["SceneSettings"], test.Stage.Scenes.Loaded.Select(scene => scene.Name));
        Assert.DoesNotContain("went on", steps);
        Assert.Empty(Errors);

        void OpenNextAt(string step)
        {
            if (step == when)
                Scenes.SetScene("SceneSettings");
        }
    }

    [Fact]
    public void A_screen_that_was_left_opens_no_other()
    {
        test.Define("SceneLogo", node => new SampleScreen(node)
        {
            OnClick = async _ =>
            {
                await NextFrame;
                Scenes.SetScene("SceneSettings");
            },
        });
        test.SetScene("SceneLogo");
        test.Tap("Button_SceneLogo");
        test.SetScene("SceneTitle");
        Assert.DoesNotContain("SceneSettings", test.SceneHistory);
    }

    [Fact]
    public void A_screen_that_closes_leaves_nothing_locked()
    {
        test.Define("SceneLogo", node => new SampleScreen(node)
        {
            OnClick = async _ =>
            {
                Scenes.AddSceneMaskOn();
                Scenes.ViewScreenMask(true);
                await Seconds(5);
                Scenes.ViewScreenMask(false);
                Scenes.AddSceneMaskOff();
            },
        });
        test.SetScene("SceneLogo");
        test.Tap("Button_SceneLogo");
        test.SetScene("SceneTitle");
        test.Tap("Button_SceneTitle");
        Assert.Contains("click Button_SceneTitle", steps);
    }

    [Fact]
    public void Screens_may_open_over_each_other_and_close_in_one_frame()
    {
        // Each opens the next one before it is open itself.
        test.Define("SceneSettings", node => new SampleScreen(node, steps) { OnLoad = () => Scenes.AddSceneCoroutine("SceneHelp") });
        test.SetScene("SceneLogo");
        Scenes.AddScene("SceneSettings");
        test.WaitFor("SceneHelp");
        steps.Clear();
        Scenes.RemoveScene("SceneSettings");
        Scenes.RemoveScene("SceneHelp");
        test.WaitFor("SceneLogo");
        test.Tap("Button_SceneLogo");
        Assert.Equal("click Button_SceneLogo", steps[^1]);
        Assert.Equal(["SceneLogo"], test.Stage.Scenes.Loaded.Select(scene => scene.Name));
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_failed_click_is_reported_once()
    {
        var error = new Failure("broken");
        test.Define("SceneLogo", node => new SampleScreen(node) { OnClick = _ => throw error });
        test.SetScene("SceneLogo");
        test.Tap("Button_SceneLogo");
        Assert.True(test.DialogManager.isOpenDialog());
        test.DialogManager.Close();

        // The player already knows of this one.
        error = new ReportedFailure("no connection");
        test.Tap("Button_SceneLogo");
        Assert.False(test.DialogManager.isOpenDialog());
    }

    [Fact]
    public void A_screen_whose_call_fails_gives_way_to_the_title()
    {
        test.Define("SceneLogo", node => new SampleScreen(node, steps) { AwaitedOnClick = Task.FromException(new ReportedFailure("refused")) });
        test.SetScene("SceneLogo");
        test.Tap("Button_SceneLogo");
        test.WaitFor("SceneTitle");
        Assert.DoesNotContain("done", steps);
        Assert.False(test.DialogManager.isOpenDialog());
    }
}
