namespace Morvesk;

partial class SceneTacticsList
{
    const float TitleBarHeight = 74, MenuBarHeight = 118, MoonHeight = 230, WallTop = 283, FigureScale = 0.9f;

    /// <summary>Two strategists who face each other over an invisible game: their cards, the positions of their feet, and which one is on the right.</summary>
    static readonly (int Card, float X, float Y, bool IsRight)[] Strategists = [(100321, -204, -462, false), (101141, 212, -478, true)];

    readonly Node content, hall;

    public SceneTacticsList(Node node) : base(node)
    {
        var canvasSize = WindowArea.MaxCanvasSize;
        var layer = Layer();
        layer.Picture("puzzle-moon", canvasSize.X, MoonHeight).At(Anchor.Top, 0, -TitleBarHeight);
        hall = layer.Box(0, 0, "Strategists").At(Anchor.Top);
        layer.Picture("puzzle-wall", canvasSize.X, 1110).At(Anchor.Top, 0, -WallTop);
        var page = layer.Inset(0, WallTop + 20, 0, MenuBarHeight, "Page");
        content = page.ScrollList(gap: 0).Grid(304, 117, columns: 2, gap: 0);
    }

    Task AddStrategistFigures() => All([.. Strategists.Select(strategist => Run(async () =>
    {
        var card = Array.Find(SD.sd_Card, card => card.ID == strategist.Card);
        var figure = new Puppet(new("Strategist", hall) { Position = new(strategist.X, strategist.Y), Scale = new(strategist.IsRight ? -FigureScale : FigureScale, FigureScale, 1) }) { TakesInput = false };
        if (card is not null && await figure.Load(card.AssetBundleCutin(), card.AssetPuppet()))
            _ = new Breath(figure) { Stance = strategist.IsRight ? "Idle" : "Combat" };
    }))]);
}
