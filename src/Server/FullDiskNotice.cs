using Microsoft.Extensions.Logging;

namespace Morvesk.Server;

/// <summary>Tells the host that his disk is full; he needs no more to help himself. Every call meets the same trouble, so once a minute is enough.</summary>
sealed class FullDiskNotice(ILogger log, TimeProvider clock)
{
    long lastMinute = -1;

    public void Give(Exception error)
    {
        var minute = clock.GetTimestamp() / clock.TimestampFrequency / 60;
        if (Interlocked.Exchange(ref lastMinute, minute) != minute)
            log.LogError("The disk is full: {Message}", error.Message);
    }
}
