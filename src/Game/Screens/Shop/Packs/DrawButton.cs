using ShopGacha = staticdata.ShopGacha;

namespace Morvesk;

/// <summary>Opens one pack or ten. Below the number are all prices; the player pays one of them.</summary>
sealed class DrawButton : GameComponent
{
    const float Height = 124, Letters = 21;

    readonly Node prices;
    int shown;

    public DrawButton(Node parent, string name, string words, ButtonStyle style, float width, Action act) : base(parent.Place(width, Height, name))
    {
        _ = new PushButton(Node, "button", style, "", "", 0, act.AsTask());
        Node.Tag = ITutorialManager.TUTORIAL_BUTTON;
        var isGold = style == ButtonStyle.Gold;
        Node.Label(words, 36).At(0, 22).Tint = isGold ? Colours.LacquerRed : Colours.Heading;
        var place = Node.Place(width - 36, 38, "Prices");
        place.Position = new(0, -21);
        // Copper and jade are hard to tell apart on gold.
        prices = (isGold ? place.Covered("counter", Ground.Kind.Lacquer) : place).Row(4);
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
                Write("or", 16);
            prices.Icon(SignOf(pack.cost_type[i]), 27);
            Write(ShopTextController.CpText(pack.cost_num[i] * number), Letters);
        }
    }

    static string SignOf(int kind) => kind switch
    {
        ItemKind.Copper => "coin",
        ItemKind.Jade => "jade-ring",
        ItemKind.Merit => "ingot",
        _ => "cards",
    };

    void Write(string text, float size) => prices.Label(text, size).Tint = Colours.Bone;
}
