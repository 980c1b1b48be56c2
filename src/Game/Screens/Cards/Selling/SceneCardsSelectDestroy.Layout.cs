using System.Numerics;

namespace Morvesk;

partial class SceneCardsSelectDestroy
{
    /// <summary>The border between sell list and collection, relative to the middle of the canvas.</summary>
    const float THRESHOLD_LINE = 126;

    const float TitleBarHeight = 80;

    readonly MeritChange merit;
    readonly Node expiryWarning;
    readonly Node guideText;
    readonly Node listHighlight;
    readonly PushButton sellButton;
    readonly Group listFullHint;

    public SceneCardsSelectDestroy(Node node) : base(node, CardInfoType.SELECT_DESTROY)
    {
        var layer = Layer();
        // In a taller window, the border keeps its distance from the middle.
        var lowerArea = new Node("Collection", layer) { Anchor = new(Vector2.Zero, new(1, 0.5f)), Pivot = new(0.5f, 0), SizeDelta = new(0, THRESHOLD_LINE) };
        var upperArea = new Node("SellList", layer) { Anchor = new(new(0, 0.5f), Vector2.One), Pivot = new(0.5f, 1), SizeDelta = new(0, -THRESHOLD_LINE) };
        upperArea.Top(TitleBarHeight, gap: 0);

        var footer = lowerArea.Bottom(98, gap: 0);
        CreateGrid(lowerArea.RemainingSpace(), columns: 4, CardWidth);
        sellButton = FillFooter(footer).GoldButton("Button_Sell", "Sell", "", ConfirmSale, width: 142).At(Anchor.Right, 6);

        var header = upperArea.Top(72, gap: 0).Box(608, 72, "Merit");
        var counters = header.Box(440, 60, "Button_Momo").At(Anchor.Left);
        _ = new HitArea(counters);
        counters.OnTap(OpenMeritScreen);
        merit = new(counters);
        expiryWarning = header.Icon("timer", 34).At(Anchor.Right, -94).Node;
        header.RoundButton("Button_Shop", "shop", OpenShop, size: 66).At(Anchor.Right);

        var stripArea = upperArea.RemainingSpace();
        new Image(stripArea) { TakesInput = false }.Show("", "panel-inset");
        listHighlight = stripArea.Inset(4, 4, 4, 4, "Light");
        new Image(listHighlight) { TakesInput = false }.Show("", "panel-lacquer");
        CreateStrip(stripArea.Inset(16, 12, 16, 12, "Strip"));
        guideText = stripArea.Label("Drag up what you want to sell", 25).Node;
        var hint = stripArea.Box(460, 70, "Info");
        listFullHint = new(hint) { Opacity = 0, CatchesPointer = false };
        hint.Panel("panel-red", Ground.Kind.Lacquer).Label("No more than 30 kinds at a time", 23).FitWidth(420).At(0, 3);
        listHighlight.Hide();
    }
}
