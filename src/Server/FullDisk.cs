using Microsoft.Data.Sqlite;
using Microsoft.Extensions.Logging;

namespace Morvesk.Server;

/// <summary>Tells a disk without room from all other trouble: somebody can make some.</summary>
public static class FullDisk
{
    const int InDatabase = 13, InIndexOfLog = 4874, OnUnix = 28, OnWindows = unchecked((int)0x80070070);

    public static bool IsCauseOf(Exception error) => error
        is SqliteException { SqliteErrorCode: InDatabase } or SqliteException { SqliteExtendedErrorCode: InIndexOfLog }
        or IOException { HResult: OnUnix or OnWindows };

    /// <summary>Tells the host, who needs no more to help himself.</summary>
    internal static void Report(ILogger log, Exception error) => log.LogError("The disk is full: {Message}", error.Message);
}
