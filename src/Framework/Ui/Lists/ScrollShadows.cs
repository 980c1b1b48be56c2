namespace Morvesk;

/// <summary>Shadows at the ends of a list, visible where the list goes on.</summary>
sealed class ScrollShadows : Component
{
    const float Depth = 30, FullDistance = 60;

    readonly ScrollView scroll;
    readonly Image before;
    readonly Image after;

    public ScrollShadows(ScrollView scroll) : base(scroll.Node)
    {
        this.scroll = scroll;
        var shade = Ground.GetKind(Node) == Ground.Kind.Parchment ? "mist" : "shadow";
        (before, after) = scroll.Horizontal
            ? (CreateShadow($"{shade}-right", Anchor.StretchLeft), CreateShadow($"{shade}-left", Anchor.StretchRight))
            : (CreateShadow($"{shade}-down", Anchor.StretchTop), CreateShadow($"{shade}-up", Anchor.StretchBottom));
    }

    protected override void OnLateUpdate()
    {
        var (content, view) = (scroll.Content, Node.Size);
        var scrolled = scroll.Horizontal ? -content.Position.X : content.Position.Y;
        Darken(before, scrolled);
        Darken(after, (scroll.Horizontal ? content.Size.X - view.X : content.Size.Y - view.Y) - scrolled);
    }

    static void Darken(Image shade, float hiddenLength)
    {
        shade.Node.Active = hiddenLength > 0;
        shade.SetAlpha(Math.Clamp(hiddenLength / FullDistance, 0, 1));
    }

    Image CreateShadow(string picture, Anchor edge)
    {
        var shadow = new Node(picture, Node)
        {
            Anchor = edge, Pivot = scroll.Horizontal ? new(edge.Min.X, 0.5f) : new(0.5f, edge.Min.Y),
            SizeDelta = scroll.Horizontal ? new(Depth, 0) : new(0, Depth),
        };
        return new Image(shadow) { TakesInput = false }.Show("", picture);
    }
}
