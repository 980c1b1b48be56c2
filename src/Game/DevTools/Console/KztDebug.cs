using System.Globalization;

namespace Morvesk;

/// <summary>Writes log entries that begin with the time, and files in the "logs" folder of the game's data.</summary>
sealed class KztDebug(Stage stage)
{
    const string Kind = "debug";

    /// <summary>The time as a prefix for messages, with colour tags.</summary>
    public string now() => string.Create(CultureInfo.InvariantCulture, $"<color=\"#00ffffff\">{stage.Clock.Local:HH:mm:ss.fff}: </color>");

    public void Log(object message) => stage.Log.Write(Kind, $"{now()}{message}");

    public void LogWarning(object message) => stage.Log.Write("warning", $"{now()}{message}");

    public void LogError(object message) => stage.Log.Error(now(), new InvalidOperationException($"{message}"));

    public string PathOf(string filename) => Path.Combine(stage.Device.Folder, "logs", Path.GetFileName(filename));

    /// <returns>Whether it was written. A failure doesn't stop the game.</returns>
    public bool WriteToFile(string filename, string data, bool append)
    {
        try
        {
            using var file = new StreamWriter(Opened(filename), append);
            file.WriteLine(data);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            stage.Log.Write(Kind, $"{filename} was not written: {error.Message}");
            return false;
        }
    }

    public void WriteToFile(string filename, byte[] data) => File.WriteAllBytes(Opened(filename), data);

    string Opened(string filename)
    {
        var path = PathOf(filename);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        return path;
    }
}

static class KztDebugOfStage
{
    extension(Stage stage)
    {
        public KztDebug KztDebug => stage.One(static stage => new KztDebug(stage));
    }
}
