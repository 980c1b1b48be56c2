using System.Diagnostics;

namespace Morvesk.Desktop;

/// <summary>Limits the frame rate.</summary>
sealed class FrameLimiter
{
    /// <summary>Windows may sleep this much longer than asked, so there the end of each pause is spent awake.</summary>
    static readonly TimeSpan Oversleep = TimeSpan.FromMilliseconds(1.5);

    long due = Stopwatch.GetTimestamp();

    /// <param name="rate">Frames a second; 0 for as many as possible.</param>
    public void Wait(int rate)
    {
        var now = Stopwatch.GetTimestamp();
        if (rate <= 0)
        {
            due = now;
            return;
        }

        // After a late frame the beat starts afresh; missed frames are not made up for.
        due = Math.Max(due + Stopwatch.Frequency / rate, now);
        var remaining = Stopwatch.GetElapsedTime(now, due);
        if (!OperatingSystem.IsWindows())
        {
            // Half a millisecond too early or too late is made up for by the next frame.
            Thread.Sleep((int)Math.Round(remaining.TotalMilliseconds));
            return;
        }
        if (remaining > Oversleep)
            Thread.Sleep(remaining - Oversleep);
        while (Stopwatch.GetTimestamp() < due)
            Thread.SpinWait(20);
    }
}
