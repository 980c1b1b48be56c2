namespace Morvesk;

/// <summary>The picture of an item on sale: its own, or that of the first thing in it. Sleeves are as high as cards, all others are square.</summary>
sealed class WarePicture(Node place, float height)
{
    readonly Image image = place.Picture(height, height);

    public async Task Show(ItemDetail ware)
    {
        var isSleeve = ware.item_image.Length == 0 && ware.content is [{ content_type: ItemKind.Sleeve }, ..];
        image.Node.Size = isSleeve ? new(height * 3 / 4, height) : new(height * 0.82f);
        image.SetAlpha(0);
        if (ware.item_image.Length > 0)
            await image.Load(ware.image_bundle, ware.item_image);
        else
            await image.Load(ware.detail_image_bundle, ware.detail_image);
        image.SetAlpha(1);
    }
}
