namespace Morvesk.Tests;

public sealed class BatteryTests
{
    [Theory]
    [InlineData(85, false, "85", false)]
    [InlineData(21, true, "21", false)]
    [InlineData(20, false, "20", true)]
    [InlineData(-1, true, "0", true)]
    [InlineData(150, true, "100", false)]
    public void A_battery_shows_its_level_and_warns_when_it_is_low(int level, bool isCharging, string text, bool isWarning)
    {
        using var test = GameStage.Start();
        test.Stage.Register<IMachine>(new NoMachine { BatteryPercent = level, IsCharging = isCharging });
        test.SceneManager.AddParts("PartsBattery");
        test.RunUntil(() => test.Texts.Any());
        Assert.Equal([$"{text}<size=16>%</size>"], test.Texts);
        var parts = test.Root.Find("PartsBattery")!;
        Assert.Equal(isWarning, parts.GetAllInChildren<Text>().Single().Tint != Color.White);
        Assert.Equal(isCharging, parts.GetAllInChildren<Image>().First().IsActive);
    }

    [Fact]
    public void Without_a_battery_nothing_is_seen()
    {
        using var test = GameStage.Start();
        test.SceneManager.AddParts("PartsBattery");
        test.RunUntil(() => test.SceneManager.GetPart<PartsBattery>("PartsBattery") is { IsActive: true });
        Assert.Empty(test.Texts);
    }
}
