namespace Morvesk;

partial class SceneCardList
{
    const float TitleBarHeight = 80, CardWidth = 141;

    readonly PushButton destroyButton;
    readonly Node sellTarget;
    readonly Node limitSign;
    readonly Node effects;
    readonly Node maskAnimation;

    public SceneCardList(Node node) : base(node)
    {
        var layer = Layer();
        layer.Top(TitleBarHeight, gap: 0);
        var head = layer.Top(70, gap: 0).Place(608, 70, "Merit");
        sellTarget = head.Place(210, 60, "Button_Momo").At(Anchor.Left);
        _ = new Zone(sellTarget);
        sellTarget.OnTap(ShowMerit);
        MakeEP(sellTarget, 200);
        limitSign = head.Row(8).At(Anchor.Right);
        limitSign.Icon("timer", 32);
        limitSign.Label("Some merit expires soon", 21).Tint = Colours.Heading;

        var sale = layer.Bottom(104, gap: 0).Place(612, 96).Row(12);
        sale.DarkButton("Button_SelectDestroy", "Sell some", "", SellSome, width: 238);
        destroyButton = sale.GoldButton("Button_Destroy", "Sell all spares", "ingot", SellSpares, width: 356);
        var foot = layer.Bottom(100, gap: 0);
        MakeGrid(layer.Rest(), columns: 4, CardWidth);
        MakeFoot(foot).RoundButton("Button_Shop", "shop", GoShopping);
        effects = layer.Inside(0, 0, 0, 0, "Effects");
        // While a card turns to light, a tap ends the animation instead of reaching what is below.
        maskAnimation = layer.Inside(0, 0, 0, 0, "Mask");
        _ = new Zone(maskAnimation);
        maskAnimation.OnTap(EndShow);
        maskAnimation.Hide();
    }
}
