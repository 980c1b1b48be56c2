namespace Morvesk;

/// <summary>A large gift: its picture on a disc, and a plate with its name or amount.</summary>
public sealed class GiftDisc : GameComponent
{
    const float Size = 240;

    readonly Image iconImage;
    readonly Text text;

    public GiftDisc(Node parent, bool isHighlighted) : base(parent.Box(Size, Size, "Gift"))
    {
        Node.Picture(isHighlighted ? "gift-disc" : "gift-disc-dark", Size, Size);
        iconImage = Node.Picture(124, 124).At(0, 12);
        text = Node.Box(204, 62, "Plate").At(Anchor.Bottom, 0, 4).Panel("panel-lacquer", Ground.Kind.Lacquer).Label("", 26).FitWidth(160).At(0, 5);
    }

    /// <summary>Completes when its picture is loaded.</summary>
    /// <param name="label">Replaces the text on the plate.</param>
    public Task InitializeAsync(int type, int id, int num, string label = "")
    {
        text.Value = label.Length > 0 ? label : Stage.FormatItem(type, id, num);
        return Data.Item.SetItemIcon(type, iconImage);
    }
}
