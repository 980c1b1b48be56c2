using System.Globalization;
using Morvesk.Platform;

namespace Morvesk.Desktop;

/// <summary>
/// Writes down what happens on a stage, for those who look for a mistake. The log of the launch before stays beside it. Without room
/// on the disk the game goes on without a log.
/// </summary>
sealed class LogFile : IDisposable
{
    readonly StreamWriter file;

    public LogFile(string folder)
    {
        var path = Path.Combine(folder, "log.txt");
        if (File.Exists(path))
            File.Move(path, Path.Combine(folder, "log-before.txt"), overwrite: true);
        file = new(path) { AutoFlush = true };
    }

    public void Follow(Stage stage) => stage.Log.Written +=
        entry => Quietly(() => file.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{DateTime.Now:HH:mm:ss.fff} {entry}")));

    public void Dispose() => Quietly(file.Dispose);

    static void Quietly(Action work)
    {
        try
        {
            work();
        }
        catch (IOException)
        {
            // Nobody needs the log in order to play.
        }
    }
}
