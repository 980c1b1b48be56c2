namespace Morvesk;

/// <summary>Keeps the latest entries of the log, which itself keeps none.</summary>
sealed class LogBook
{
    const int MaxLines = 500;

    readonly Queue<Line> lines = [];

    public LogBook(Stage stage) => stage.Log.Written += entry =>
    {
        lines.Enqueue(new(stage.Clock.LocalNow, entry));
        if (lines.Count > MaxLines)
            lines.Dequeue();
        TotalCount++;
    };

    /// <summary>Oldest first.</summary>
    public IEnumerable<Line> Lines => lines;

    /// <summary>The number of entries so far, including dropped ones.</summary>
    public int TotalCount { get; private set; }

    public readonly record struct Line(DateTimeOffset Time, LogEntry Entry)
    {
        public override string ToString() => $"{Time:HH:mm:ss.fff} {Entry}";
    }
}
