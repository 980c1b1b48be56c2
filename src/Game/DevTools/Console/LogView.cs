namespace Morvesk;

/// <summary>The latest entries of the log, newest first, all or of one kind.</summary>
sealed class LogView : GameComponent
{
    const string AllKinds = "all";

    readonly DropDown kind;
    readonly ScrollController list;
    readonly Text details;
    LogBook.Line[] lines = [];
    int shown = -1;

    public LogView(Node node) : base(node)
    {
        var top = node.Top(62);
        kind = new(top, "Kind", [AllKinds], _ => shown = -1, width: 270) { Value = 0 };
        kind.At(Anchor.Left);
        top.DarkButton("Button_SaveLog", "Save", "", Save, width: 180, height: 62).At(Anchor.Right);
        var footer = node.Bottom(150).Tray();
        _ = new Clip(footer);
        details = footer.Note("Tap a line to read all of it.", 530).AsPlainText().Aligned(TextAlign.Left).At(Anchor.TopLeft);
        details.BreaksLongWords = true;
        list = new(node.RemainingSpace(), parent => new Row(parent, this)) { totalItem = 0, limitItem = int.MaxValue };
    }

    protected override void OnEnable() => Run(list.Init);

    protected override void OnUpdate()
    {
        var log = Stage.Get<LogBook>();
        if (shown == log.TotalCount)
            return;
        shown = log.TotalCount;
        // New kinds come last: the choice is an index.
        kind.Entries = [.. kind.Entries.Union(log.Lines.Select(static line => line.Entry.Kind))];
        var selectedKind = kind.Entries.ElementAtOrDefault(kind.Value);
        lines = [.. log.Lines.Where(line => kind.Value <= 0 || line.Entry.Kind == selectedKind).Reverse()];
        list.totalItem = lines.Length;
        _ = Run(list.ScrollViewReflesh);
    }

    void Save()
    {
        var name = $"log-{Stage.Clock.LocalNow:yyyyMMdd-HHmmss}.txt";
        var isSaved = Stage.KztDebug.WriteToFile(name, string.Join('\n', lines.Reverse()), append: false);
        details.Value = isSaved ? $"Saved as {Stage.KztDebug.GetPath(name)}" : "The log could not be saved.";
    }

    sealed class Row : ScrollItemBase
    {
        readonly LogView view;
        readonly Text text;
        int entry;

        public Row(Node list, LogView view) : base(list.Box(556, 34, "Line"))
        {
            this.view = view;
            _ = new HitArea(Node);
            _ = new Clip(Node);
            text = new(new Node("Words", Node).Fill()) { Size = 18, Align = TextAlign.Left, TakesInput = false, IsPlain = true };
            Node.OnTap(() => view.details.Value = $"{view.lines[entry]}");
        }

        public override Task AwakeItem(int num)
        {
            entry = num;
            var line = view.lines[num];
            text.Value = $"{line.Time:mm:ss.f}  {line.Entry.Kind}: {line.Entry.Text.Split('\n')[0]}";
            text.Tint = line.Entry.Error is null ? Colours.Bone : Color.Hex(0xFF7A62);
            return Task.CompletedTask;
        }
    }
}
