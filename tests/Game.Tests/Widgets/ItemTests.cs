using R3;

namespace Morvesk.Tests;

public sealed class ItemTests : IDisposable
{
    readonly TestStage test = GameStage.Start();

    public void Dispose() => test.Dispose();

    [Theory]
    [InlineData(86400, "1 d left")]
    [InlineData(86399, "23 h left")]
    [InlineData(3599, "59 min left")]
    [InlineData(59, "1 min left")]
    [InlineData(0, "1 min left")]
    [InlineData(-1, "Over")]
    public void A_deadline_is_given_in_its_largest_whole_unit(int seconds, string text)
    {
        var label = test.Root.Label();
        new TimeLimitView(label).Init(test.Stage.TimeUtil.GetCurrentTime() + seconds);
        Assert.Equal(text, label.Value);
    }

    [Fact]
    public void A_countdown_follows_its_latest_deadline_until_it_is_stopped()
    {
        var label = test.Root.Label();
        var view = new TimeLimitView(label);
        view.Init(5);
        view.Init(122);
        test.RunSeconds(10);
        Assert.Equal("1 min left", label.Value);
        view.Init(20);
        test.RunSeconds(15);
        Assert.Equal("Over", label.Value);

        view.Init(3601 + 25);
        view.Stop();
        test.RunSeconds(30);
        Assert.Equal("1 h left", label.Value);
    }

    [Theory]
    [InlineData(0, 10, 9, "1 1", "10 M")]
    [InlineData(0, 10, 10, "-5 -9", "0 P")]
    [InlineData(0, 0, 0, "1", "0 ")]
    [InlineData(1, 0, 1, "1", "0 M")]
    public void A_counter_stays_between_its_ends(int min, int max, int start, string steps, string result)
    {
        var counter = new PartsCountNumber(test.Root, () => { });
        counter.Initialize(min, max, start);
        var lastValue = 0;
        using var subscription = counter.GetReactiveProperty().Subscribe(value => lastValue = value);
        foreach (var step in steps.Split(' '))
            counter.UpdateValue(int.Parse(step));

        var enabledButtons = string.Concat("MP".Where(button => test.Find($"Button_{button}").Get<PushButton>()!.Interactable));
        Assert.Equal((result, counter.GetCount()), ($"{lastValue} {enabledButtons}", lastValue));
    }

    // The player has 300 coins and nothing else.
    [Theory]
    [InlineData(1, 300, 1, "Button_Cp_7", true)]
    [InlineData(1, 301, 1, "Button_Cp_7", false)]
    [InlineData(1, 300, 0, "Button_Cp_7", false)]
    [InlineData(2, 500, 1, "Button_Mp_7", true)]
    [InlineData(13, 500, 1, "Button_Material_7", true)]
    public void A_buy_button_shows_the_way_to_pay_and_whether_the_player_can(int type, int num, int possible, string name, bool isEnabled)
    {
        test.Stage.DATA.pc = new() { cp = 300 };
        new PartsButtonBuyItem(test.Root, (_, _) => Task.CompletedTask).UpdateButton(1, new() { cost = [new(9, 9, 9), new(type, type, num)], buy_possible = possible }, idx: 7);
        Assert.Equal(isEnabled, test.Find(name).Get<PushButton>()!.Interactable);
        Assert.Contains($"{num}", test.Texts);
    }

    [Fact]
    public void Merit_is_shown_with_its_month_and_end()
    {
        new PartsMomo(test.Root).SetText(7, 1500, 1800000000);
        Assert.Equal(["Merit of month 7", "Until 2027/01/15 08:00", "1,500"], test.Texts);
    }
}
