namespace Morvesk.Server;

/// <summary>The game's days and months: they begin at five in the morning, in the server's time zone.</summary>
sealed class Calendar(TimeProvider clock)
{
    const int DayStartHour = 5;

    /// <summary>The time at which this calendar was created. It doesn't advance.</summary>
    public DateTimeOffset Now { get; } = clock.GetLocalNow();

    public int Day => DateOnly.FromDateTime(GameDate).DayNumber;

    /// <summary>Months counted across years.</summary>
    public int Month => GameDate.Year * 12 + GameDate.Month;

    /// <summary>Epoch seconds, like all times that are sent.</summary>
    public int EndOfDay => GetDayStart(GameDate.Date.AddDays(1));

    /// <param name="month">Counted across years, like <see cref="Month"/>.</param>
    public int GetMonthStart(int month) => GetDayStart(new DateTime((month - 1) / 12, (month - 1) % 12 + 1, 1));

    DateTime GameDate => Now.DateTime.AddHours(-DayStartHour);

    int GetDayStart(DateTime date)
    {
        var begin = date.AddHours(DayStartHour);
        return (int)new DateTimeOffset(begin, clock.LocalTimeZone.GetUtcOffset(begin)).ToUnixTimeSeconds();
    }
}
