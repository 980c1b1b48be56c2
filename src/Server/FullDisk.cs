using Microsoft.Data.Sqlite;

namespace Morvesk.Server;

/// <summary>Recognises errors caused by a full disk, which the host can fix.</summary>
public static class FullDisk
{
    const int InDatabase = 13, InWalIndex = 4874, OnUnix = 28, OnWindows = unchecked((int)0x80070070);

    /// <summary>Ignores inner exceptions.</summary>
    public static bool IsCauseOf(Exception error) => error
        is SqliteException { SqliteErrorCode: InDatabase } or SqliteException { SqliteExtendedErrorCode: InWalIndex }
        or IOException { HResult: OnUnix or OnWindows };
}
