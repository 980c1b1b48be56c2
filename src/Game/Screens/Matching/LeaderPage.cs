namespace Morvesk;

/// <summary>A leader in a carousel: animated and lit in the middle, a brown silhouette at the sides.</summary>
sealed class LeaderPage : ScrollSnapItem
{
    const float Largest = 1.15f, Smallest = 0.76f;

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

    public static LeaderPage Make(Node pages, float width, float height)
    {
        var page = pages.Place(width, height, "Page");
        var button = page.Place(width, height, "Button");
        (button.Pivot, button.Position) = (new(0.5f, Depth / height), new(0, Depth - height / 2));
        var picture = button.Picture(width, height);
        picture.Enabled = false; // the puppet replaces it
        var floor = button.Place(0, 0, "Floor").At(Anchor.Bottom);
        return new(page, floor)
        {
            currentrecttransform = button, button = button, image = picture, minscale = Smallest / Largest, IsAlwaysSeen = true,
            newicon = button.Picture("badge-new", 92, 52).At(Anchor.BottomLeft, -50, 40).Node,
            compicon = button.Picture("seal-story@100x110", 100, 110).At(Anchor.BottomLeft, -40, 20).Node,
        };
    }

    /// <summary>Whether the leader faces left, as opponents do on the board.</summary>
    public bool LooksLeft
    {
        set => floor.Scale = new(value ? -Largest : Largest, Largest, 1);
    }

    protected override async Task Load(ScrollSnapItemParam param) => await puppet.Load(param.assetbundlename, param.graphicname);

    protected override void OnLateUpdate()
    {
        var light = (currentrecttransform.Scale.X - minscale) / (maxscale - minscale);
        puppet.Tint = Color.Mix(Shade, Color.White, light * light);
        puppet.HasShadow = light > 0.5f;
    }
}
