using System.Numerics;

namespace Morvesk;

/// <summary>
/// A list whose rows all have the same height, for thousands of entries:
/// <c>friends = new(page.RemainingSpace(), list => new FriendItem(list)) { totalItem = 20 }; await friends.Init();</c>
/// </summary>
public sealed class ScrollController(Node node, Func<Node, ScrollItemBase> itemParts) : PooledList<ScrollItemBase>(node, itemParts)
{
    /// <summary>Where a list that is shorter than its view is placed.</summary>
    public enum PivotType { top, middle, bottom }

    /// <summary>At least 1, since rows without a height would never fill the view.</summary>
    float partsHeight => Math.Max(1, itemlist.Peek().Node.Size.Y);

    /// <summary>Enough rows to fill the view, and two for those that are cut off. Short rows or a tall window need more than usual.</summary>
    int RowsNeeded => (int)MathF.Ceiling(Node.Size.Y / partsHeight) + 2;

    /// <summary>How much of the view a short list leaves empty. Below 0 for a long one.</summary>
    internal float FreeHeight => Node.Size.Y - ContentHeight;

    int MaxFirstEntry => Math.Max(0, EntryCount - itemlist.Count);

    public void SetPivot(PivotType type)
    {
        float? height = type switch { PivotType.top => 1, PivotType.middle => 0.5f, PivotType.bottom => 0, _ => null };
        if (height is not { } y)
            return;
        (Scroll.Content.Anchor, Scroll.Content.Pivot) = (new(new(0, y), new(1, y)), new Vector2(0.5f, y));
    }

    /// <summary>The vertical position that brings an entry to the top of the view.</summary>
    public float GetScrollPosition(int itemnum)
    {
        var scrollRange = ContentHeight - Node.Size.Y;
        return scrollRange <= 0 ? 1 : 1 - Math.Clamp(itemnum * partsHeight / scrollRange, 0, 1);
    }

    /// <summary>The list stays where the player left it, unless it now ends before that.</summary>
    protected override async Task Refill()
    {
        while (itemlist.Count < RowsNeeded)
            AddItem();
        ContentHeight = partsHeight * EntryCount;
        Scroll.ClampPosition();
        scrollItemNo = Math.Min(scrollItemNo, MaxFirstEntry);
        var pending = new List<Task>();
        for (var i = 0; i < itemlist.Count; i++)
        {
            if (Place(itemlist[i], scrollItemNo + i))
                pending.Add(itemlist[i].AwakeItem(scrollItemNo + i));
        }
        UpdateRows();
        await All(pending);
    }

    protected override void Recycle()
    {
        while (itemlist.Count < RowsNeeded)
            Fill(AddItem(), scrollItemNo + itemlist.Count - 1);

        // One row above the view keeps its entry, so that scrolling to and fro does not refill it.
        var steps = (int)(ScrollOffset / partsHeight - 1 - scrollItemNo);
        var start = Math.Clamp(scrollItemNo + steps, 0, MaxFirstEntry);
        // After a long jump all rows are new, and what lies between is skipped.
        scrollItemNo = Math.Clamp(scrollItemNo, start - itemlist.Count, start + itemlist.Count);
        while (scrollItemNo < start)
            Fill(MoveFirstToEnd(), scrollItemNo + itemlist.Count - 1);
        while (scrollItemNo > start)
            Fill(MoveLastToStart(), scrollItemNo);
    }

    void Fill(ScrollItemBase item, int entry)
    {
        if (Place(item, entry))
            item.UpdateItem(entry);
    }

    bool Place(ScrollItemBase item, int entry)
    {
        item.Node.SetTopOffset(entry * partsHeight);
        return PrepareRow(item, entry);
    }
}
