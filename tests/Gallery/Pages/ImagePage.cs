namespace Morvesk.Gallery;

/// <summary>The same picture in all the ways in which it can be shown.</summary>
static class ImagePage
{
    public static void Build(Node page)
    {
        var grid = page.Grid(180, 190, columns: 3, gap: 16);
        Show(grid, "as it is", _ => { });
        Show(grid, "grey", image => image.IsGrey = true);
        Show(grid, "tinted", image => image.Tint = Colours.Heading);
        Show(grid, "adds light", image => image.Blend = Blend.Additive);
        Show(grid, "mirrored", image => image.Node.Scale = new(-1, 1, 1));
        Show(grid, "turned", image => image.Node.Angle = 20);
        Show(grid, "tiled", image => (image.Node.Size, image.IsTiled) = (new(120, 150), true), "icon-star@40");
        Show(grid, "stretched", image => image.Node.Size = new(170, 100), "panel-parchment");
        Show(grid, "from the left", image => AnimateFill(image, Fill.FromLeft));
        Show(grid, "clockwise", image => AnimateFill(image, Fill.Clockwise));
        Show(grid, "wiped", image =>
        {
            var mask = new Mask(image.Node);
            page.Run(async () => mask.Sprite = await image.Stage.Assets.Load<Sprite>("", "glow-lamp"));
            image.Tween(0, 1, 2, share => mask.Threshold = share).PingPong();
        });
        Show(grid, "half a cell", image => (image.Node.Size, image.Node.Position) = (new(80), new(0, 20)));
    }

    static void Show(Node grid, string label, Action<Image> change, string picture = "")
    {
        var cell = grid.Box(180, 190);
        var image = cell.Picture(120, 150).Show(picture.Length > 0 ? "" : "card-bundle@v1", picture.Length > 0 ? picture : $"{grid.Stage.SD.sd_Card[0].gra_id}_art");
        image.Node.Position = new(0, 20);
        cell.Label(label, 20).At(Anchor.Bottom);
        change(image);
    }

    static void AnimateFill(Image image, Fill fill)
    {
        (image.Fill, image.FillAmount) = (fill, 0);
        image.FillTo(1, 2).PingPong();
    }
}
