namespace Morvesk;

/// <summary>Counts down to a deadline in days, hours or minutes: <c>new TimeLimitView(row.Note()).Init(present.receive_limit)</c>.</summary>
public sealed class TimeLimitView(Text limitDateText) : GameComponent(limitDateText.Node)
{
    const int Day = 86400, Hour = 3600, Minute = 60, Week = 7 * Day;

    Routine? countdown;

    /// <summary>Whether the deadline is near enough for a countdown: less than a week away. 0 stands for no deadline.</summary>
    public bool IsNear(long limit) => limit > 0 && limit < TimeUtil.GetCurrentTime() + Week;

    /// <summary>Starts, or switches to another deadline.</summary>
    /// <param name="limit">Epoch seconds.</param>
    public void Init(long limit)
    {
        Stop();
        countdown = Run(async () =>
        {
            while (TimeLimit(limit - TimeUtil.GetCurrentTime()))
                await Seconds(1);
        });
    }

    /// <summary>Stops the countdown and leaves the text as it is.</summary>
    public void Stop() => countdown?.Stop();

    /// <returns>Whether any time is left.</returns>
    bool TimeLimit(long seconds)
    {
        limitDateText.Value = seconds < 0 ? GetHomeText("TIME_OVER_MESSAGE") : TimeDisp(seconds);
        return seconds >= 0;
    }

    string TimeDisp(long seconds) => seconds switch
    {
        >= Day => GetHomeText("TIME_LIMIT_FORMAT_1", seconds / Day),
        >= Hour => GetHomeText("TIME_LIMIT_FORMAT_2", seconds / Hour),
        _ => GetHomeText("TIME_LIMIT_FORMAT_3", Math.Max(1, seconds / Minute)),
    };
}
