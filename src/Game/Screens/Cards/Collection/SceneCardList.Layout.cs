namespace Morvesk;

partial class SceneCardList
{
    const float TitleBarHeight = 80, CardWidth = 141;

    readonly PushButton sellSparesButton;
    readonly Node meritCounter;
    readonly Node expiryWarning;
    readonly Node effects;
    readonly Node skipArea;

    public SceneCardList(Node node) : base(node, CardInfoType.NONE)
    {
        var layer = Layer();
        layer.Top(TitleBarHeight, gap: 0);
        var header = layer.Top(70, gap: 0).Box(608, 70, "Merit");
        meritCounter = header.Box(210, 60, "Button_Momo").At(Anchor.Left);
        _ = new HitArea(meritCounter);
        meritCounter.OnTap(OpenMeritScreen);
        CreateMeritCounter(meritCounter, 200);
        expiryWarning = header.Row(8).At(Anchor.Right);
        expiryWarning.Icon("timer", 32);
        expiryWarning.Label("Some merit expires soon", 21).Tint = Colours.Heading;

        var sellButtons = layer.Bottom(104, gap: 0).Box(612, 96).Row(12);
        sellButtons.DarkButton("Button_SelectDestroy", "Sell some", "", OpenSellScreen, width: 238);
        sellSparesButton = sellButtons.GoldButton("Button_Destroy", "Sell all spares", "ingot", ConfirmSaleOfSpares, width: 356);
        var footer = layer.Bottom(100, gap: 0);
        CreateGrid(layer.RemainingSpace(), columns: 4, CardWidth);
        FillFooter(footer).RoundButton("Button_Shop", "shop", OpenShop);
        effects = layer.Inset(0, 0, 0, 0, "Effects");
        // While a card turns to light, a tap ends the animation instead of reaching what is below.
        skipArea = layer.Inset(0, 0, 0, 0, "Mask");
        _ = new HitArea(skipArea);
        skipArea.OnTap(SkipAnimation);
        skipArea.Hide();
    }
}
