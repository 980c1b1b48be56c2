namespace Morvesk.Tests;

public sealed class ButtonManagerTests : IDisposable
{
    readonly TestStage test = GameStage.Start();
    readonly List<string> steps = [];
    readonly SampleScreen screen;

    public ButtonManagerTests()
    {
        test.Define("SceneLogo", node => new SampleScreen(node, steps));
        test.SetScene("SceneLogo");
        screen = (SampleScreen)test.Screen!;
        steps.Clear();
    }

    ButtonManager Buttons => test.Stage.Instance<ButtonManager>();

    public void Dispose() => test.Dispose();

    [Theory]
    [InlineData(0.7, "click Button_SceneLogo")]
    [InlineData(0.9, "long press Button_SceneLogo, click Button_SceneLogo")]
    public void A_button_held_long_enough_is_a_long_press(double seconds, string expected)
    {
        screen.Button.Events.use_LongPress = true;
        test.Hold("Button_SceneLogo", seconds);
        Assert.Equal(expected, string.Join(", ", steps));
    }

    [Fact]
    public void A_finger_that_slides_off_ends_the_long_press()
    {
        screen.Button.Events.use_LongPress = true;
        test.Press("Button_SceneLogo");
        test.Move(new(0, 300));
        test.RunSeconds(1);
        test.Release();
        Assert.Empty(steps);
    }

    [Fact]
    public void The_words_below_a_button_belong_to_it()
    {
        var isTapped = false;
        screen.Node.RoundButton("Button_Close", "close", () => isTapped = true, "Close");
        test.RunFrames();
        test.Tap("Button_Close/Text");
        Assert.True(isTapped);
    }

    [Fact]
    public void A_tile_that_only_takes_long_presses_ends_them_like_others()
    {
        var tile = new CustomButtonEvent(new Image(screen.Node.Box(80, 80, "Tile").At(Anchor.Top)).Node);
        tile.UpdateInitializePointerStatus();
        test.Press("Tile");
        test.Move(new(0, -300));
        test.RunSeconds(1);
        test.Release();
        Assert.Empty(steps);

        test.Hold("Tile", 0.9);
        Assert.Equal(["long press Tile"], steps);
    }

    [Fact]
    public void A_repeat_button_clicks_again_and_again()
    {
        _ = new CustomButtonRepeatEvent(new Image(screen.Node.Box(80, 80, "Plus").At(Anchor.Top)).Node);
        var start = test.Stage.Clock.Now;
        var times = new List<double>();
        test.Press("Plus");
        while (test.Stage.Clock.Now < start + 0.75)
        {
            if (steps.Count > times.Count)
                times.Add(Math.Round(test.Stage.Clock.Now - start, 1));
            test.RunFrames();
        }
        test.Release();
        test.RunSeconds(1);
        Assert.Equal([0, 0.5, 0.6, 0.7], times);
        Assert.Equal(4, steps.Count);
    }

    [Fact]
    public void Locked_screens_get_no_clicks_and_no_Back_key()
    {
        test.SceneManager.NetworkMaskOn();
        test.Tap("Button_SceneLogo");
        test.Back();
        Buttons.OnPointerClick(screen.Button.Node, screen);
        Assert.Empty(steps);

        test.SceneManager.NetworkMaskOff();
        test.RunSeconds(0.3);
        test.Tap("Button_SceneLogo");
        test.Back();
        Assert.Equal(["click Button_SceneLogo", "back"], steps);
    }

    [Fact]
    public void The_tutorial_lets_only_its_own_button_through()
    {
        screen.Node.DarkButton("Button_Other", "Other", "", () => steps.Add("click Button_Other")).At(0, -200);
        Buttons.tutorialbutton = "Button_SceneLogo";
        test.Tap("Button_Other");
        test.Back();
        test.Tap("Button_SceneLogo");
        test.Tap("Button_Other");
        Assert.Equal(["click Button_SceneLogo", "click Button_Other"], steps);
    }

    [Fact]
    public void The_maintenance_screen_takes_input_while_everything_is_locked()
    {
        test.Define("SceneMaintenance", node => new SampleScreen(node, steps));
        test.SceneManager.NetworkMaskOn();
        test.SceneManager.AddScene("SceneMaintenance");
        test.RunUntil(() => steps.Contains("routine"));
        test.Back();
        Assert.Equal("back", steps[^1]);
    }

    [Fact]
    public void A_tile_passes_drags_to_the_list_until_it_wants_them_itself()
    {
        var list = screen.Node.Box(300, 200).ScrollList();
        var tile = new CustomButtonEvent(new Image(list.Box(300, 300, "Tile")).Node);
        test.RunFrames();
        test.Drag("Tile", new(0, 100));
        Assert.NotEqual(0, list.Position.Y);
        Assert.Empty(steps);

        tile.use_OnBeginDrag = true;
        test.RunSeconds(1);
        test.Drag("Tile", new(0, 50));
        Assert.Contains("begin drag Tile", steps);
    }

    [Theory]
    [InlineData("Button_Close Button_Back", "Button_Back")]
    [InlineData("Button_Close Button_Other", "Button_Close")]
    [InlineData("Button_Other", "")]
    public void The_Back_key_works_like_the_button_that_goes_back(string names, string expected)
    {
        Open(names.Split(' '));
        test.Back();
        Assert.Equal(expected, string.Join(' ', steps));

        foreach (var button in test.Screen!.Node.GetAllInChildren<PushButton>())
            button.Interactable = false;
        test.Back();
        Assert.Equal(expected, string.Join(' ', steps));
    }

    [Fact]
    public void A_screen_with_two_buttons_of_one_name_fails_its_tests()
    {
        using var other = GameStage.Start(allowErrors: true);
        other.Define("SceneSettings", node => new ScreenWithButtons(node, steps, ["Button_Ok", "Button_No", "Button_Ok"]));
        other.SetScene("SceneSettings");
        other.RunFrames();
        Assert.EndsWith("twice: Button_Ok", Assert.Single(other.Journal, entry => entry.Error is not null).Error!.Message);
    }

    void Open(string[] names)
    {
        test.Define("SceneSettings", node => new ScreenWithButtons(node, steps, names));
        test.SetScene("SceneSettings");
    }

    sealed class ScreenWithButtons : SceneBase
    {
        public ScreenWithButtons(Node node, List<string> steps, string[] names) : base(node)
        {
            foreach (var name in names)
                Layer().DarkButton(name, "-", "", () => steps.Add(name));
        }
    }
}
