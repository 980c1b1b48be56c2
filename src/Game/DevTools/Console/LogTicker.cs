namespace Morvesk;

/// <summary>Shows the newest lines of the log over the game, without catching its taps.</summary>
sealed class LogTicker : SingletonComponent<LogTicker>
{
    const int Rows = 8;

    readonly Text text;
    int shown;

    public LogTicker(Node parent) : base(new("LogTicker", parent) { Anchor = Anchor.StretchBottom, Pivot = new(0.5f, 0), SizeDelta = new(-20, 200), Position = new(0, 10) })
    {
        _ = new Canvas(Node) { Order = DrawingOrder.Console - 1 };
        _ = new Clip(Node);
        text = new(new Node("Words", Node).Fill())
        {
            Size = 17, Align = TextAlign.Left, VerticalAlign = VerticalAlign.Bottom, TakesInput = false, IsPlain = true, Tint = Colours.Bone, Outline = new(Colours.Lacquer, 3),
        };
        Node.Hide();
    }

    protected override void OnUpdate()
    {
        var log = Stage.Get<LogBook>();
        if (shown == log.TotalCount)
            return;
        shown = log.TotalCount;
        text.Value = string.Join('\n', log.Lines.TakeLast(Rows).Select(static line => $"{line.Entry.Kind}: {line.Entry.Text.Split('\n')[0]}"));
    }
}
