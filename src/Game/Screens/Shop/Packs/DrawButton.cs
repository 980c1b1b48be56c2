using ShopGacha = staticdata.ShopGacha;

namespace Morvesk;

/// <summary>Opens one pack or ten. Below the number stand all the prices, one of which is paid.</summary>
sealed class DrawButton : GameComponent
{
    const float Height = 124, Wide = 300;

    readonly Node prices;
    readonly Color ink;
    readonly bool isWide;
    int shown;

    public DrawButton(Node parent, string name, string words, ButtonStyle style, float width, Action act) : base(parent.Place(width, Height, name))
    {
        _ = new PushButton(Node, "button", style, "", "", 0, act.AsTask());
        Node.Tag = TutorialManager.TUTORIAL_BUTTON;
        isWide = width > Wide;
        ink = style == ButtonStyle.Gold ? Colours.LacquerRed : Colours.Bone;
        var title = Node.Label(words, 36).At(0, 22);
        title.Tint = style == ButtonStyle.Gold ? ink : Colours.Heading;
        prices = Node.Row(isWide ? 8 : 4);
        prices.Position = new(0, -22);
    }

    public void Show(ShopGacha pack, int number)
    {
        if (shown == pack.shop_item_id)
            return;
        shown = pack.shop_item_id;
        prices.Clear();
        for (var i = 0; i < pack.cost_type.Length; i++)
        {
            if (i > 0)
                Write("or", isWide ? 17 : 15);
            var icon = isWide ? prices.Picture(26, 26) : prices.Picture(22, 22);
            var (type, id) = (pack.cost_type[i], pack.cost_id[i]);
            icon.Run(() => Data.Item.SetCostIcon(type, id, icon)); // the player may turn the page before it is there
            Write(ShopTextController.CpText(pack.cost_num[i] * number), isWide ? 22 : 19);
        }
    }

    void Write(string text, float size) => prices.Label(text, size).Tint = ink;
}
