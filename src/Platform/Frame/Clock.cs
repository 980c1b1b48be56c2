namespace Morvesk.Platform;

/// <summary>All times of a stage, from one source. Everything but <see cref="UtcNow"/> and <see cref="LocalNow"/> stays the same within a frame.</summary>
public sealed class Clock
{
    /// <summary>A longer frame counts as this long, so that the game doesn't jump.</summary>
    const double MaxStep = 0.1;

    readonly TimeProvider source;
    long lastTick;

    internal Clock(TimeProvider source)
    {
        this.source = source;
        lastTick = source.GetTimestamp();
    }

    /// <summary>Frames since the start; 0 before the first one.</summary>
    public long Frame { get; private set; }

    /// <summary>Game seconds since the start, scaled.</summary>
    public double Now { get; private set; }

    /// <summary>Seconds since the start, regardless of the scale and of long frames.</summary>
    public double RealNow { get; private set; }

    /// <summary>Game time of this frame in seconds.</summary>
    public float Delta { get; private set; }

    public float RealDelta { get; private set; }

    /// <summary>Speed of game time: 1 is normal, 0 is paused.</summary>
    public float Scale { get; set; } = 1;

    /// <summary>A second speed factor, with which the game itself can slow down or speed up, independently of <see cref="Scale"/>.</summary>
    public float Speed { get; set; } = 1;

    public DateTime UtcNow => source.GetUtcNow().UtcDateTime;

    public DateTimeOffset LocalNow => source.GetLocalNow();

    /// <summary>The time zone of the device.</summary>
    public TimeZoneInfo TimeZone => source.LocalTimeZone;

    internal void Step()
    {
        var tick = source.GetTimestamp();
        var seconds = source.GetElapsedTime(lastTick, tick).TotalSeconds;
        lastTick = tick;

        var step = Math.Min(seconds, MaxStep) * Scale * Speed;
        Frame++;
        RealNow += seconds;
        RealDelta = (float)seconds;
        Now += step;
        Delta = (float)step;
    }
}
