using System.ComponentModel.DataAnnotations;

namespace Morvesk.Tests;

public sealed class ConsoleTests : IDisposable
{
    readonly TestStage test = GameStage.Start();

    public void Dispose() => test.Dispose();

    [Fact]
    public void Players_meet_neither_the_console_nor_its_screens()
    {
        test.PressKey(Key.F1);
        Assert.Null(test.Stage.FindInstance<DebugConsole>());
        Assert.All(SceneName.GetDebugClasses(typeof(Morvesk.DevTools).Assembly), screen => Assert.False(test.Stage.Scenes.Has(screen.Id)));
    }

    [Fact]
    public void It_opens_over_a_screen_that_never_finishes_opening_and_says_so()
    {
        DevTools.Open(test.Stage);
        test.Define(SceneName.SceneTitle, static node => new StuckScreen(node));
        test.SceneManager.SetScene(SceneName.SceneTitle);
        test.RunSeconds(3);

        test.PressKey(Key.F1);
        test.Tap("Category_SE");
        test.Tap("Button_SePlay");
        Assert.Contains($"effect {SE.Accept}", test.Sounds);
        test.Tap("Tab_Log");
        Assert.Contains(test.Texts, text => text.Contains("SceneTitle is not open yet: it waits for its load step"));

        test.Back();
        Assert.False(test.Stage.Instance<DebugConsole>().IsOpen);
    }

    [Fact]
    public void The_log_keeps_to_the_chosen_kind_when_another_one_appears()
    {
        DevTools.Open(test.Stage);
        test.Stage.Log.Write("room", "opened");
        test.PressKey(Key.F1);
        test.Tap("Tab_Log");
        test.Tap("Button_Kind");
        test.Tap("Entry_room");
        test.Stage.Log.Write("battle", "begun");
        test.RunFrames(3);
        Assert.Contains(test.Texts, text => text.EndsWith("room: opened"));
        Assert.DoesNotContain(test.Texts, text => text.EndsWith("battle: begun"));
    }

    [Fact]
    public void A_public_member_is_a_button_or_a_field()
    {
        var options = new SampleOptions();
        _ = new AlwaysClickable(test.Root);
        _ = new OptionsPage(new Node("Page", test.Root).Fill(), options);
        test.RunFrames(2);
        test.Tap("Category_Sample");
        test.Tap("Field_number");
        test.Type("7");
        test.Tap("Button_Double");
        Assert.Equal(34, options.number);
    }

    sealed class StuckScreen(Node node) : SceneBase(node)
    {
        protected override Task BeforeInitializeScreen() => Until(static () => false);
    }

    sealed class SampleOptions
    {
        [Display(GroupName = "Sample")]
        public int number { get; set; } = 1;

        [Display(GroupName = "Sample")]
        public void Double() => number *= 2;
    }
}
