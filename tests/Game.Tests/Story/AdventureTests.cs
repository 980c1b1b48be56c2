namespace Morvesk.Tests;

public sealed class AdventureTests : IDisposable
{
    const string FanZeng = "Fan Zeng", XiangYu = "Xiang Yu";

    readonly TestStage test = GameStage.Start();
    readonly List<string> outcomes = [];

    public AdventureTests()
    {
        test.Define("SceneTitle", static node => new EmptyScreen(node));
        test.SetScene("SceneTitle");
        test.Stage.DATA.pc = new() { tutorial_id = 403 };
        SetAutoMessage(0);
    }

    public void Dispose() => test.Dispose();

    [Fact]
    public void The_first_touch_shows_the_whole_line_and_the_next_one_goes_on()
    {
        Play(CreateLine(FanZeng, "The boats are sunk. And the pots?"), CreateLine(XiangYu, "Broken."));
        test.RunUntil(() => VisibleLength is > 3 and < 20);
        test.Tap("TouchArea");
        test.RunFrames(3);
        Assert.Equal("The boats are sunk. And the pots?", LineText);
        Assert.True(VisibleLength > 20);

        test.Tap("TouchArea");
        test.RunUntil(() => LineText == "Broken.");
        Assert.Contains(XiangYu, test.Texts);
    }

    [Fact]
    public void While_the_next_row_is_made_ready_a_touch_does_nothing()
    {
        var next = CreateLine(XiangYu, "Not a single one is left.");
        (next.mask_timing, next.mask_fade_out, next.mask_fade_in) = (1, 50, 50);
        Play(CreateLine(FanZeng, "And the pots?"), next);
        test.RunUntil(() => LineText == "And the pots?");
        test.RunSeconds(1);
        test.Tap("TouchArea");
        test.RunSeconds(0.4); // it is getting dark
        test.Tap("TouchArea");
        test.RunUntil(() => VisibleLength > 0);
        Assert.InRange(VisibleLength, 1, 5);
    }

    [Fact]
    public void A_character_who_enters_second_waits_until_the_first_has_arrived()
    {
        var row = CreateLine(FanZeng, "We are late.");
        row.slide = [13, 23]; // from the left and from the right, slowly
        Play(row);
        test.RunUntil(() => test.Root.GetAllInChildren<AdvCharaAction>().Count() == 2 && Line.Value.Length > 0);
        var characters = test.Root.GetAllInChildren<AdvCharaAction>().Select(static person => person.Node).ToArray();
        var (first, second) = (characters.Single(static person => person.Position.X < 0), characters.Single(static person => person.Position.X > 0));
        var startTime = test.Stage.Clock.Now;
        test.RunUntil(() => first.Position.X == 0);
        Assert.InRange(test.Stage.Clock.Now - startTime, 0.3, 0.52);
        Assert.Equal(700, second.Position.X);
        test.RunSeconds(0.25);
        Assert.Equal(700, second.Position.X);
        test.RunSeconds(0.6);
        Assert.Equal(0, second.Position.X);
    }

    [Fact]
    public void A_character_can_enter_while_a_sign_appears_over_another()
    {
        var (alone, joined) = (CreateLine(XiangYu, "Who is there?"), CreateLine(XiangYu, "Come in."));
        (alone.chara_id[1], joined.slide, joined.emote_id) = ("", [0, 23], [4, 0]);
        Play(alone, joined);
        test.RunUntil(() => LineText == "Who is there?");
        test.RunSeconds(2);
        test.Tap("TouchArea");
        test.RunUntil(() => LineText == "Come in.");
        test.RunSeconds(2);
        Assert.All(test.Root.GetAllInChildren<AdvCharaAction>(), static person => Assert.Equal(0, person.Node.Position.X));
    }

    [Fact]
    public void A_stage_that_is_shaken_twice_comes_to_rest_where_it_was()
    {
        var (first, second) = (CreateLine(XiangYu, "Not"), CreateLine(XiangYu, "this way."));
        first.shake = second.shake = 1;
        Play(first, second);
        test.RunUntil(() => LineText == "Not");
        test.RunSeconds(0.6);
        test.Tap("TouchArea");
        test.RunUntil(() => LineText == "this way.");
        test.RunSeconds(3);
        Assert.Equal(default, test.Root.GetAllInChildren<AdventureStage>().Single().Node.Position);
    }

    [Fact]
    public void A_character_who_comes_back_at_once_stays()
    {
        var (here, goes, back) = (CreateLine(FanZeng, "I"), CreateLine(XiangYu, "Go"), CreateLine(XiangYu, "Stay"));
        (goes.slide, back.slide) = ([13, 43], [0, 21]);
        Play(here, goes, back);
        test.RunUntil(() => LineText == "I");
        foreach (var next in new[] { "Go", "Stay" })
        {
            test.RunSeconds(0.2);
            test.Tap("TouchArea");
            test.RunUntil(() => LineText == next);
        }
        test.RunSeconds(3);
        Assert.All(test.Root.GetAllInChildren<AdvCharaAction>(), static person => Assert.Equal(0, person.Node.Position.X));
    }

    [Fact]
    public void A_word_that_nobody_explains_says_so()
    {
        Play(CreateLine(FanZeng, "Bring the <tips=9999>thing</tips>."));
        test.RunUntil(() => VisibleLength > 10);
        Assert.Contains(TipsBaseController.TIPS_KEYWORD_COLOR, Line.Value);
        test.RunUntil(() => test.Root.GetAllInChildren<TipsItemController>().Any());
        test.Tap("Tip");
        test.RunFrames(3);
        Assert.Contains("UNKOWN", test.Texts);
    }

    [Fact]
    public void Marked_words_appear_all_at_once_with_the_next_letter()
    {
        test.Stage.DATA.adventure_data = [CreateLine(FanZeng, "A<size=40>loud</size>b and on")];
        test.SceneManager.AddScene("SceneAdventure", Parts);
        test.RunUntil(() => test.Root.GetAllInChildren<AdventureStage>().Any() && VisibleLength > 1);
        Assert.Equal("Aloudb".Length, VisibleLength);
    }

    [Fact]
    public void A_word_that_wraps_gets_a_line_below_each_of_its_parts_and_one_explanation()
    {
        var tip = test.Stage.SD.sd_StoryTips[0];
        Play(CreateLine(FanZeng, $"Since noon all of them call you <tips={tip.tips_id}>Hegemon of Western Chu and of the nine lands</tips>."));
        test.RunUntil(() => test.Root.GetAllInChildren<TipsItemController>().Any());
        Assert.Equal(2, test.Root.GetAllInChildren<TipsItemController>().Count());

        test.Tap("Tip");
        test.RunFrames(3);
        Assert.Contains(tip.description, test.Texts);
    }

    [Theory]
    [InlineData("Button_L", "")]
    [InlineData("Back", "")]
    [InlineData("Button_R", "seen")]
    public void A_player_who_declines_to_skip_goes_on_where_they_were(string answer, string end)
    {
        Play(CreateLine(FanZeng, "The boats are sunk."), CreateLine(XiangYu, "Tell them."));
        test.Tap("SkipButton");
        if (answer == "Back")
        {
            test.WaitForDialog();
            test.Back();
        }
        else
            test.AnswerDialog(answer);
        test.RunSeconds(3);
        Assert.Equal(end, string.Join(" ", outcomes));
        if (end.Length > 0)
            return;
        test.Tap("TouchArea");
        test.RunUntil(() => LineText == "Tell them.");
    }

    [Fact]
    public void Back_takes_an_explanation_away_and_then_asks_whether_to_skip()
    {
        Play(CreateLine(FanZeng, "The <tips=1>boats</tips>."));
        test.RunUntil(() => test.Root.GetAllInChildren<TipsItemController>().Any());
        test.Tap("Tip");
        test.Back();
        test.RunSeconds(0.5);
        Assert.False(test.Root.Find("Tips")!.Active);
        Assert.False(test.DialogManager.isOpenDialog());

        test.Back();
        test.AnswerDialog("Button_R");
        test.RunUntil(() => outcomes.Count > 0);
        Assert.Equal(["seen"], outcomes);
    }

    [Fact]
    public void A_newcomer_cannot_leave_a_scene_with_the_Back_key()
    {
        test.Stage.DATA.pc = new() { tutorial_id = TutorialStep.GACHA };
        Play(CreateLine(FanZeng, "The boats are sunk."));
        test.Back();
        test.RunSeconds(1);
        Assert.False(test.DialogManager.isOpenDialog());
    }

    [Fact]
    public void Lines_do_not_advance_by_themselves_for_a_newcomer()
    {
        SetAutoMessage(1);
        test.Stage.DATA.pc = new() { tutorial_id = TutorialStep.GACHA };
        Play(CreateLine(FanZeng, "Boats."), CreateLine(XiangYu, "Broken."));
        test.RunSeconds(20);
        Assert.Equal("Boats.", LineText);
    }

    [Fact]
    public void A_scene_that_was_seen_is_remembered_and_one_that_was_left_is_not()
    {
        Play(CreateLine(FanZeng, "One."));
        test.SceneManager.RemoveScene("SceneAdventure");
        test.RunUntil(() => outcomes.Count > 0);
        Assert.Equal(["left"], outcomes);
        Assert.Equal("", test.Stage.LocalStore.GetAdventure());

        Play(CreateLine(FanZeng, "One."));
        test.RunSeconds(2);
        test.Tap("TouchArea");
        test.RunUntil(() => outcomes.Count > 1);
        Assert.Equal(["left", "seen"], outcomes);
        Assert.Equal("1020-1", test.Stage.LocalStore.GetAdventure());
    }

    [Fact]
    public void A_scene_without_lines_is_left_at_once()
    {
        test.Stage.DATA.adventure_data = [];
        test.SceneManager.AddScene("SceneAdventure", Parts);
        test.RunUntil(() => outcomes.Count > 0);
        Assert.Equal(["left"], outcomes);
    }

    [Fact]
    public void Lines_advance_by_themselves_but_wait_while_the_player_reads_an_explanation_or_is_away()
    {
        SetAutoMessage(1);
        Play(CreateLine(FanZeng, "The <tips=1>boats</tips>."), CreateLine(XiangYu, "Broken."));
        test.RunUntil(() => test.Root.GetAllInChildren<TipsItemController>().Any());
        test.Tap("Tip");
        test.RunSeconds(8);
        Assert.NotEqual("Broken.", LineText);

        test.Tap("Tips");
        test.Stage.Window.IsMinimised = true;
        test.RunSeconds(8);
        Assert.NotEqual("Broken.", LineText);

        test.Stage.Window.IsMinimised = false;
        test.RunSeconds(4);
        Assert.Equal("Broken.", LineText);
    }

    sealed class EmptyScreen(Node node) : SceneBase(node);

    AdvParts Parts => new("1020-1", () => outcomes.Add("seen"), () => outcomes.Add("left"), true, 0.4f);

    Text Line => test.Root.GetAllInChildren<Text>().First(static text => text.Node.Parent?.GetInParents<AdventureStage>() is not null && text.Wraps);

    string LineText => Line.Value;

    /// <summary>Letters that can be read so far.</summary>
    int VisibleLength => Math.Min(Line.MaxVisibleLength, Line.Length);

    void Play(params adventure_data[] rows)
    {
        test.Stage.DATA.adventure_data = rows;
        test.AddScene("SceneAdventure", Parts);
    }

    void SetAutoMessage(int isOn)
    {
        var settings = test.Stage.LocalStore.GetSetting();
        settings.automessage = isOn;
        test.Stage.LocalStore.SetSetting(settings);
    }

    adventure_data CreateLine(string name, string message)
    {
        var isFanZeng = name == FanZeng;
        return new()
        {
            chara_id = [GetCardId(XiangYu), GetCardId(FanZeng)], lighting = [isFanZeng ? 0 : 1, isFanZeng ? 1 : 0], emote_id = [0, 0], slide = [0, 0], fadein = [0, 0], fadeout = [0, 0],
            pos = [2, 4], sort = [0, 2], direction = [1, 0], background = "ground-camp", chara_name = name, message = message, message_size = 1,
        };
    }

    string GetCardId(string name) => $"{test.Stage.SD.sd_Card.First(card => card.name == name).ID}";
}
