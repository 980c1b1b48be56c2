using ShopGacha = staticdata.ShopGacha;

namespace Morvesk;

/// <summary>A card pack in a list. The whole banner is a button.</summary>
public sealed class PartsGachaBanner : GameComponent
{
    const float Width = 560, Height = 150;

    readonly Image image;
    readonly Text text;
    readonly Node newIcon;
    int id;

    /// <param name="open">Called with the id of the pack.</param>
    public PartsGachaBanner(Node parent, Action<int> open) : base(parent.Box(Width, Height, "Button_Gacha"))
    {
        image = new(Node);
        _ = new Button(Node) { PressedLook = new() { Scale = 0.98f } };
        Node.OnTap(() => open(id));
        _ = new Ground(Node, Ground.Kind.Picture);
        text = Node.Label("", 20).FitWidth(280).At(Anchor.BottomRight, -32, 34);
        newIcon = Node.Picture("badge-new", 70, 40).At(Anchor.TopRight, 2, 2).Node;
    }

    /// <summary>Completes when the picture is loaded.</summary>
    public async Task InitializeAsync(ShopGacha gachadata)
    {
        id = gachadata.shop_item_id;
        Node.Name = $"Button_Gacha_{id}";
        text.Value = gachadata.exp_text;
        newIcon.Active = gachadata.new_mark != 0;
        await image.Load(gachadata.AssetBundle(), gachadata.Asset());
    }
}
