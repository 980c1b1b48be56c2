using System.Collections.Concurrent;
using System.Globalization;
using System.Text;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>
/// Writes down and prints what happens on a stage, for anyone hunting a bug. The log of the previous launch stays beside it. Without room
/// on the disk, or without its terminal, the game goes on.
/// </summary>
sealed class LogFile : IDisposable
{
    /// <summary>Bytes, far more than an evening writes. A bad server could fill the disk.</summary>
    const long MaxBytes = 50_000_000;

    static readonly TimeSpan Timeout = TimeSpan.FromSeconds(1);

    readonly StreamWriter file;
    readonly BlockingCollection<LogEntry> unprinted = [];
    readonly Task printing;

    public LogFile(string folder)
    {
        var path = Path.Combine(folder, "log.txt");
        if (File.Exists(path))
            IgnoreErrors(() => SafeFile.Move(path, Path.Combine(folder, "log-before.txt"))); // on Windows another program may be reading it
        file = new(path, append: false, new UTF8Encoding()) { AutoFlush = true }; // the default encoding writes nothing more after half an emoji
        // A terminal freezes after Ctrl+S, and on Windows after a click into it. The game must not.
        printing = Task.Factory.StartNew(Print, TaskCreationOptions.LongRunning);
    }

    public void Follow(Stage stage) => stage.Log.Written += entry =>
    {
        IgnoreErrors(() =>
        {
            if (file.BaseStream.Length < MaxBytes)
                file.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{DateTime.Now:HH:mm:ss.fff} {entry}"));
        });
        unprinted.Add(entry);
    };

    public void Dispose()
    {
        IgnoreErrors(file.Dispose);
        unprinted.CompleteAdding();
        printing.Wait(Timeout);
    }

    void Print()
    {
        foreach (var entry in unprinted.GetConsumingEnumerable())
            IgnoreErrors(() => (entry.Error is null ? Console.Out : Console.Error).WriteLine(entry));
    }

    static void IgnoreErrors(Action work)
    {
        try
        {
            work();
        }
        catch (Exception)
        {
            // Nobody needs the log in order to play.
        }
    }
}
