using System.Numerics;

namespace Morvesk;

partial class SceneCardsSelectDestroy
{
    /// <summary>The border between sell list and collection, relative to the middle of the canvas.</summary>
    const float THRESHOLD_LINE = 126;

    const float TitleBarHeight = 80;

    readonly MeritChange merit;
    readonly Node limitSign;
    readonly Node infoGuideText;
    readonly Node listLight;
    readonly PushButton sellButton;
    readonly Group limitInfoGroup;

    public SceneCardsSelectDestroy(Node node) : base(node)
    {
        var layer = Layer();
        // In a taller window, the border keeps its distance from the middle.
        var below = new Node("Collection", layer) { Anchor = new(Vector2.Zero, new(1, 0.5f)), Pivot = new(0.5f, 0), SizeDelta = new(0, THRESHOLD_LINE) };
        var above = new Node("SellList", layer) { Anchor = new(new(0, 0.5f), Vector2.One), Pivot = new(0.5f, 1), SizeDelta = new(0, -THRESHOLD_LINE) };
        above.Top(TitleBarHeight, gap: 0);

        var foot = below.Bottom(98, gap: 0);
        MakeGrid(below.Rest(), columns: 4, CardWidth);
        sellButton = MakeFoot(foot).GoldButton("Button_Sell", "Sell", "", Sell, width: 142).At(Anchor.Right, 6);

        var head = above.Top(72, gap: 0).Place(608, 72, "Merit");
        var counters = head.Place(440, 60, "Button_Momo").At(Anchor.Left);
        _ = new Zone(counters);
        counters.OnTap(ShowMerit);
        merit = new(counters);
        limitSign = head.Icon("timer", 34).At(Anchor.Right, -94).Node;
        head.RoundButton("Button_Shop", "shop", GoShopping, size: 66).At(Anchor.Right);

        var lane = above.Rest();
        new Image(lane) { TakesInput = false }.Show("", "panel-inset");
        listLight = lane.Inside(4, 4, 4, 4, "Light");
        new Image(listLight) { TakesInput = false }.Show("", "panel-lacquer");
        MakeStrip(lane.Inside(16, 12, 16, 12, "Strip"));
        infoGuideText = lane.Label("Drag up what you want to sell", 25).Node;
        var hint = lane.Place(460, 70, "Info");
        limitInfoGroup = new(hint) { Opacity = 0, BlocksInput = false };
        hint.Covered("panel-red", Ground.Kind.Lacquer).Label("No more than 30 kinds at a time", 23).Within(420).At(0, 3);
        listLight.Hide();
    }
}
