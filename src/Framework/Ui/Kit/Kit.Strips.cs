namespace Morvesk;

// A place is cut like paper: strips off its edges, and what is left in the end.
public static partial class Kit
{
    public static Node Top(this Node place, float height, float gap = Gap)
    {
        var cut = Cuts.Of(place);
        var strip = new Node("Top", place) { Anchor = Anchor.AcrossTop, Pivot = new(0.5f, 1), SizeDelta = new(-cut.Left - cut.Right, height) };
        strip.Position = new((cut.Left - cut.Right) / 2, -cut.Top);
        cut.Top += height + gap;
        return strip;
    }

    public static Node Bottom(this Node place, float height, float gap = Gap)
    {
        var cut = Cuts.Of(place);
        var strip = new Node("Bottom", place) { Anchor = Anchor.AcrossBottom, Pivot = new(0.5f, 0), SizeDelta = new(-cut.Left - cut.Right, height) };
        strip.Position = new((cut.Left - cut.Right) / 2, cut.Bottom);
        cut.Bottom += height + gap;
        return strip;
    }

    public static Node Left(this Node place, float width, float gap = Gap)
    {
        var cut = Cuts.Of(place);
        var strip = new Node("Left", place) { Anchor = Anchor.AlongLeft, Pivot = new(0, 0.5f), SizeDelta = new(width, -cut.Top - cut.Bottom) };
        strip.Position = new(cut.Left, (cut.Bottom - cut.Top) / 2);
        cut.Left += width + gap;
        return strip;
    }

    public static Node Right(this Node place, float width, float gap = Gap)
    {
        var cut = Cuts.Of(place);
        var strip = new Node("Right", place) { Anchor = Anchor.AlongRight, Pivot = new(1, 0.5f), SizeDelta = new(width, -cut.Top - cut.Bottom) };
        strip.Position = new(-cut.Right, (cut.Bottom - cut.Top) / 2);
        cut.Right += width + gap;
        return strip;
    }

    /// <summary>The space that the strips have left. It grows with the window.</summary>
    public static Node Rest(this Node place)
    {
        var cut = Cuts.Of(place);
        return place.Inside(cut.Left, cut.Top, cut.Right, cut.Bottom, "Rest");
    }

    /// <summary>The place without a margin along its edges.</summary>
    public static Node Inside(this Node place, float left, float top, float right, float bottom, string name = "Inside") => new(name, place)
    {
        Anchor = Anchor.All,
        SizeDelta = new(-left - right, -top - bottom),
        Position = new((left - right) / 2, (bottom - top) / 2),
    };

    sealed class Cuts(Node place) : Component(place)
    {
        public float Left { get; set; }
        public float Top { get; set; }
        public float Right { get; set; }
        public float Bottom { get; set; }

        public static Cuts Of(Node place) => place.Get<Cuts>() ?? new(place);
    }
}
