namespace Morvesk;

/// <summary>Puts the icons of things into images: <c>await Data.Item.SetItemIcon(type, image)</c>. Things without one leave the image as it is.</summary>
public static class ItemIcons
{
    public static async Task SetItemIcon(this DataItem items, int item_type, Image image)
    {
        if (items.FindItemType(item_type) is { } row)
            await image.Load(row.AssetBundle(), row.Asset());
    }

    /// <summary>Shows the icon of a price.</summary>
    /// <param name="id">0 for the usual one of its type.</param>
    public static async Task SetCostIcon(this DataItem items, int type, int id, Image image)
    {
        if (items.FindCurrencyByTypeOrId(type, id) is { } row)
            await image.Load(row.AssetBundle(), row.Asset());
    }
}
