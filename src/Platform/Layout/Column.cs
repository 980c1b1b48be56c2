using System.Numerics;

namespace Morvesk.Platform;

/// <summary>Arranges children in a column, the first on top.</summary>
public sealed class Column(Node node) : LayoutGroup(node)
{
    public float Spacing { get; set; }

    /// <summary>Whether children are stretched to the full width.</summary>
    public bool Stretches { get; set; }

    protected override Vector2 Measure(float? width)
    {
        var (size, gap) = (Vector2.Zero, 0f);
        foreach (var child in Node.ChildList)
        {
            if (!child.Active)
                continue;
            var own = SizeOf(child, width);
            size = new(Math.Max(size.X, own.X), size.Y + gap + own.Y);
            gap = Spacing;
        }
        return size;
    }

    protected override void Place(Rect area)
    {
        var height = Measure(area.Width).Y;
        var top = area.Bottom + height + (area.Height - height) * Align.Y;
        foreach (var child in Node.ChildList)
        {
            if (!child.Active)
                continue;
            var size = SizeOf(child, area.Width);
            Put(child, new(area.Left + (area.Width - size.X) * Align.X, top - size.Y), size);
            top -= size.Y + Spacing;
        }
    }

    Vector2 SizeOf(Node child, float? width) => FitContent.SizeOf(child, Stretches ? width : null);
}
