namespace Morvesk;

/// <summary>A pattern that drifts behind things for ever.</summary>
public sealed class Background : Component
{
    const float Time = 10;

    public Background(Node node, string picture) : base(node)
    {
        _ = new Clip(node);
        var image = new Image(new Node("Pattern", node).Fill()) { IsTiled = true, TakesInput = false };
        Run(async () =>
        {
            if (!await image.Load("", picture))
                return;
            // One tile more than fits, so that it looks the same after drifting by one.
            var tile = image.Sprite!.Size;
            (image.Node.SizeDelta, image.Node.Position) = (tile, tile / 2);
            _ = image.Node.Move(-tile / 2, Time).Repeat();
        });
    }
}
