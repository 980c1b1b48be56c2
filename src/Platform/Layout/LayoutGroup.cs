using System.Numerics;

namespace Morvesk.Platform;

/// <summary>Places the active children of its node by their sizes. Children with <see cref="FitContent"/> also get their size here.</summary>
public abstract class LayoutGroup(Node node) : LayoutPart(node), IMeasured
{
    /// <summary>Free space along the inner edges.</summary>
    public Border Padding { get; set; }

    /// <summary>Where the children are placed in spare space, in fractions from the lower left corner.</summary>
    public Vector2 Align { get; set; } = new(0.5f, 1);

    public float PreferredWidth => Measure(null).X + Padding.Left + Padding.Right;

    public float GetPreferredHeight(float width) =>
        Measure(width - Padding.Left - Padding.Right).Y + Padding.Top + Padding.Bottom;

    /// <summary>Lays out this group and everything below it now, also while it is hidden.</summary>
    public void LayOut()
    {
        foreach (var node in Node.DescendantsAndSelf())
        {
            node.Get<FitContent>()?.Arrange();
            node.Get<LayoutGroup>()?.Arrange();
        }
    }

    internal sealed override void Arrange()
    {
        var rect = Node.Rect;
        PlaceChildren(Rect.Between(
            rect.Min + new Vector2(Padding.Left, Padding.Bottom),
            rect.Max - new Vector2(Padding.Right, Padding.Top)));
    }

    /// <summary>The size of all children together.</summary>
    /// <param name="width">The available width; null for the preferred size.</param>
    protected abstract Vector2 Measure(float? width);

    protected abstract void PlaceChildren(Rect area);

    private protected static void PlaceChild(Node child, Vector2 bottomLeft, Vector2 size)
    {
        if (child.Size != size)
            child.Size = size;
        child.LocalPosition = new(bottomLeft + child.Pivot * size, child.Depth);
    }
}
