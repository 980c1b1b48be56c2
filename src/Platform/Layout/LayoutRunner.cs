namespace Morvesk.Platform;

/// <summary>Arranges parents before their children, so that one pass is enough.</summary>
sealed class LayoutRunner
{
    readonly List<(int Depth, LayoutPart Part)> parts = [];
    readonly Stage stage;

    public LayoutRunner(Stage stage)
    {
        this.stage = stage;
        stage.RunEachFrame(FramePhase.Layout, ArrangeAll);
    }

    public void Add(LayoutPart part) => parts.Add((0, part));

    void ArrangeAll()
    {
        parts.RemoveAll(static entry => entry.Part.IsGone);
        for (var i = 0; i < parts.Count; i++)
            parts[i] = (GetDepth(parts[i].Part), parts[i].Part);
        parts.Sort(static (a, b) => a.Depth.CompareTo(b.Depth));

        for (var i = 0; i < parts.Count; i++)
        {
            var part = parts[i].Part;
            if (!part.IsActive)
                continue;
            try
            {
                part.Arrange();
            }
            catch (Exception error)
            {
                stage.Log.Error($"laying out {part}", error);
            }
        }
    }

    /// <summary>A node takes its own size before its group places the children in it.</summary>
    static int GetDepth(LayoutPart part)
    {
        var depth = part is LayoutGroup ? 1 : 0;
        for (var node = part.Node.Parent; node is not null; node = node.Parent)
            depth += 2;
        return depth;
    }
}
