using ShopGacha = staticdata.ShopGacha;

namespace Morvesk;

/// <summary>Opens one pack or ten. Below the number are all prices; the player pays one of them.</summary>
sealed class PackButton : GameComponent
{
    const float Height = 124, FontSize = 21;

    readonly Node prices;
    int shownPackId;

    public PackButton(Node parent, string name, string label, ButtonStyle style, float width, Action onTap) : base(parent.Box(width, Height, name))
    {
        _ = new PushButton(Node, "button", style, "", "", 0, onTap.ToAsync());
        Node.Tag = ITutorialManager.TUTORIAL_BUTTON;
        var isGold = style == ButtonStyle.Gold;
        Node.Label(label, 36).At(0, 22).Tint = isGold ? Colours.LacquerRed : Colours.Heading;
        var priceBox = Node.Box(width - 36, 38, "Prices");
        priceBox.Position = new(0, -21);
        // Copper and jade are hard to tell apart on gold.
        prices = (isGold ? priceBox.Panel("counter", Ground.Kind.Lacquer) : priceBox).Row(4);
    }

    public void Show(ShopGacha pack, int number)
    {
        if (shownPackId == pack.shop_item_id)
            return;
        shownPackId = pack.shop_item_id;
        prices.Clear();
        for (var i = 0; i < pack.cost_type.Length; i++)
        {
            if (i > 0)
                AddText("or", 16);
            prices.Icon(GetIconName(pack.cost_type[i]), 27);
            AddText(ShopTextController.CpText(pack.cost_num[i] * number), FontSize);
        }
    }

    static string GetIconName(int kind) => kind switch
    {
        ItemKind.Copper => "coin",
        ItemKind.Jade => "jade-ring",
        ItemKind.Merit => "ingot",
        _ => "cards",
    };

    void AddText(string text, float size) => prices.Label(text, size).Tint = Colours.Bone;
}
