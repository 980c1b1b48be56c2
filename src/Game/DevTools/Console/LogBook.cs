namespace Morvesk;

/// <summary>Keeps the latest entries of the log, which itself keeps none.</summary>
sealed class LogBook
{
    const int Longest = 500;

    readonly Queue<Line> lines = [];

    public LogBook(Stage stage) => stage.Log.Written += entry =>
    {
        lines.Enqueue(new(stage.Clock.Local, entry));
        if (lines.Count > Longest)
            lines.Dequeue();
        Written++;
    };

    /// <summary>Oldest first.</summary>
    public IEnumerable<Line> Lines => lines;

    /// <summary>The number of entries so far, including dropped ones.</summary>
    public int Written { get; private set; }

    public readonly record struct Line(DateTimeOffset Time, LogEntry Entry)
    {
        public override string ToString() => $"{Time:HH:mm:ss.fff} {Entry}";
    }
}
