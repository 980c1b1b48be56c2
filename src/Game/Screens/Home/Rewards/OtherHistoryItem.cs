namespace Morvesk;

/// <summary>A plain row for something that the player has received.</summary>
/// <param name="getEntry">Returns the entry for a row's index.</param>
public sealed class OtherHistoryItem(Node list, Func<int, OtherHistoryItem.Entry> getEntry) : ScrollItemBase(list.Box(Width, 116, "Received"))
{
    const float Width = 540;

    Image itemIcon = null!;
    Text itemText = null!;
    Text expText = null!;
    Text receiptTerm = null!;

    /// <param name="Text">Where it came from.</param>
    /// <param name="Time">Epoch seconds.</param>
    public sealed record Entry(int Type, int Id, int Count, string Text, int Time);

    public override void Init()
    {
        var row = Node.ListRow(Width, 108);
        itemIcon = row.Left(64, gap: 16).Picture(60, 60);
        var textArea = row.RemainingSpace();
        itemText = textArea.Label("", 24).FitWidth(250).At(Anchor.TopLeft, 0, -2);
        receiptTerm = textArea.Note("", 170).Aligned(TextAlign.Right).At(Anchor.TopRight, 0, -4);
        expText = textArea.Note("", 420).Aligned(TextAlign.Left).At(Anchor.TopLeft, 0, -36);
        expText.LineHeight = 1.25f;
    }

    public override Task AwakeItem(int num)
    {
        var entry = getEntry(num);
        itemText.Value = Stage.FormatItem(entry.Type, entry.Id, entry.Count);
        expText.Value = entry.Text;
        receiptTerm.Value = TimeUtil.TimeFormat(TimeUtil.Unix2DateTime(entry.Time));
        return Data.Item.SetItemIcon(entry.Type, itemIcon);
    }
}
