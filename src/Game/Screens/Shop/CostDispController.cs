namespace Morvesk;

/// <summary>A price: an icon, the name of the currency, and the amount.</summary>
public sealed class CostDispController : GameComponent
{
    const float Width = 300;

    static readonly CostSize[] preset = [new(40, 32, 40, 20), new(70, 64, 70, 28), new(128, 128, 150, 36)];

    readonly Image costImage;
    readonly Text costText;

    public CostDispController(Node parent) : base(parent.Box(Width, 0, "Price"))
    {
        costImage = Node.Picture(0, 0).At(Anchor.Left);
        costText = Node.Label().At(Anchor.Left);
    }

    public enum DispSize { small, medium, large }

    public void SetTextSize(ItemCost cost, DispSize size)
    {
        SetText(cost);
        var chosen = preset[(int)size];
        Node.Size = new(Width, chosen.disp_height);
        costImage.Node.Size = new(chosen.image_size);
        costText.Node.Position = new(chosen.text_diff_x, 0);
        costText.Size = chosen.font_size;
    }

    public void SetText(ItemCost cost)
    {
        costText.Value = $"{Data.Item.GetItemCostInfo(cost.cost_id).name} {cost.cost_num}";
        Run(() => Data.Item.SetItemIcon(Stage.CostId2ItemType(cost.cost_id), costImage));
    }

    /// <param name="image_size">Width and height of the icon.</param>
    sealed record CostSize(float disp_height, float image_size, float text_diff_x, int font_size);
}
