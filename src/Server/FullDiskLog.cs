using Microsoft.Extensions.Logging;

namespace Morvesk.Server;

/// <summary>Tells the host that the disk is full; they need no details. Every call fails the same way, so once a minute is enough.</summary>
sealed class FullDiskLog(ILogger log, TimeProvider clock)
{
    long lastMinute = -1;

    public void Report(Exception error)
    {
        var minute = clock.GetTimestamp() / clock.TimestampFrequency / 60;
        if (Interlocked.Exchange(ref lastMinute, minute) != minute)
            log.LogError("The disk is full: {Message}", error.Message);
    }
}
