namespace Morvesk;

/// <summary>The picture of an item on sale: its own, or that of the first thing in it. Sleeves are as high as cards, all others are square.</summary>
sealed class ShopItemPicture(Node parent, float height)
{
    readonly Image image = parent.Picture(height, height);

    public async Task Show(ItemDetail item)
    {
        var isSleeve = item.item_image.Length == 0 && item.content is [{ content_type: ItemKind.Sleeve }, ..];
        image.Node.Size = isSleeve ? new(height * 3 / 4, height) : new(height * 0.82f);
        image.SetAlpha(0);
        if (item.item_image.Length > 0)
            await image.Load(item.image_bundle, item.item_image);
        else
            await image.Load(item.detail_image_bundle, item.detail_image);
        image.SetAlpha(1);
    }
}
