using Microsoft.Data.Sqlite;
using Microsoft.Extensions.Logging;

namespace Morvesk.Server;

/// <summary>Tells a disk without room from all other trouble: somebody can make some.</summary>
public static class FullDisk
{
    const int InDatabase = 13, InIndexOfLog = 4874, OnUnix = 28, OnWindows = unchecked((int)0x80070070);

    static long lastReport = -1; // in minutes since the machine has started

    public static bool IsCauseOf(Exception error) => error
        is SqliteException { SqliteErrorCode: InDatabase } or SqliteException { SqliteExtendedErrorCode: InIndexOfLog }
        or IOException { HResult: OnUnix or OnWindows };

    /// <summary>Tells the host, who needs no more to help himself. Every call meets the same trouble, so once a minute is enough.</summary>
    internal static void Report(ILogger log, Exception error)
    {
        var minute = Environment.TickCount64 / 60_000;
        if (Interlocked.Exchange(ref lastReport, minute) != minute)
            log.LogError("The disk is full: {Message}", error.Message);
    }
}
