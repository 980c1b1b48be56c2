namespace Morvesk;

// A node is cut like paper: strips off its edges, and what is left in the end.
public static partial class Kit
{
    public static Node Top(this Node parent, float height, float gap = Gap)
    {
        var insets = Insets.GetOrAdd(parent);
        var strip = new Node("Top", parent) { Anchor = Anchor.StretchTop, Pivot = new(0.5f, 1), SizeDelta = new(-insets.Left - insets.Right, height) };
        strip.Position = new((insets.Left - insets.Right) / 2, -insets.Top);
        insets.Top += height + gap;
        return strip;
    }

    public static Node Bottom(this Node parent, float height, float gap = Gap)
    {
        var insets = Insets.GetOrAdd(parent);
        var strip = new Node("Bottom", parent) { Anchor = Anchor.StretchBottom, Pivot = new(0.5f, 0), SizeDelta = new(-insets.Left - insets.Right, height) };
        strip.Position = new((insets.Left - insets.Right) / 2, insets.Bottom);
        insets.Bottom += height + gap;
        return strip;
    }

    public static Node Left(this Node parent, float width, float gap = Gap)
    {
        var insets = Insets.GetOrAdd(parent);
        var strip = new Node("Left", parent) { Anchor = Anchor.StretchLeft, Pivot = new(0, 0.5f), SizeDelta = new(width, -insets.Top - insets.Bottom) };
        strip.Position = new(insets.Left, (insets.Bottom - insets.Top) / 2);
        insets.Left += width + gap;
        return strip;
    }

    public static Node Right(this Node parent, float width, float gap = Gap)
    {
        var insets = Insets.GetOrAdd(parent);
        var strip = new Node("Right", parent) { Anchor = Anchor.StretchRight, Pivot = new(1, 0.5f), SizeDelta = new(width, -insets.Top - insets.Bottom) };
        strip.Position = new(-insets.Right, (insets.Bottom - insets.Top) / 2);
        insets.Right += width + gap;
        return strip;
    }

    /// <summary>The space that the strips have left. It grows with the window.</summary>
    public static Node RemainingSpace(this Node parent)
    {
        var insets = Insets.GetOrAdd(parent);
        return parent.Inset(insets.Left, insets.Top, insets.Right, insets.Bottom, "Rest");
    }

    /// <summary>The parent's area without a margin along its edges.</summary>
    public static Node Inset(this Node parent, float left, float top, float right, float bottom, string name = "Inside") => new(name, parent)
    {
        Anchor = Anchor.StretchAll,
        SizeDelta = new(-left - right, -top - bottom),
        Position = new((left - right) / 2, (bottom - top) / 2),
    };

    sealed class Insets(Node parent) : Component(parent)
    {
        public float Left { get; set; }
        public float Top { get; set; }
        public float Right { get; set; }
        public float Bottom { get; set; }

        public static Insets GetOrAdd(Node parent) => parent.Get<Insets>() ?? new(parent);
    }
}
