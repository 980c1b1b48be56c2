namespace Morvesk;

/// <summary>A leader in a carousel: animated and lit in the middle, a brown silhouette at the sides.</summary>
sealed class LeaderPage : ScrollSnapItem
{
    const float MaxScale = 1.15f, MinScale = 0.76f;

    /// <summary>Leaders at the sides are further back.</summary>
    const float Depth = 90;

    static readonly Color Shade = new(0.4f, 0.22f, 0.16f);

    readonly Node floor;
    readonly Puppet puppet;

    LeaderPage(Node page, Node floor) : base(page)
    {
        this.floor = floor;
        puppet = new(floor) { HasShadow = true, TakesInput = false };
        _ = new Breath(puppet);
    }

    public static LeaderPage Create(Node pages, float width, float height)
    {
        var page = pages.Box(width, height, "Page");
        var button = page.Box(width, height, "Button");
        (button.Pivot, button.Position) = (new(0.5f, Depth / height), new(0, Depth - height / 2));
        var picture = button.Picture(width, height);
        picture.Enabled = false; // the puppet replaces it
        var floor = button.Box(0, 0, "Floor").At(Anchor.Bottom);
        return new(page, floor)
        {
            currentrecttransform = button, button = button, image = picture, minscale = MinScale / MaxScale, StaysOpaque = true,
            newicon = button.Picture("badge-new", 92, 52).At(Anchor.BottomLeft, -50, 40).Node,
            compicon = button.Picture("seal-story@100x110", 100, 110).At(Anchor.BottomLeft, -40, 20).Node,
        };
    }

    /// <summary>Whether the leader faces left, as opponents do on the board.</summary>
    public bool FacesLeft
    {
        set => floor.Scale = new(value ? -MaxScale : MaxScale, MaxScale, 1);
    }

    protected override async Task Load(ScrollSnapItemParam param) => await puppet.Load(param.assetbundlename, param.graphicname);

    protected override void OnLateUpdate()
    {
        var brightness = (currentrecttransform.Scale.X - minscale) / (maxscale - minscale);
        puppet.Tint = Color.Lerp(Shade, Color.White, brightness * brightness);
        puppet.HasShadow = brightness > 0.5f;
    }
}
