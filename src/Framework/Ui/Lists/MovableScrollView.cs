namespace Morvesk;

/// <summary>A list whose rows have different heights, known only once they are filled. It grows while the player scrolls down.</summary>
public sealed class MovableScrollView(Node node, Func<Node, MovableScrollItem> itemParts) : PooledList<MovableScrollItem>(node, itemParts)
{
    /// <summary>How far below the list's beginning each known entry starts, and where the next one will.</summary>
    readonly List<float> tops = [0];

    /// <summary>Rows above the view that keep their entries, so that scrolling to and fro does not refill them.</summary>
    public int diff_rate { get; init; } = 2;

    /// <summary>The first entry after those in the rows.</summary>
    int NextEntry => Math.Min(scrollItemNo + itemlist.Count, EntryCount);

    /// <summary>Whether the list glides on after a swipe.</summary>
    public void InertiaStateChange(bool act) => Scroll.HasInertia = act;

    /// <summary>Fills the list from its beginning, and scrolls there.</summary>
    protected override async Task Refill()
    {
        scrollItemNo = 0;
        tops.RemoveRange(1, tops.Count - 1);
        ScrollVerticalPositionUpdate(1);
        var pending = new List<Task>();
        for (var i = 0; i < itemlist.Count; i++)
        {
            if (PrepareRow(itemlist[i], i))
                pending.Add(itemlist[i].AwakeItem(i));
        }
        ArrangeRows();
        UpdateRows();
        await All(pending);
        ArrangeRows();
    }

    protected override void Recycle()
    {
        while (scrollItemNo > 0 && tops[scrollItemNo + diff_rate - 1] >= ScrollOffset)
            Fill(MoveLastToStart(), scrollItemNo);
        while (NextEntry < EntryCount)
        {
            if (tops[scrollItemNo + diff_rate + 1] <= ScrollOffset)
                Fill(MoveFirstToEnd(), NextEntry - 1);
            else if (tops[NextEntry] < ScrollOffset + Node.Size.Y)
                Fill(AddItem(), NextEntry - 1);
            else
                break;
        }
    }

    void Fill(MovableScrollItem item, int entry)
    {
        PrepareRow(item, entry);
        item.UpdateItem(entry);
        ArrangeRows();
    }

    /// <summary>Puts the rows below each other. When one changes its height, all that follow move.</summary>
    void ArrangeRows()
    {
        for (var entry = scrollItemNo; entry < NextEntry; entry++)
        {
            var item = itemlist[entry - scrollItemNo];
            item.Node.SetTopOffset(tops[entry]);
            var end = tops[entry] + item.GetHeight();
            if (tops.Count == entry + 1)
                tops.Add(end);
            for (var (next, growth) = (entry + 1, end - tops[entry + 1]); growth != 0 && next < tops.Count; next++)
                tops[next] += growth;
        }
        ContentHeight = tops[^1];
    }
}
