using System.Runtime.InteropServices;
using Microsoft.Data.Sqlite;

namespace Morvesk.Server;

/// <summary>
/// The database with everything that must not be lost. A committed transaction is on disk, even if the program or the machine crashes right after it.
/// </summary>
sealed class Database : IDisposable
{
    const int Damaged = 11, NotADatabase = 26, KeepLog = 10; // SQLite's own codes

    readonly SqliteConnection connection;
    readonly SemaphoreSlim gate = new(1);

    /// <exception cref="DamagedDatabaseException">The file is damaged, or not a database.</exception>
    public Database(string file)
    {
        RestrictAccess(file);
        connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());
        try
        {
            ReadAhead(file);
            connection.Open();
            connection.Execute($"PRAGMA journal_mode = WAL");
            EmptyLogAtEnd();
            connection.Execute($"PRAGMA synchronous = FULL");
            if (connection.Value<string>($"PRAGMA quick_check(1)") != "ok")
                throw new DamagedDatabaseException(file, null);
            Schema.Update(connection);
        }
        catch (Exception error)
        {
            connection.Dispose();
            if (error is SqliteException { SqliteErrorCode: Damaged or NotADatabase })
                throw new DamagedDatabaseException(file, error);
            throw;
        }
    }

    /// <summary>Runs an action in its own transaction, one at a time. An exception rolls it back.</summary>
    public async Task<T> Run<T>(Func<SqliteConnection, T> work)
    {
        await gate.WaitAsync();
        try
        {
            using var transaction = connection.BeginTransaction();
            var result = work(connection);
            transaction.Commit();
            return result;
        }
        finally
        {
            gate.Release();
        }
    }

    /// <summary>
    /// Reads the whole file once, so that the system has it in memory. The integrity check jumps around in it, which is many times slower on a cold
    /// disk.
    /// </summary>
    static void ReadAhead(string file)
    {
        if (!File.Exists(file))
            return; // On Windows SQLite creates it.
        using var stream = new FileStream(file, new FileStreamOptions { Share = FileShare.ReadWrite, Options = FileOptions.SequentialScan, BufferSize = 0 });
        var buffer = new byte[1024 * 1024];
        while (stream.Read(buffer) > 0)
        {
        }
    }

    /// <summary>Lets only the server's own user read the database, including the files that SQLite puts beside it.</summary>
    static void RestrictAccess(string file)
    {
        const UnixFileMode OwnerOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        if (OperatingSystem.IsWindows())
            return;
        foreach (var part in (string[])[file, file + "-wal", file + "-shm"])
        {
            if (part != file && !File.Exists(part))
                continue;
            // If the file can't be written, this error contains its name; SQLite's does not.
            new FileStream(part, new FileStreamOptions { Mode = FileMode.OpenOrCreate, Access = FileAccess.Write, UnixCreateMode = OwnerOnly }).Dispose();
            try
            {
                File.SetUnixFileMode(part, OwnerOnly);
            }
            catch (Exception error) when (error is UnauthorizedAccessException or IOException)
            {
                // Some drives have no permissions, such as those of Windows.
            }
        }
    }

    /// <summary>
    /// Otherwise SQLite deletes its log. A program that synchronises the folder with another machine deletes it there only a minute later, and until
    /// then SQLite would write the old log over the newer players. A file that is empty arrives at once.
    /// </summary>
    void EmptyLogAtEnd()
    {
        connection.Execute($"PRAGMA journal_size_limit = 100000000"); // any limit empties it at the end; a small one also slows every commit
        var isOn = 1;
        SetFileOption(connection.Handle!, null, KeepLog, ref isOn);
    }

    [DllImport("e_sqlite3", EntryPoint = "sqlite3_file_control")]
    static extern int SetFileOption(SafeHandle connection, string? name, int option, ref int value);

    /// <summary>Waits for the current transaction.</summary>
    public void Dispose()
    {
        gate.Wait();
        connection.Dispose();
    }
}
