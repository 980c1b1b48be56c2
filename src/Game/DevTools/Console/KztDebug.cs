using System.Globalization;

namespace Morvesk;

/// <summary>Writes log entries that begin with the time, and files in the "logs" folder of the game's data.</summary>
sealed class KztDebug(Stage stage)
{
    const string Kind = "debug";

    /// <summary>The time as a prefix for messages, with colour tags.</summary>
    public string now() => string.Create(CultureInfo.InvariantCulture, $"<color=\"#00ffffff\">{stage.Clock.LocalNow:HH:mm:ss.fff}: </color>");

    public void Log(object message) => stage.Log.Write(Kind, $"{now()}{message}");

    public void LogWarning(object message) => stage.Log.Write("warning", $"{now()}{message}");

    public void LogError(object message) => stage.Log.Error(now(), new InvalidOperationException($"{message}"));

    public string GetPath(string filename) => Path.Combine(stage.Device.Folder, "logs", Path.GetFileName(filename));

    /// <returns>Whether it was written. A failure doesn't stop the game.</returns>
    public bool WriteToFile(string filename, string data, bool append)
    {
        try
        {
            using var file = new StreamWriter(PreparePath(filename), append);
            file.WriteLine(data);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            stage.Log.Write(Kind, $"{filename} was not written: {error.Message}");
            return false;
        }
    }

    public void WriteToFile(string filename, byte[] data) => File.WriteAllBytes(PreparePath(filename), data);

    string PreparePath(string filename)
    {
        var path = GetPath(filename);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        return path;
    }
}

static class KztDebugStageExtensions
{
    extension(Stage stage)
    {
        public KztDebug KztDebug => stage.GetOrAdd(static stage => new KztDebug(stage));
    }
}
