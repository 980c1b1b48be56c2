using Microsoft.Data.Sqlite;

namespace Morvesk.Server;

/// <summary>
/// The file in which everything lies that must not be lost. What a transaction confirmed is on disk, whenever the program
/// or the machine stops.
/// </summary>
sealed class Database : IDisposable
{
    const int Damaged = 11, NoDatabase = 26; // SQLite's own codes

    readonly SqliteConnection connection;
    readonly SemaphoreSlim turn = new(1);

    /// <exception cref="DamagedPlayersException">The file is none, or not whole.</exception>
    public Database(string file)
    {
        KeepFromOthers(file);
        connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());
        try
        {
            ReadAhead(file);
            connection.Open();
            connection.Execute($"PRAGMA journal_mode = WAL");
            connection.Execute($"PRAGMA synchronous = FULL");
            if (connection.Value<string>($"PRAGMA quick_check(1)") != "ok")
                throw new DamagedPlayersException(file, null);
            Schema.Update(connection);
        }
        catch (Exception error)
        {
            connection.Dispose();
            if (error is SqliteException { SqliteErrorCode: Damaged or NoDatabase })
                throw new DamagedPlayersException(file, error);
            throw;
        }
    }

    /// <summary>Does the work in a transaction of its own, one after the other. An exception undoes all of it.</summary>
    public async Task<T> Run<T>(Func<SqliteConnection, T> work)
    {
        await turn.WaitAsync();
        try
        {
            using var transaction = connection.BeginTransaction();
            var result = work(connection);
            transaction.Commit();
            return result;
        }
        finally
        {
            turn.Release();
        }
    }

    /// <summary>
    /// The check follows the pages of each table across the whole file. A cold disk is many times as fast when it reads from front to end, and
    /// then the system has all of it at hand.
    /// </summary>
    static void ReadAhead(string file)
    {
        if (!File.Exists(file))
            return; // On Windows SQLite makes it.
        using var stream = new FileStream(file, new FileStreamOptions { Share = FileShare.ReadWrite, Options = FileOptions.SequentialScan, BufferSize = 0 });
        var part = new byte[1024 * 1024];
        while (stream.Read(part) > 0)
        {
        }
    }

    /// <summary>Only the user whom the server runs for may read it. What SQLite puts beside it gets the same rights.</summary>
    static void KeepFromOthers(string file)
    {
        const UnixFileMode Mine = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        if (OperatingSystem.IsWindows())
            return;
        foreach (var part in (string[])[file, file + "-wal", file + "-shm"])
        {
            if (part != file && !File.Exists(part))
                continue;
            // Fails with the name of a file that cannot be written, which SQLite does not tell.
            new FileStream(part, new FileStreamOptions { Mode = FileMode.OpenOrCreate, Access = FileAccess.Write, UnixCreateMode = Mine }).Dispose();
            try
            {
                File.SetUnixFileMode(part, Mine);
            }
            catch (Exception error) when (error is UnauthorizedAccessException or IOException)
            {
                // Some drives know no rights, such as those of Windows.
            }
        }
    }

    /// <summary>Lets the transaction that is under way come to its end.</summary>
    public void Dispose()
    {
        turn.Wait();
        connection.Dispose();
    }
}
