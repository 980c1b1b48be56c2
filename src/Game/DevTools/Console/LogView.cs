namespace Morvesk;

/// <summary>The latest entries of the log, newest first, all or of one kind.</summary>
sealed class LogView : GameComponent
{
    const string AllKinds = "all";

    readonly DropDown kind;
    readonly ScrollController list;
    readonly Text whole;
    LogBook.Line[] lines = [];
    int shown = -1;

    public LogView(Node node) : base(node)
    {
        var top = node.Top(62);
        kind = new(top, "Kind", [AllKinds], _ => shown = -1, width: 270) { Value = 0 };
        kind.At(Anchor.Left);
        top.DarkButton("Button_SaveLog", "Save", "", Save, width: 180, height: 62).At(Anchor.Right);
        var foot = node.Bottom(150).Tray();
        _ = new Clip(foot);
        whole = foot.Note("Tap a line to read all of it.", 530).Typed().Aligned(TextAlign.Left).At(Anchor.TopLeft);
        whole.BreaksWords = true;
        list = new(node.Rest(), place => new Row(place, this)) { totalItem = 0, limitItem = int.MaxValue };
    }

    protected override void OnEnable() => Run(list.Init);

    protected override void OnUpdate()
    {
        var log = Stage.One<LogBook>();
        if (shown == log.Written)
            return;
        shown = log.Written;
        kind.Entries = [AllKinds, .. log.Lines.Select(static line => line.Entry.Kind).Distinct().Order().Where(static name => name != AllKinds)];
        var wanted = kind.Entries.ElementAtOrDefault(kind.Value);
        lines = [.. log.Lines.Where(line => kind.Value <= 0 || line.Entry.Kind == wanted).Reverse()];
        list.totalItem = lines.Length;
        _ = Run(list.ScrollViewReflesh);
    }

    void Save()
    {
        var name = $"log-{Stage.Clock.Local:yyyyMMdd-HHmmss}.txt";
        var isSaved = Stage.KztDebug.WriteToFile(name, string.Join('\n', lines.Reverse()), append: false);
        whole.Value = isSaved ? $"Saved as {Stage.KztDebug.PathOf(name)}" : "The log could not be saved.";
    }

    sealed class Row : ScrollItemBase
    {
        readonly LogView view;
        readonly Text words;
        int entry;

        public Row(Node list, LogView view) : base(list.Place(556, 34, "Line"))
        {
            this.view = view;
            _ = new Zone(Node);
            _ = new Clip(Node);
            words = new(new Node("Words", Node).Fill()) { Size = 18, Align = TextAlign.Left, TakesInput = false, IsPlain = true };
            Node.OnTap(() => view.whole.Value = $"{view.lines[entry]}");
        }

        public override Task AwakeItem(int num)
        {
            entry = num;
            var line = view.lines[num];
            words.Value = $"{line.Time:mm:ss.f}  {line.Entry.Kind}: {line.Entry.Text.Split('\n')[0]}";
            words.Tint = line.Entry.Error is null ? Colours.Bone : Color.Hex(0xFF7A62);
            return Task.CompletedTask;
        }
    }
}
