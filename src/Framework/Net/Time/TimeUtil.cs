using System.Globalization;

namespace Morvesk;

/// <summary>
/// The server's time, by which everything opens, ends and expires, and the dates that the player reads. Times are epoch seconds.
/// </summary>
public sealed class TimeUtil(Stage stage)
{
    int serverTime;
    double lastUpdateTime;

    /// <summary>Sets the clock by the latest answer. Between answers it runs on by itself, whatever the player does to the device's clock.</summary>
    internal void UpdateTime()
    {
        if (stage.DATA.common is { } common && common.time != serverTime)
            (serverTime, lastUpdateTime) = (common.time, stage.Clock.RealNow);
    }

    /// <summary>The server's time now.</summary>
    public int GetCurrentTime() => serverTime + (int)(stage.Clock.RealNow - lastUpdateTime);

    /// <summary>Whether the server's time lies in a period. The end itself is no longer part of it.</summary>
    public bool CheckStaticDataTime(long starttime, long endtime) => starttime <= GetCurrentTime() && GetCurrentTime() < endtime;

    /// <summary>The device's own date.</summary>
    public DateTime GetCurrentDate() => stage.Clock.LocalNow.DateTime;

    public long GetCurrentUnixTime() => GetUnixTime(stage.Clock.UtcNow);

    /// <summary>Converts a time to the player's local date.</summary>
    public DateTime Unix2DateTime(long unixtime) => TimeZoneInfo.ConvertTimeFromUtc(GetDateTime(unixtime), stage.Clock.TimeZone);

    /// <summary>The age in whole years of somebody born in that month, by the server's time: it decides what they can buy.</summary>
    public int CheckAge(int year, int month)
    {
        var today = Unix2DateTime(GetCurrentTime());
        return today.Year - year - (today.Month < month ? 1 : 0);
    }

    public static DateTime GetDateTime(long unixtime) => DateTime.UnixEpoch.AddSeconds(unixtime);

    public static long GetUnixTime(DateTime utc) => (long)(utc - DateTime.UnixEpoch).TotalSeconds;

    public static string TimeFormat(DateTime time) => TimeFormatJP(time);

    public static string TimeFormatJP(DateTime time) => time.ToString("yyyy/MM/dd HH:mm", CultureInfo.InvariantCulture);

    public static string TimeFormatEN(DateTime time) =>
        string.Create(CultureInfo.InvariantCulture, $"{time:h:m} {(time.Hour < 12 ? "a.m." : "p.m.")}, {time:MMM d, yyyy}");

    public static string DayFormat(DateTime time) => time.ToString("yyyy/MM/dd", CultureInfo.InvariantCulture);
}
