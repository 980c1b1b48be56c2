using System.Numerics;

namespace Morvesk.Platform;

/// <summary>
/// All visuals in drawing order: by canvas, then by the tree. Upright figures come after everything else that their camera sees, far
/// ones first. The pointer hits them in exactly the reverse order. The order is rebuilt only after the tree has changed, or one figure
/// has passed another.
/// </summary>
public sealed class PaintOrder(Stage stage)
{
    const int NoGroup = 0;
    const int NoClip = 0;
    const int CanvasClip = 1;
    const int NoMask = 0;

    readonly List<GroupState> groups = [];
    readonly List<ClipState> clips = [];
    readonly MaskTree masks = new();
    readonly DepthSortedList figures = new();
    Entry[] entries = new Entry[256];
    long[] keys = new long[256];
    int count;
    bool isValid;

    /// <summary>While the nodes of a camera are being collected: the index of its first figure.</summary>
    int? firstFigure;

    /// <summary>The topmost visual that takes the pointer at a point of the canvas.</summary>
    public Visual? HitTest(Vector2 point)
    {
        Refresh();
        for (var i = count - 1; i >= 0; i--)
        {
            var (visual, group, clip, _) = entries[i];
            if (visual.TakesInput && groups[group].CatchesPointer && clips[clip].Area.Contains(point) && visual.Contains(point))
                return visual;
        }
        return null;
    }

    /// <summary>The topmost T at a point of the canvas, even if something covers it or it doesn't take the pointer.</summary>
    public T? FindVisualAt<T>(Vector2 point) where T : Visual
    {
        Refresh();
        for (var i = count - 1; i >= 0; i--)
        {
            if (entries[i].Visual is T visual && clips[entries[i].Clip].Area.Contains(point) && visual.Contains(point))
                return visual;
        }
        return null;
    }

    internal void Invalidate() => isValid = false;

    internal void Draw(DrawList list)
    {
        Refresh();
        masks.Start();
        for (var i = 0; i < count; i++)
        {
            var (visual, group, clip, mask) = entries[i];
            var (opacity, area) = (groups[group].Opacity, clips[clip].Area);
            if (opacity <= 0 || area.IsEmpty)
                continue;
            masks.Enter(mask, list);
            list.SetTransform(visual.Node);
            (list.Opacity, list.Clip, list.CanLag) = (opacity, area, visual.CanLag);
            try
            {
                visual.Draw(list);
            }
            catch (Exception error)
            {
                stage.Log.Error($"drawing {visual}", error);
            }
        }
        masks.Finish(list);
    }

    void Refresh()
    {
        if (!isValid || !figures.IsSorted())
            Collect();
        UpdateStates();
    }

    void Collect()
    {
        isValid = true;
        count = 0;
        groups.Clear();
        clips.Clear();
        masks.Clear();
        figures.Clear();
        groups.Add(new(null, NoGroup, 1, true));
        clips.Add(new(stage.Surround, NoClip, default));
        clips.Add(new(stage.Root, NoClip, default));
        Collect(stage.Surround, int.MinValue, NoGroup, NoClip, NoMask);
        Collect(stage.Root, 0, NoGroup, CanvasClip, NoMask);
        Array.Clear(entries, count, entries.Length - count);

        // No need to sort if the canvases already follow the order of the tree.
        for (var i = 1; i < count; i++)
        {
            if (keys[i] < keys[i - 1])
            {
                Array.Sort(keys, entries, 0, count);
                break;
            }
        }
    }

    void Collect(Node node, int order, int group, int clip, int mask)
    {
        if (!node.ActiveInTree)
            return;
        if (node.IsBillboard && firstFigure is { } first)
        {
            figures.Insert(new(node, order, group, clip, mask), first);
            return;
        }

        // First the components that affect the whole node, wherever they are in its list.
        foreach (var component in node.Components)
        {
            if (!component.Enabled)
                continue;
            switch (component)
            {
                case Canvas canvas:
                    order = canvas.Order;
                    break;
                case Group own:
                    groups.Add(new(own, group, 1, true));
                    group = groups.Count - 1;
                    break;
                case Clip:
                    clips.Add(new(node, clip, default));
                    clip = clips.Count - 1;
                    break;
                case Mask own:
                    mask = masks.Add(own, mask);
                    break;
            }
        }
        foreach (var component in node.Components)
        {
            if (component is Visual { Enabled: true } visual)
                Add(order, new(visual, group, clip, mask));
        }
        if (node.Camera is { Enabled: false })
            return;
        if (node.Camera is not null)
            firstFigure = figures.Count;
        foreach (var child in node.ChildList)
            Collect(child, order, group, clip, mask);
        if (node.Camera is not null)
            CollectFigures();
    }

    void CollectFigures()
    {
        var first = firstFigure ?? figures.Count;
        firstFigure = null;
        for (var i = first; i < figures.Count; i++)
        {
            var (node, order, group, clip, mask) = figures[i];
            Collect(node, order, group, clip, mask);
        }
    }

    void Add(int order, Entry entry)
    {
        if (count == entries.Length)
        {
            Array.Resize(ref entries, count * 2);
            Array.Resize(ref keys, count * 2);
        }
        keys[count] = ((long)order << 32) + count;
        entries[count++] = entry;
    }

    /// <summary>One pass is enough, because parents come before their children in both lists.</summary>
    void UpdateStates()
    {
        for (var i = 1; i < groups.Count; i++)
        {
            var (group, parent, _, _) = groups[i];
            var above = group!.IgnoresParents ? groups[NoGroup] : groups[parent];
            groups[i] = new(group, parent, above.Opacity * Math.Clamp(group.Opacity, 0, 1), above.CatchesPointer && group.CatchesPointer);
        }
        for (var i = 0; i < clips.Count; i++)
        {
            var (node, parent, _) = clips[i];
            clips[i] = new(node, parent, i == NoClip ? node.Bounds : node.Bounds.Intersect(clips[parent].Area));
        }
    }

    readonly record struct Entry(Visual Visual, int Group, int Clip, int Mask);

    readonly record struct GroupState(Group? Group, int Parent, float Opacity, bool CatchesPointer);

    readonly record struct ClipState(Node Node, int Parent, Rect Area);
}
