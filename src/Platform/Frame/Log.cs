namespace Morvesk.Platform;

/// <summary>Events and errors on a stage. The game prints them, tests read them as a journal.</summary>
public sealed class Log
{
    public event Action<LogEntry>? Written;

    /// <param name="kind">One word to filter by, such as "scene" or "sound".</param>
    public void Write(string kind, string text) => Written?.Invoke(new(kind, text, null));

    /// <param name="operation">What the program was doing when it failed.</param>
    public void Error(string operation, Exception error) =>
        Written?.Invoke(new(LogEntry.ErrorKind, $"{operation}: {error.Message}", error));
}

public readonly record struct LogEntry(string Kind, string Text, Exception? Error)
{
    public const string ErrorKind = "error";

    const int MaxTextLength = 20_000;

    /// <summary>Replaces control characters, because texts from servers and other players must not control the terminal.</summary>
    public override string ToString() => string.Concat((Error is null ? $"{Kind}: {Text}" : $"{Kind}: {Text}\n{Error}")
        .Take(MaxTextLength).Select(static letter => char.IsControl(letter) && letter is not ('\n' or '\r' or '\t') ? '?' : letter));
}
