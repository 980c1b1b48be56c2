namespace Morvesk;

/// <summary>One received thing in a list: its icon, its name, and how many.</summary>
public sealed class ResultItem : ScrollItemBase
{
    readonly Text itemText;
    readonly Image itemImage;

    public ResultItem(Node list, float width = 460) : base(list.Place(width, 72, "Item"))
    {
        var row = Node.Place(width, 64).Covered("row", Ground.Kind.Parchment);
        itemImage = row.Picture(48, 48).At(Anchor.Left, 16);
        itemText = row.Label("", 25).At(Anchor.Left, 80, 1);
    }

    public override void UpdateItem(int index)
    {
        var entry = Stage.ItemReceiptResultList.result[index];
        itemText.Value = $"{entry.itemText} × {entry.count}";
        _ = Data.Item.SetItemIcon(entry.itemType, itemImage);
    }

    /// <summary>The list does not wait for icons.</summary>
    public override Task AwakeItem(int index)
    {
        UpdateItem(index);
        return Task.CompletedTask;
    }
}
