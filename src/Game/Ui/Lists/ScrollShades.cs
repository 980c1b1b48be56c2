namespace Morvesk;

/// <summary>Shades at the upper and lower end of a list, where it goes on.</summary>
sealed class ScrollShades : Component
{
    const float Height = 30, FullAfter = 60;

    readonly ScrollView scroll;
    readonly Image above;
    readonly Image below;

    public ScrollShades(ScrollView scroll) : base(scroll.Node)
    {
        this.scroll = scroll;
        var shade = Ground.Below(Node) == Ground.Kind.Parchment ? "mist" : "shadow";
        above = Shade($"{shade}-down", Anchor.AcrossTop);
        below = Shade($"{shade}-up", Anchor.AcrossBottom);
    }

    protected override void OnLateUpdate()
    {
        var before = scroll.Content.Position.Y;
        Darken(above, before);
        Darken(below, scroll.Content.Size.Y - Node.Size.Y - before);
    }

    static void Darken(Image shade, float hidden)
    {
        shade.Node.Active = hidden > 0;
        shade.SetAlpha(Math.Clamp(hidden / FullAfter, 0, 1));
    }

    Image Shade(string picture, Anchor edge)
    {
        var place = new Node(picture, Node) { Anchor = edge, Pivot = new(0.5f, edge.Min.Y), SizeDelta = new(0, Height) };
        return new Image(place) { TakesInput = false }.Show("", picture);
    }
}
