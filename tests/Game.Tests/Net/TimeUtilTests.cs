namespace Morvesk.Tests;

public sealed class TimeUtilTests
{
    [Fact]
    public void The_servers_clock_runs_on_between_answers()
    {
        using var test = new RpcStage();
        var (clock, time) = (test.Stage.Clock, test.Stage.TimeUtil);
        test.Answer("""{"common":{"time":1000}}""", () => test.Stage.RPCs.TopIndex());
        var start = clock.RealNow;
        test.RunSeconds(30);
        test.Answer("""{"common":{"time":1000}}""", () => test.Stage.RPCs.TopIndex()); // an old answer that comes late

        Assert.Equal(1000 + clock.RealNow - start, time.GetCurrentTime(), tolerance: 1.1);
        Assert.True(time.CheckStaticDataTime(time.GetCurrentTime(), time.GetCurrentTime() + 1));
        Assert.False(time.CheckStaticDataTime(0, time.GetCurrentTime()));
    }

    [Theory]
    [InlineData("2030-01-15T12:00:00Z", "2030/01/15 13:00")]
    [InlineData("2030-07-15T12:00:00Z", "2030/07/15 14:00")]
    public void Summer_time_depends_on_the_date_that_is_shown(string moment, string shown)
    {
        using var stage = new Stage(new SummerTime());
        var time = stage.TimeUtil.Unix2DateTime(DateTimeOffset.Parse(moment).ToUnixTimeSeconds());
        Assert.Equal(shown, TimeUtil.TimeFormat(time));
    }

    [Theory]
    [InlineData(5, 29)]
    [InlineData(1, 30)]
    public void Age_goes_up_in_the_month_of_birth(int month, int age)
    {
        using var test = new RpcStage();
        test.Answer($$$"""{"common":{"time":{{{new DateTimeOffset(2030, 1, 15, 0, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds()}}}}}""", () => test.Stage.RPCs.TopIndex());
        Assert.Equal(age, test.Stage.TimeUtil.CheckAge(2000, month));
    }

    [Theory]
    [InlineData("2018-02-03 14:05", "2:5 p.m., Feb 3, 2018")]
    [InlineData("2018-02-03 00:30", "12:30 a.m., Feb 3, 2018")]
    public void English_dates_use_the_twelve_hour_clock(string time, string shown) => Assert.Equal(shown, TimeUtil.TimeFormatEN(DateTime.Parse(time)));

    /// <summary>An hour ahead, and another one from April to September.</summary>
    sealed class SummerTime : TimeProvider
    {
        public override TimeZoneInfo LocalTimeZone { get; } = TimeZoneInfo.CreateCustomTimeZone("Test", TimeSpan.FromHours(1), "", "", "",
        [
            TimeZoneInfo.AdjustmentRule.CreateAdjustmentRule(DateTime.MinValue.Date, DateTime.MaxValue.Date, TimeSpan.FromHours(1),
                TimeZoneInfo.TransitionTime.CreateFixedDateRule(default, 4, 1), TimeZoneInfo.TransitionTime.CreateFixedDateRule(default, 10, 1)),
        ]);
    }
}
