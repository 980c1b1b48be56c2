namespace Morvesk;

/// <summary>A received item in a list, with its icon, name and amount.</summary>
public sealed class ResultItem : ScrollItemBase
{
    readonly Text itemText;
    readonly Image itemImage;

    /// <param name="height">Tall rows have a larger picture.</param>
    public ResultItem(Node list, float width = 460, float height = 72) : base(list.Box(width, height, "Item"))
    {
        var size = height - 24;
        var isLarge = size > 60;
        var row = Node.Box(width, height - 8).Panel("row", Ground.Kind.Parchment);
        if (isLarge)
            row.Picture("gift", size, size).At(Anchor.Left, 10, 1);
        itemImage = row.Picture(isLarge ? size * 0.7f : size, isLarge ? size * 0.7f : size).At(Anchor.Left, isLarge ? 10 + size * 0.15f : 16, 1);
        itemText = row.Label("", isLarge ? 29 : 25).FitWidth(width - size - 60).At(Anchor.Left, size + 32, 1);
    }

    public bool IsCopper { get; private set; }

    public override void UpdateItem(int index)
    {
        var entry = Stage.ItemReceiptResultList.result[index];
        IsCopper = entry.itemType == ItemKind.Copper;
        itemText.Value = Stage.FormatItem(entry.itemType, entry.itemText, entry.count);
        _ = Data.Item.SetItemIcon(entry.itemType, itemImage);
    }

    /// <summary>Doesn't make the list wait for icons.</summary>
    public override Task AwakeItem(int index)
    {
        UpdateItem(index);
        return Task.CompletedTask;
    }
}
