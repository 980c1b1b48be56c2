namespace Morvesk;

/// <summary>The icon of a thing, how many there are of it, and a picture that numbers it, such as a day.</summary>
public sealed class ItemCommon : GameComponent
{
    readonly Image imageicon;
    readonly Image imageno;
    readonly Text textnum;

    /// <param name="size">Of the tile, which is square.</param>
    public ItemCommon(Node parent, float size = 120) : base(parent.Place(size, size, "Item"))
    {
        var tile = Node.Covered("row", Ground.Kind.Parchment);
        imageicon = tile.Picture(size * 0.6f, size * 0.6f).At(0, size * 0.08f);
        textnum = tile.Label("", 22).Within(size - 24).At(Anchor.Bottom, 0, 8);
        imageno = tile.Picture(size * 0.3f, size * 0.3f).At(Anchor.TopLeft, 4, -4);
        imageno.Enabled = false;
    }

    /// <summary>Ends when the icon is there.</summary>
    /// <param name="no">Shows the number that the item gets too.</param>
    public Task InitializeAsync(int type, int num, Image? no = null)
    {
        imageno.Enabled = no is not null;
        imageno.Sprite = no?.Sprite;
        textnum.Value = $"x{num}";
        return Data.Item.SetItemIcon(type, imageicon);
    }
}
