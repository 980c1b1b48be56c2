namespace Morvesk.Tests;

public sealed class AdventureTests : IDisposable
{
    const string FanZeng = "Fan Zeng", XiangYu = "Xiang Yu";

    readonly TestStage test = GameStage.Start();
    readonly List<string> ends = [];

    public AdventureTests()
    {
        test.Define("SceneTitle", static node => new Behind(node));
        test.SetScene("SceneTitle");
        test.Stage.DATA.pc = new() { tutorial_id = 403 };
        SwitchAuto(0);
    }

    public void Dispose() => test.Dispose();

    [Fact]
    public void The_first_touch_shows_the_whole_line_and_the_next_one_goes_on()
    {
        Play(Says(FanZeng, "The boats are sunk. And the pots?"), Says(XiangYu, "Broken."));
        test.Until(() => Shown is > 3 and < 20);
        test.Tap("TouchArea");
        test.Frames(3);
        Assert.Equal("The boats are sunk. And the pots?", Words);
        Assert.True(Shown > 20);

        test.Tap("TouchArea");
        test.Until(() => Words == "Broken.");
        Assert.Contains(XiangYu, test.Texts);
    }

    [Fact]
    public void While_the_next_row_is_made_ready_a_touch_does_nothing()
    {
        var next = Says(XiangYu, "Not a single one is left.");
        (next.mask_timing, next.mask_fade_out, next.mask_fade_in) = (1, 50, 50);
        Play(Says(FanZeng, "And the pots?"), next);
        test.Until(() => Words == "And the pots?");
        test.Seconds(1);
        test.Tap("TouchArea");
        test.Seconds(0.4); // it is getting dark
        test.Tap("TouchArea");
        test.Until(() => Shown > 0);
        Assert.InRange(Shown, 1, 5);
    }

    [Fact]
    public void A_character_who_enters_second_waits_until_the_first_has_arrived()
    {
        var row = Says(FanZeng, "We are late.");
        row.slide = [13, 23]; // from the left and from the right, slowly
        Play(row);
        test.Until(() => test.Root.GetAll<AdvCharaAction>().Count() == 2 && Line.Value.Length > 0);
        var people = test.Root.GetAll<AdvCharaAction>().Select(static person => person.Node).ToArray();
        var (first, second) = (people.Single(static person => person.Position.X < 0), people.Single(static person => person.Position.X > 0));
        var begun = test.Stage.Clock.Now;
        test.Until(() => first.Position.X == 0);
        Assert.InRange(test.Stage.Clock.Now - begun, 0.3, 0.52);
        Assert.Equal(700, second.Position.X);
        test.Seconds(0.25);
        Assert.Equal(700, second.Position.X);
        test.Seconds(0.6);
        Assert.Equal(0, second.Position.X);
    }

    [Fact]
    public void A_character_can_enter_while_a_sign_appears_over_another()
    {
        var (alone, joined) = (Says(XiangYu, "Who is there?"), Says(XiangYu, "Come in."));
        (alone.chara_id[1], joined.slide, joined.emote_id) = ("", [0, 23], [4, 0]);
        Play(alone, joined);
        test.Until(() => Words == "Who is there?");
        test.Seconds(2);
        test.Tap("TouchArea");
        test.Until(() => Words == "Come in.");
        test.Seconds(2);
        Assert.All(test.Root.GetAll<AdvCharaAction>(), static person => Assert.Equal(0, person.Node.Position.X));
    }

    [Fact]
    public void A_stage_that_is_shaken_twice_comes_to_rest_where_it_was()
    {
        var (first, second) = (Says(XiangYu, "Not"), Says(XiangYu, "this way."));
        first.shake = second.shake = 1;
        Play(first, second);
        test.Until(() => Words == "Not");
        test.Seconds(0.6);
        test.Tap("TouchArea");
        test.Until(() => Words == "this way.");
        test.Seconds(3);
        Assert.Equal(default, test.Root.GetAll<AdventureStage>().Single().Node.Position);
    }

    [Fact]
    public void A_character_who_comes_back_at_once_stays()
    {
        var (here, goes, back) = (Says(FanZeng, "I"), Says(XiangYu, "Go"), Says(XiangYu, "Stay"));
        (goes.slide, back.slide) = ([13, 43], [0, 21]);
        Play(here, goes, back);
        test.Until(() => Words == "I");
        foreach (var next in new[] { "Go", "Stay" })
        {
            test.Seconds(0.2);
            test.Tap("TouchArea");
            test.Until(() => Words == next);
        }
        test.Seconds(3);
        Assert.All(test.Root.GetAll<AdvCharaAction>(), static person => Assert.Equal(0, person.Node.Position.X));
    }

    [Fact]
    public void A_word_that_nobody_explains_says_so()
    {
        Play(Says(FanZeng, "Bring the <tips=9999>thing</tips>."));
        test.Until(() => Shown > 10);
        Assert.Contains(TipsBaseController.TIPS_KEYWORD_COLOR, Line.Value);
        test.Until(() => test.Root.GetAll<TipsItemController>().Any());
        test.Tap("Tip");
        test.Frames(3);
        Assert.Contains("UNKOWN", test.Texts);
    }

    [Fact]
    public void Marked_words_appear_all_at_once_with_the_next_letter()
    {
        test.Stage.DATA.adventure_data = [Says(FanZeng, "A<size=40>loud</size>b and on")];
        test.SceneManager.AddScene("SceneAdventure", Parts);
        test.Until(() => test.Root.GetAll<AdventureStage>().Any() && Shown > 1);
        Assert.Equal("Aloudb".Length, Shown);
    }

    [Fact]
    public void A_word_that_wraps_gets_a_line_below_each_of_its_parts_and_one_explanation()
    {
        var tip = test.Stage.SD.sd_StoryTips[0];
        Play(Says(FanZeng, $"Since noon all of them call you <tips={tip.tips_id}>Hegemon of Western Chu and of the nine lands</tips>."));
        test.Until(() => test.Root.GetAll<TipsItemController>().Any());
        Assert.Equal(2, test.Root.GetAll<TipsItemController>().Count());

        test.Tap("Tip");
        test.Frames(3);
        Assert.Contains(tip.description, test.Texts);
    }

    [Theory]
    [InlineData("Button_L", "")]
    [InlineData("Back", "")]
    [InlineData("Button_R", "seen")]
    public void A_player_who_declines_to_skip_goes_on_where_they_were(string answer, string end)
    {
        Play(Says(FanZeng, "The boats are sunk."), Says(XiangYu, "Tell them."));
        test.Tap("SkipButton");
        if (answer == "Back")
        {
            test.WaitForDialog();
            test.Back();
        }
        else
            test.Answer(answer);
        test.Seconds(3);
        Assert.Equal(end, string.Join(" ", ends));
        if (end.Length > 0)
            return;
        test.Tap("TouchArea");
        test.Until(() => Words == "Tell them.");
    }

    [Fact]
    public void Back_takes_an_explanation_away_and_then_asks_whether_to_skip()
    {
        Play(Says(FanZeng, "The <tips=1>boats</tips>."));
        test.Until(() => test.Root.GetAll<TipsItemController>().Any());
        test.Tap("Tip");
        test.Back();
        test.Seconds(0.5);
        Assert.False(test.Root.Find("Tips")!.Active);
        Assert.False(test.DialogManager.isOpenDialog());

        test.Back();
        test.Answer("Button_R");
        test.Until(() => ends.Count > 0);
        Assert.Equal(["seen"], ends);
    }

    [Fact]
    public void A_newcomer_cannot_leave_a_scene_with_the_Back_key()
    {
        test.Stage.DATA.pc = new() { tutorial_id = TutorialStep.GACHA };
        Play(Says(FanZeng, "The boats are sunk."));
        test.Back();
        test.Seconds(1);
        Assert.False(test.DialogManager.isOpenDialog());
    }

    [Fact]
    public void Lines_do_not_advance_by_themselves_for_a_newcomer()
    {
        SwitchAuto(1);
        test.Stage.DATA.pc = new() { tutorial_id = TutorialStep.GACHA };
        Play(Says(FanZeng, "Boats."), Says(XiangYu, "Broken."));
        test.Seconds(20);
        Assert.Equal("Boats.", Words);
    }

    [Fact]
    public void A_scene_that_was_seen_is_remembered_and_one_that_was_left_is_not()
    {
        Play(Says(FanZeng, "One."));
        test.SceneManager.RemoveScene("SceneAdventure");
        test.Until(() => ends.Count > 0);
        Assert.Equal(["left"], ends);
        Assert.Equal("", test.Stage.LocalStore.GetAdventure());

        Play(Says(FanZeng, "One."));
        test.Seconds(2);
        test.Tap("TouchArea");
        test.Until(() => ends.Count > 1);
        Assert.Equal(["left", "seen"], ends);
        Assert.Equal("1020-1", test.Stage.LocalStore.GetAdventure());
    }

    [Fact]
    public void A_scene_without_lines_is_left_at_once()
    {
        test.Stage.DATA.adventure_data = [];
        test.SceneManager.AddScene("SceneAdventure", Parts);
        test.Until(() => ends.Count > 0);
        Assert.Equal(["left"], ends);
    }

    [Fact]
    public void Lines_advance_by_themselves_but_wait_while_the_player_reads_an_explanation_or_is_away()
    {
        SwitchAuto(1);
        Play(Says(FanZeng, "The <tips=1>boats</tips>."), Says(XiangYu, "Broken."));
        test.Until(() => test.Root.GetAll<TipsItemController>().Any());
        test.Tap("Tip");
        test.Seconds(8);
        Assert.NotEqual("Broken.", Words);

        test.Tap("Tips");
        test.Stage.Window.IsMinimised = true;
        test.Seconds(8);
        Assert.NotEqual("Broken.", Words);

        test.Stage.Window.IsMinimised = false;
        test.Seconds(4);
        Assert.Equal("Broken.", Words);
    }

    sealed class Behind(Node node) : SceneBase(node);

    AdvParts Parts => new("1020-1", () => ends.Add("seen"), () => ends.Add("left"), true, 0.4f);

    Text Line => test.Root.GetAll<Text>().First(static text => text.Node.Parent?.GetAbove<AdventureStage>() is not null && text.Wraps);

    string Words => Line.Value;

    /// <summary>Letters that can be read so far.</summary>
    int Shown => Math.Min(Line.Shown, Line.Length);

    void Play(params adventure_data[] rows)
    {
        test.Stage.DATA.adventure_data = rows;
        test.AddScene("SceneAdventure", Parts);
    }

    void SwitchAuto(int isOn)
    {
        var settings = test.Stage.LocalStore.GetSetting();
        settings.automessage = isOn;
        test.Stage.LocalStore.SetSetting(settings);
    }

    adventure_data Says(string name, string message)
    {
        var isFan = name == FanZeng;
        return new()
        {
            chara_id = [CardOf(XiangYu), CardOf(FanZeng)], lighting = [isFan ? 0 : 1, isFan ? 1 : 0], emote_id = [0, 0], slide = [0, 0], fadein = [0, 0], fadeout = [0, 0],
            pos = [2, 4], sort = [0, 2], direction = [1, 0], background = "ground-camp", chara_name = name, message = message, message_size = 1,
        };
    }

    string CardOf(string name) => $"{test.Stage.SD.sd_Card.First(card => card.name == name).ID}";
}
