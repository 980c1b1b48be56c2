namespace Morvesk;

/// <summary>A line of a toggle grid.</summary>
sealed class ToggleScrollerItems : ScrollItemBase
{
    readonly ToggleScrollerItem[] items;

    public ToggleScrollerItems(Node list, Func<Node, ToggleScrollerItem> toggle) : base(new("Line", list))
    {
        items = [.. Enumerable.Range(0, Node.GetInParents<ToggleScrollerBase>()!.LINE_NUM).Select(_ => toggle(Node))];
        var size = items[0].Node.Size;
        Node.Size = new(items.Length * (size.X + Kit.Gap) - Kit.Gap, size.Y + Kit.Gap);
        // The last line may be short, and begins on the left like the others.
        _ = new Row(Node) { Spacing = Kit.Gap, Align = new(0, 0.5f) };
    }

    public override Task AwakeItem(int num) => All(Fill(num));

    IEnumerable<Task> Fill(int line) => items.Select((item, i) => item.SetItemAsync(line * items.Length + i));
}
