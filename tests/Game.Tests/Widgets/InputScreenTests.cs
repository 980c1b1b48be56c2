namespace Morvesk.Tests;

public sealed class InputScreenTests : IDisposable
{
    readonly TestStage test = GameStage.Start();
    readonly List<string> answers = [];

    public InputScreenTests()
    {
        test.Define("SceneLogo", node => new SampleScreen(node));
        test.SetScene("SceneLogo");
    }

    bool CanAccept => test.Find("Button_Accept").Get<PushButton>()!.Interactable;

    public void Dispose() => test.Dispose();

    [Theory]
    [InlineData("関羽", "written, 関羽")]
    [InlineData("Zhuge Liang 1", "written, Zhuge Lian")]
    [InlineData("a😀b", "written, ab")]
    [InlineData("", "<b>Red Cliff")]
    public void A_name_obeys_the_limit_and_an_empty_field_gives_the_one_proposed(string typed, string answer)
    {
        EnterText(new() { holdertext = "<b>Red Cliff", limitnum = 10, useinputtext = () => answers.Add("written"), action = answers.Add }, typed);
        test.Tap("Button_Accept");
        test.WaitFor("SceneLogo");
        Assert.Equal(answer, string.Join(", ", answers));
        Assert.Equal(["effect 20001"], test.Sounds);
    }

    [Fact]
    public void A_player_who_must_answer_cannot_leave_without_a_name()
    {
        EnterText(new() { acceptonly = 1, limitnum = 12, action = answers.Add }, "");
        test.Back();
        test.Tap("Button_Bg");
        test.Tap("Button_Accept");
        test.RunSeconds(0.5);
        Assert.Equal(("SceneInputText", false), (test.Screen!.SceneID, CanAccept));
        Assert.DoesNotContain(test.Root.DescendantsAndSelf(), node => node is { Name: "Button_Close", ActiveInTree: true });

        test.Tap("Input");
        test.Type("x");
        Assert.True(CanAccept);
        test.PressKey(Key.Backspace);
        Assert.False(CanAccept);
    }

    [Theory]
    [InlineData("Button_Close", "effect 20003")]
    [InlineData("Button_Bg", "")]
    public void A_player_who_cancels_gives_no_answer(string button, string sound)
    {
        EnterText(new() { action = answers.Add }, "half a na");
        if (button == "Button_Bg")
            test.Send(Input.Press(new(5, 5)));
        else
            test.Press(button);
        test.Release();
        test.WaitFor("SceneLogo");
        Assert.Empty(answers);
        Assert.Equal(sound, string.Join(' ', test.Sounds));
    }

    [Fact]
    public void A_refused_answer_can_be_asked_for_again()
    {
        EnterText(new() { action = text => Add("SceneInputText", new() { defaulttext = text, action = answers.Add }) }, "wrong");
        test.Tap("Button_Accept");
        test.RunUntil(() => test.SceneHistory.Count(scene => scene == "SceneInputText") == 2);
        test.WaitFor("SceneInputText");
        test.Tap("Button_Accept");
        test.WaitFor("SceneLogo");
        Assert.Equal(["wrong"], answers);
    }

    [Theory]
    [InlineData("0 0 1 2 3", "00123")]
    [InlineData("BS 7 BS 1 2 3 4 5 6", "12345")]
    [InlineData("9 9 C 1 2 3 4 5", "12345")]
    [InlineData("1 2 3 4", null)]
    public void The_keypad_gives_exactly_five_digits(string keys, string? answer)
    {
        Add("SceneInputCode", new() { action = answers.Add });
        test.WaitFor("SceneInputCode");
        foreach (var key in keys.Split(' '))
            test.Tap($"Button_{key}");
        Assert.Equal(answer is not null, CanAccept);
        test.Tap("Button_Accept");
        Assert.Equal(answer, answers.SingleOrDefault());
    }

    [Fact]
    public void Typing_works_at_once_and_enter_is_the_gold_button()
    {
        Add("SceneInputText", new() { action = answers.Add });
        test.WaitFor("SceneInputText");
        test.PressKey(Key.Enter);
        test.Type("Xiang Yu");
        test.PressKey(Key.Enter);
        test.WaitFor("SceneLogo");

        Add("SceneInputCode", new() { action = answers.Add });
        test.WaitFor("SceneInputCode");
        test.Type("1２a3"); // the 2 as Japanese input types it
        test.PressKey(Key.Enter);
        test.PressKey(Key.Backspace);
        test.Type("456789");
        test.PressKey(Key.Enter);
        test.WaitFor("SceneLogo");
        Assert.Equal(["Xiang Yu", "12456"], answers);
        Assert.Equal(["effect 20001", "effect 20001"], test.Sounds);
    }

    void EnterText(ParamInputText param, string typed)
    {
        Add("SceneInputText", param);
        test.WaitFor("SceneInputText");
        test.Tap("Input");
        test.Type(typed);
    }

    void Add(string sceneid, ParamInputText param) => test.SceneManager.AddScene(sceneid, param);
}
