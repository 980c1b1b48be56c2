namespace Morvesk.Tests;

public sealed class DialogManagerTests : IDisposable
{
    static readonly staticdata.DialogCommon[] Rows =
    [
        new()
        {
            noticeid = "DELETE", title = "Delete?", message = "For ever.", button_left = "_Delete", button_right = "Keep", function_right = "close",
            closebutton = "R", se_open = "notice", se_left = "_close", se_right = "_close",
        },
        new() { noticeid = "OTHER", title = "Other", button_center = "OK", backbutton = "C", bgbutton = "close" },
        new() { noticeid = "AGAIN", title = "Again", button_center = "Again", backbutton = "close" },
    ];

    readonly TestStage test = GameStage.Start(data => data.sd_DialogCommon = Rows, allowErrors: true);
    readonly List<string> steps = [];

    public DialogManagerTests()
    {
        test.Define("SceneLogo", node => new SampleScreen(node, steps));
        test.SetScene("SceneLogo");
        steps.Clear();
    }

    DialogManager Dialogs => test.DialogManager;

    public void Dispose() => test.Dispose();

    [Fact]
    public void A_row_says_what_the_dialog_shows_and_does()
    {
        var choice = Open("DELETE");
        Assert.Superset(new HashSet<string> { "Delete?", "For ever.", "Delete", "Keep" }, test.Texts.ToHashSet());
        Assert.Equal(ButtonStyle.Red, test.Find("Button_L").Get<PushButton>()!.Style);
        // This one has nothing for the Back key, and the screen below gets neither that nor taps.
        test.Back();
        test.Tap("Button_Bg");
        test.Stage.Instance<ButtonManager>().OnPointerClick(test.Find("Button_SceneLogo"), test.Screen);
        Assert.True(Dialogs.isOpenDialog());
        Assert.Empty(steps);

        test.Tap("Button_L");
        Assert.Equal(DialogChoice.Left, choice());
        Assert.False(Dialogs.isOpenDialog());
        // The right button does not know the word for this sound.
        Assert.Equal(["effect 2005", "effect 20001"], test.Sounds);
    }

    [Theory]
    [InlineData(0.2)]
    [InlineData(0.5)] // waits for a moment at first
    public void Impatient_taps_that_open_a_question_do_not_answer_it(double firstPause)
    {
        Open("DELETE");
        var delete = test.Stage.Window.ToPixels(test.Find("Button_L").Bounds.Center);
        Dialogs.Close();
        var background = new Node("Background", test.Screen!.Node).Fill();
        _ = new HitArea(background);
        background.OnTap(async () =>
        {
            background.Active = false;
            await Wait.Seconds(0.8f); // for the server
            Dialogs.SetCommon("DELETE");
        });
        for (var tap = 0; tap < 7; tap++)
        {
            test.Send(Input.Press(delete));
            test.Send(Input.Release(delete));
            test.RunSeconds(tap == 0 ? firstPause : 0.2);
        }
        Assert.True(Dialogs.isOpenDialog());
        test.RunSeconds(0.4);
        test.Tap("Button_L");
        Assert.False(Dialogs.isOpenDialog());
    }

    [Fact]
    public void A_double_tap_does_not_answer_two_questions()
    {
        Open("DELETE", () => Dialogs.SetCommon("DELETE"));
        test.RunSeconds(0.4);
        test.Tap("Button_L");
        test.WaitForDialog();
        test.Tap("Button_L");
        Assert.True(Dialogs.isOpenDialog());
        test.RunSeconds(0.4);
        test.Tap("Button_L");
        Assert.False(Dialogs.isOpenDialog());
    }

    [Fact]
    public void The_Back_key_answers_the_dialog()
    {
        var choice = Open("OTHER");
        test.Back();
        Assert.Equal(DialogChoice.Center, choice());
    }

    [Fact]
    public void An_exception_from_a_button_reaches_the_waiting_caller()
    {
        var choice = Open("DELETE", () => throw new Failure("not allowed"));
        test.Tap("Button_L");
        Assert.False(Dialogs.isOpenDialog());
        Assert.Equal("not allowed", Assert.Throws<Failure>(() => choice()).Message);
    }

    [Fact]
    public void A_new_dialog_takes_the_place_of_the_old_but_answers_only_its_own_question()
    {
        var older = Open("DELETE");
        var same = Open("DELETE");
        var newer = Open("OTHER");
        Assert.DoesNotContain("Keep", test.Texts);
        test.Tap("Button_C");
        Assert.Equal((DialogChoice.None, DialogChoice.None, DialogChoice.Center), (older(), same(), newer()));
    }

    [Fact]
    public void An_unknown_dialog_leaves_the_open_one_alone()
    {
        var known = Open("DELETE");
        Assert.Equal(DialogChoice.None, Open("NOBODY_KNOWS")());
        Assert.Contains("Delete?", test.Texts);
        test.Tap("Button_Close");
        Assert.Equal(DialogChoice.Right, known());
    }

    [Fact]
    public void A_dialog_must_be_seen_before_it_can_be_answered()
    {
        Dialogs.SetCommon("AGAIN");
        Dialogs.BackButton();
        test.WaitForDialog();
        test.Back();
        Assert.False(Dialogs.isOpenDialog());
    }

    [Fact]
    public void A_button_may_open_the_same_dialog_again()
    {
        Dialogs.SetCommon("AGAIN", buttonC: () => Dialogs.SetCommon("AGAIN", message: "Once more."));
        test.AnswerDialog("Button_C");
        test.WaitForDialog();
        Assert.Contains("Once more.", test.Texts);
        test.Back();
        Assert.False(Dialogs.isOpenDialog());
    }

    [Fact]
    public void Between_two_dialogs_the_screen_behind_stays_dim()
    {
        Open("AGAIN");
        test.RunSeconds(1);
        test.Tap("Button_C");
        var shade = test.Find("DIALOG").Find("Button_Bg")!.Get<Image>()!;
        Dialogs.SetCommon("OTHER");
        for (var frame = 0; frame < 30; frame++, test.RunFrames())
            Assert.InRange(shade.Tint.A, 0.8f, 1);
        test.Tap("Button_C");
        test.RunSeconds(1);
        Assert.False(shade.IsActive);
    }

    /// <returns>How it ended.</returns>
    Func<DialogChoice> Open(string noticeid, Action? onLeft = null)
    {
        var choice = test.Stage.Run(() => Dialogs.SetCommonAsync(noticeid, buttonL: onLeft));
        test.WaitForDialog();
        return () => test.Run(async () => await choice);
    }
}
