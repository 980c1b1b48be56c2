namespace Morvesk.Platform;

/// <summary>What happened on a stage. The game prints it, tests read it as a journal.</summary>
public sealed class Log
{
    public event Action<LogEntry>? Written;

    /// <param name="kind">One word to filter by, such as "scene" or "sound".</param>
    public void Write(string kind, string text) => Written?.Invoke(new(kind, text, null));

    /// <param name="doing">What was going on when it failed.</param>
    public void Error(string doing, Exception error) =>
        Written?.Invoke(new(LogEntry.ErrorKind, $"{doing}: {error.Message}", error));
}

public readonly record struct LogEntry(string Kind, string Text, Exception? Error)
{
    public const string ErrorKind = "error";

    public override string ToString() => Error is null ? $"{Kind}: {Text}" : $"{Kind}: {Text}\n{Error}";
}
