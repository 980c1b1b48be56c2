using System.Numerics;
using R3;

namespace Morvesk.Platform.Tests;

public sealed class TourTests : IDisposable
{
    readonly TestStage test = new();
    readonly List<string> clicked = [];
    readonly Node panel;
    readonly TextField field;
    readonly Node shade;

    public TourTests()
    {
        panel = AddBox("Panel", test.Root, new(0, 200));
        field = new(AddBox("Name", test.Root, new(0, -300)));
        foreach (var number in (int[])[1, 2])
        {
            var row = AddBox("Row", test.Root, new(0, -100 * number));
            AddBox("Button_Buy", row, default).Name = "Button_Buy";
            new Button(row.Children[0]).Clicked += () => clicked.Add($"buy {number}");
        }
        new Button(panel).Clicked += () => test.Stage.Run(OpenLater);
        shade = AddBox("Shade", test.Root, default);
        (shade.Size, shade.Active) = (new(640, 1136), false);
    }

    public void Dispose() => test.Dispose();

    [Fact]
    public void A_tour_does_what_a_player_does()
    {
        var (hasPassed, log) = Play(
            "# A comment, and an empty line",
            "",
            "size 360x640 1280x800",
            "tap Row#2/Button_Buy   # the second one",
            "tap Panel",
            "expect \"Goodbye\" or \"Welcome back\" within 3",
            "tap Name",
            "type \"諸葛亮 # 1\"",
            "tell Name",
            "drag Panel by 40 -60",
            "save end",
            "gone \"Goodbye\"",
            "time Walk");

        Assert.True(hasPassed, log);
        Assert.Equal(["buy 2"], clicked);
        Assert.Equal("諸葛亮 # 1", field.Value.Value);
        Assert.Equal(new Vector2(360, 640), test.Stage.Window.PixelSize);
        Assert.Contains("Name: 諸葛亮 # 1", log);
        Assert.Matches(@"Walk: \d+\.\d\d s", log);
    }

    [Fact]
    public void Whatever_a_list_holds_is_reached_even_while_it_grows()
    {
        var list = new ScrollView(new("List", test.Root) { Size = new(200, 300) });
        list.Scrolled.Subscribe(_ => list.Content.Size = new(200, Math.Min(1500, 400 + list.Content.Position.Y)));
        var (first, last) = (AddBox("First One", list.Content, new(0, -50)), AddBox("Last One", list.Content, new(0, -700)));
        first.Anchor = last.Anchor = Anchor.Top;
        new Button(last).Clicked += () => clicked.Add("last");

        var (hasPassed, log) = Play("wheel First_One to Last_One", "tap Last_One", "wheel List -30", "gone Last_One");
        Assert.True(hasPassed, log);
        Assert.Equal(["last"], clicked);
        Assert.Equal(0, list.FractionFromBottom);
        Assert.Contains("Nobody did not appear", Play("wheel List to Nobody within 0.5").Log);
    }

    [Fact]
    public void A_game_adds_words_of_its_own()
    {
        var words = new Dictionary<string, TourCommand>
        {
            ["buy"] = static line =>
            {
                var count = line.ReadNumber("how many");
                return async player =>
                {
                    for (var i = 0; i < count; i++)
                        await player.Hold(new("Row#2/Button_Buy"), 0);
                };
            },
        };
        Assert.True(test.Run(() => new Tour("walk.tour", ["speed 4", "buy 3"], words).Play(test.Stage, "")));
        Assert.Equal(["buy 2", "buy 2", "buy 2"], clicked);
        Assert.Equal(4, test.Stage.Clock.Scale);
        Assert.StartsWith("walk.tour:1: buy", Assert.Throws<FormatException>(() => new Tour("walk.tour", ["buy"], words)).Message);
    }

    [Theory]
    [InlineData("tap Button_Sell", "Button_Sell did not appear")]
    [InlineData("tap Row#3/Button_Buy", "Row#3/Button_Buy did not appear")]
    [InlineData("expect \"Sold out\"", "\"Sold out\" did not appear")]
    [InlineData("gone Panel", "Panel is still there")]
    [InlineData("type \"Liu Bei\"", "no text field was tapped")]
    public void A_step_that_cannot_be_done_says_why_and_what_is_there(string step, string reason)
    {
        var (hasPassed, log) = Play("wait Panel", step + " within 0.5", "tap Row#1/Button_Buy");

        Assert.False(hasPassed);
        Assert.Contains($"walk.tour:2: {step}", log);
        Assert.Contains(reason, log);
        Assert.Contains("can be tapped: Panel, Name, Button_Buy", log);
        Assert.Empty(clicked);
    }

    [Fact]
    public void What_lies_under_something_else_is_not_tapped()
    {
        shade.Show();
        var (hasPassed, log) = Play("tap Panel within 0.5");
        Assert.False(hasPassed);
        Assert.Contains("Stage/Shade lies over it", log);
    }

    [Fact]
    public void A_button_is_tapped_once_it_is_seen_and_switched_on()
    {
        var (group, button) = (new Group(panel) { Opacity = 0 }, panel.Get<Button>()!);
        Assert.Contains("Panel did not appear", Play("tap Panel within 0.5").Log);

        (group.Opacity, button.Interactable) = (1, false);
        Assert.Contains("Panel is switched off", Play("tap Panel within 0.5").Log);

        test.Stage.Run(async () =>
        {
            await Wait.Seconds(1);
            button.Interactable = true;
        });
        Assert.True(Play("tap Panel", "expect \"Welcome back\"").HasPassed);
    }

    [Fact]
    public void A_machine_that_stands_still_for_a_minute_fails_no_tour()
    {
        var hasPassed = false;
        var tour = test.Stage.Run(async () => { hasPassed = await new Tour("walk.tour", "tap Panel", "expect \"Welcome back\" within 3").Play(test.Stage, ""); });
        test.RunSeconds(0.5);
        test.RunFrame(TimeSpan.FromMinutes(1));
        test.RunUntil(() => tour.IsDone);
        Assert.True(hasPassed);
    }

    [Fact]
    public void Going_back_closes_nothing_else_when_the_machine_stalls()
    {
        var presses = 0;
        test.Stage.RunEachFrame(FramePhase.Update, () =>
        {
            if (!test.Stage.Inputs.ThisFrame.Contains(Input.KeyDown(Key.Escape)))
                return;
            presses++;
            test.Stage.Run(async () =>
            {
                await Wait.Seconds(0.3f);
                panel.Hide();
            });
        });
        var tour = test.Stage.Run(() => new Tour("walk.tour", "leave Panel").Play(test.Stage, ""));
        test.RunUntil(() => presses > 0);
        test.RunFrames(5);
        test.RunFrame(TimeSpan.FromSeconds(1));
        test.RunUntil(() => tour.IsDone);
        Assert.Equal(1, presses);
    }

    [Fact]
    public void Tours_share_the_steps_of_a_file_beside_them()
    {
        var folder = Directory.CreateTempSubdirectory("morvesk-");
        File.WriteAllLines(Path.Combine(folder.FullName, "greeting.steps"), ["tap Panel", "expect \"Welcome back\""]);
        Assert.True(test.Run(() => new Tour(Path.Combine(folder.FullName, "walk.tour"), "walk greeting.steps", "tap Row#2/Button_Buy").Play(test.Stage, "")));
        Assert.Equal(["buy 2"], clicked);
        folder.Delete(recursive: true);
    }

    [Fact]
    public void Steps_can_be_walked_for_whatever_buttons_there_are()
    {
        foreach (var (index, name) in new[] { "Button_Sell", "Button_Mix" }.Index())
            new Button(AddBox(name, panel, new(0, 100 * (index + 1)))).Clicked += () => clicked.Add(name);
        var folder = Directory.CreateTempSubdirectory("morvesk-");
        File.WriteAllLines(Path.Combine(folder.FullName, "try.steps"), ["tap {button}"]);
        Assert.True(test.Run(() => new Tour(Path.Combine(folder.FullName, "walk.tour"), "walk try.steps for Panel").Play(test.Stage, "")));
        Assert.Equal(["Button_Sell", "Button_Mix"], clicked);
        folder.Delete(recursive: true);
    }

    [Theory]
    [InlineData("jump Panel")]
    [InlineData("walk away")]
    [InlineData("tap")]
    [InlineData("tap \"Buy\"")]
    [InlineData("tap Panel twice")]
    [InlineData("hold Panel long")]
    [InlineData("drag Panel Row")]
    [InlineData("size 640")]
    [InlineData("press Any")]
    [InlineData("tap Panel within reach")]
    public void A_line_that_makes_no_sense_is_refused_before_anything_is_played(string line) =>
        Assert.StartsWith($"walk.tour:2: {line}", Assert.Throws<FormatException>(() => new Tour("walk.tour", "tap Panel", line)).Message);

    (bool HasPassed, string Log) Play(params string[] lines)
    {
        var hasPassed = test.Run(() => new Tour("walk.tour", lines).Play(test.Stage, ""));
        return (hasPassed, string.Join('\n', test.Journal.Where(entry => entry.Kind == "tour").Select(entry => entry.Text)));
    }

    async Task OpenLater()
    {
        await Wait.Seconds(1);
        _ = new Text(AddBox("Greeting", test.Root, new(0, 400))) { Value = "Welcome <color=#ffbb00>back</color>", TakesInput = false };
    }

    static Node AddBox(string name, Node parent, Vector2 position)
    {
        var box = new Node(name, parent) { Size = new(200, 80), Position = position };
        _ = new Image(box);
        return box;
    }
}
