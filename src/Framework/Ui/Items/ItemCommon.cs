namespace Morvesk;

/// <summary>The icon of a thing, how many there are of it, and a picture that numbers it, such as a day.</summary>
public sealed class ItemCommon : GameComponent
{
    readonly Image iconImage;
    readonly Image numberImage;
    readonly Text countText;

    /// <param name="size">Width and height of the tile.</param>
    public ItemCommon(Node parent, float size = 120) : base(parent.Box(size, size, "Item"))
    {
        var tile = Node.Panel("row", Ground.Kind.Parchment);
        iconImage = tile.Picture(size * 0.6f, size * 0.6f).At(0, size * 0.08f);
        countText = tile.Label("", 22).FitWidth(size - 24).At(Anchor.Bottom, 0, 8);
        numberImage = tile.Picture(size * 0.3f, size * 0.3f).At(Anchor.TopLeft, 4, -4);
        numberImage.Enabled = false;
    }

    /// <summary>Shows a thing, and waits for its icon.</summary>
    /// <param name="no">An image of the item's number, which the item then shows too.</param>
    public Task InitializeAsync(int type, int num, Image? no = null)
    {
        numberImage.Enabled = no is not null;
        numberImage.Sprite = no?.Sprite;
        countText.Value = $"x{num}";
        return Data.Item.SetItemIcon(type, iconImage);
    }
}
