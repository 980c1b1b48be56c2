namespace Morvesk;

/// <summary>Shadows at the ends of a list, visible where the list goes on.</summary>
sealed class ScrollShades : Component
{
    const float Depth = 30, FullAfter = 60;

    readonly ScrollView scroll;
    readonly Image before;
    readonly Image after;

    public ScrollShades(ScrollView scroll) : base(scroll.Node)
    {
        this.scroll = scroll;
        var shade = Ground.Below(Node) == Ground.Kind.Parchment ? "mist" : "shadow";
        (before, after) = scroll.Horizontal
            ? (Shade($"{shade}-right", Anchor.AlongLeft), Shade($"{shade}-left", Anchor.AlongRight))
            : (Shade($"{shade}-down", Anchor.AcrossTop), Shade($"{shade}-up", Anchor.AcrossBottom));
    }

    protected override void OnLateUpdate()
    {
        var (content, view) = (scroll.Content, Node.Size);
        var passed = scroll.Horizontal ? -content.Position.X : content.Position.Y;
        Darken(before, passed);
        Darken(after, (scroll.Horizontal ? content.Size.X - view.X : content.Size.Y - view.Y) - passed);
    }

    static void Darken(Image shade, float hidden)
    {
        shade.Node.Active = hidden > 0;
        shade.SetAlpha(Math.Clamp(hidden / FullAfter, 0, 1));
    }

    Image Shade(string picture, Anchor edge)
    {
        var place = new Node(picture, Node)
        {
            Anchor = edge, Pivot = scroll.Horizontal ? new(edge.Min.X, 0.5f) : new(0.5f, edge.Min.Y), SizeDelta = scroll.Horizontal ? new(Depth, 0) : new(0, Depth),
        };
        return new Image(place) { TakesInput = false }.Show("", picture);
    }
}
