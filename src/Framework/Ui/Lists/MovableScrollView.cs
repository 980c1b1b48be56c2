namespace Morvesk;

/// <summary>A list whose rows have different heights, known only once they are filled. It grows while the player scrolls down.</summary>
public sealed class MovableScrollView(Node node, Func<Node, MovableScrollItem> itemParts) : PooledList<MovableScrollItem>(node, itemParts)
{
    /// <summary>How far below the list's beginning each known entry starts, and where the next one will.</summary>
    readonly List<float> edges = [0];

    /// <summary>Rows above the view that keep their entries, so that scrolling to and fro does not refill them.</summary>
    public int diff_rate { get; init; } = 2;

    /// <summary>The first entry after those in the rows.</summary>
    int NextEntry => Math.Min(scrollItemNo + itemlist.Count, Entries);

    /// <summary>Whether the list glides on after a swipe.</summary>
    public void InertiaStateChange(bool act) => Scroll.Glides = act;

    /// <summary>Fills the list from its beginning, and scrolls there.</summary>
    protected override async Task Refill()
    {
        scrollItemNo = 0;
        edges.RemoveRange(1, edges.Count - 1);
        ScrollVerticalPositionUpdate(1);
        var fillings = new List<Task>();
        for (var i = 0; i < itemlist.Count; i++)
        {
            if (Assign(itemlist[i], i))
                fillings.Add(itemlist[i].AwakeItem(i));
        }
        Stack();
        Follow();
        await All(fillings);
        Stack();
    }

    protected override void Recycle()
    {
        while (scrollItemNo > 0 && edges[scrollItemNo + diff_rate - 1] >= Distance)
            Fill(MoveBack(), scrollItemNo);
        while (NextEntry < Entries)
        {
            if (edges[scrollItemNo + diff_rate + 1] <= Distance)
                Fill(MoveOn(), NextEntry - 1);
            else if (edges[NextEntry] < Distance + Node.Size.Y)
                Fill(AddItem(), NextEntry - 1);
            else
                break;
        }
    }

    void Fill(MovableScrollItem item, int entry)
    {
        Assign(item, entry);
        item.UpdateItem(entry);
        Stack();
    }

    /// <summary>Puts the rows below each other. When one changes its height, all that follow move.</summary>
    void Stack()
    {
        for (var entry = scrollItemNo; entry < NextEntry; entry++)
        {
            var item = itemlist[entry - scrollItemNo];
            item.Node.HangDown(edges[entry]);
            var end = edges[entry] + item.GetHeight();
            if (edges.Count == entry + 1)
                edges.Add(end);
            for (var (next, growth) = (entry + 1, end - edges[entry + 1]); growth != 0 && next < edges.Count; next++)
                edges[next] += growth;
        }
        Length = edges[^1];
    }
}
