namespace Morvesk;

partial class SceneTacticsList
{
    const float TitleBar = 74, MenuBar = 118, Moon = 230, Wall = 283, FigureSize = 0.9f;

    /// <summary>Two strategists who face each other over an invisible game: their cards, the positions of their feet, and which one is on the right.</summary>
    static readonly (int Card, float X, float Y, bool IsRight)[] Strategists = [(100321, -204, -462, false), (101141, 212, -478, true)];

    readonly Node content, hall;

    public SceneTacticsList(Node node) : base(node)
    {
        var whole = WindowArea.LargestCanvas;
        var layer = Layer();
        layer.Picture("puzzle-moon", whole.X, Moon).At(Anchor.Top, 0, -TitleBar);
        hall = layer.Place(0, 0, "Strategists").At(Anchor.Top);
        layer.Picture("puzzle-wall", whole.X, 1110).At(Anchor.Top, 0, -Wall);
        var room = layer.Inside(0, Wall + 20, 0, MenuBar, "Page");
        content = room.Scroll(gap: 0).Grid(304, 117, columns: 2, gap: 0);
    }

    Task ShowStrategists() => All([.. Strategists.Select(who => Run(async () =>
    {
        var card = Array.Find(SD.sd_Card, card => card.ID == who.Card);
        var figure = new Puppet(new("Strategist", hall) { Position = new(who.X, who.Y), Scale = new(who.IsRight ? -FigureSize : FigureSize, FigureSize, 1) }) { TakesInput = false };
        if (card is not null && await figure.Load(card.AssetBundleCutin(), card.AssetPuppet()))
            _ = new Breath(figure) { Stance = who.IsRight ? "Idle" : "Combat" };
    }))]);
}
