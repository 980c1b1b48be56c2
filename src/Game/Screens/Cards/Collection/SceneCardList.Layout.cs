namespace Morvesk;

partial class SceneCardList
{
    const float TitleBarHeight = 80, CardWidth = 141;

    readonly PushButton destroybutton;
    readonly Node paneltarget;
    readonly Node momolimit;
    readonly Node effects;
    readonly Node maskanimation;

    public SceneCardList(Node node) : base(node)
    {
        var layer = Layer();
        layer.Top(TitleBarHeight, gap: 0);
        var head = layer.Top(70, gap: 0).Place(608, 70, "Merit");
        paneltarget = head.Place(210, 60, "Button_Momo").At(Anchor.Left);
        _ = new Zone(paneltarget);
        paneltarget.OnTap(ShowMerit);
        MakeEP(paneltarget, 200);
        momolimit = head.Row(8).At(Anchor.Right);
        momolimit.Icon("timer", 32);
        momolimit.Label("Some merit ends soon", 21).Tint = Colours.Heading;

        var sale = layer.Bottom(104, gap: 0).Place(612, 96).Row(12);
        sale.DarkButton("Button_SelectDestroy", "Sell some", "", SellSome, width: 238);
        destroybutton = sale.GoldButton("Button_Destroy", "Sell all spares", "ingot", SellSpares, width: 356);
        var foot = layer.Bottom(100, gap: 0);
        MakeGrid(layer.Rest(), columns: 4, CardWidth);
        MakeFoot(foot).RoundButton("Button_Shop", "shop", GoShopping);
        effects = layer.Inside(0, 0, 0, 0, "Effects");
        // Whoever taps while a card turns to light means the show, not what lies below.
        maskanimation = layer.Inside(0, 0, 0, 0, "Mask");
        _ = new Zone(maskanimation);
        maskanimation.OnTap(EndShow);
        maskanimation.Hide();
    }
}
