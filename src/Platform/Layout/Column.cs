using System.Numerics;

namespace Morvesk.Platform;

/// <summary>Arranges children in a column, the first on top.</summary>
public sealed class Column(Node node) : LayoutGroup(node)
{
    public float Spacing { get; set; }

    /// <summary>Whether children are stretched to the full width.</summary>
    public bool StretchesChildren { get; set; }

    protected override Vector2 Measure(float? width)
    {
        var (size, gap) = (Vector2.Zero, 0f);
        foreach (var child in Node.ChildList)
        {
            if (!child.Active)
                continue;
            var childSize = GetSize(child, width);
            size = new(Math.Max(size.X, childSize.X), size.Y + gap + childSize.Y);
            gap = Spacing;
        }
        return size;
    }

    protected override void PlaceChildren(Rect area)
    {
        var height = Measure(area.Width).Y;
        var top = area.Bottom + height + (area.Height - height) * Align.Y;
        foreach (var child in Node.ChildList)
        {
            if (!child.Active)
                continue;
            var size = GetSize(child, area.Width);
            PlaceChild(child, new(area.Left + (area.Width - size.X) * Align.X, top - size.Y), size);
            top -= size.Y + Spacing;
        }
    }

    Vector2 GetSize(Node child, float? width) => FitContent.GetLayoutSize(child, StretchesChildren ? width : null);
}
