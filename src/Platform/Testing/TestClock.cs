namespace Morvesk.Platform;

/// <summary>A clock that a test sets by hand. Its timers still run in real time.</summary>
public sealed class TestClock(DateTimeOffset? start = null) : TimeProvider
{
    DateTimeOffset now = start ?? new(2030, 1, 1, 0, 0, 0, TimeSpan.Zero);
    long ticks;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override DateTimeOffset GetUtcNow() => now;

    public override long GetTimestamp() => ticks;

    public void Advance(TimeSpan time)
    {
        now += time;
        ticks += time.Ticks;
    }
}
