using System.Numerics;

namespace Morvesk.Platform;

/// <summary>Arranges children side by side, the first on the left.</summary>
public sealed class Row(Node node) : LayoutGroup(node)
{
    public float Spacing { get; set; }

    /// <summary>Whether children are stretched to the full height.</summary>
    public bool StretchesChildren { get; set; }

    protected override Vector2 Measure(float? width)
    {
        var (size, gap) = (Vector2.Zero, 0f);
        foreach (var child in Node.ChildList)
        {
            if (!child.Active)
                continue;
            var childSize = FitContent.GetLayoutSize(child);
            size = new(size.X + gap + childSize.X, Math.Max(size.Y, childSize.Y));
            gap = Spacing;
        }
        return size;
    }

    protected override void PlaceChildren(Rect area)
    {
        var left = area.Left + (area.Width - Measure(area.Width).X) * Align.X;
        foreach (var child in Node.ChildList)
        {
            if (!child.Active)
                continue;
            var size = FitContent.GetLayoutSize(child);
            if (StretchesChildren)
                size.Y = area.Height;
            PlaceChild(child, new(left, area.Bottom + (area.Height - size.Y) * Align.Y), size);
            left += size.X + Spacing;
        }
    }
}
