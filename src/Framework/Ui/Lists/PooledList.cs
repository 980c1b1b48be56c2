using R3;

namespace Morvesk;

/// <summary>
/// Shows any number of entries with a few rows: one that has left the view at one end comes back at the other with a new entry.
/// Rows are named like their template, followed by the number of their entry, counted from 1.
/// </summary>
public abstract class PooledList<TItem> : GameComponent where TItem : PooledItem
{
    const int MinRows = 9;

    readonly Func<Node, TItem> itemParts;
    string template = "";

    /// <param name="itemParts">Builds a row as a child of the given node. Its size and name apply to all rows.</param>
    protected PooledList(Node node, Func<Node, TItem> itemParts) : base(node)
    {
        this.itemParts = itemParts;
        Scroll = new(node);
        _ = new ScrollShadows(Scroll);
        Scroll.Scrolled.Subscribe(_ => UpdateRows()).DisposeWith(this);
    }

    /// <summary>How many entries there are. The list follows at its next refresh.</summary>
    public int totalItem { get; set; } = 50;

    /// <summary>Entries beyond this many are not shown.</summary>
    public int limitItem { get; set; } = 100;

    public void SetTotalItemCount(int count) => totalItem = count;

    public int GetDispLimit() => Math.Min(totalItem, limitItem);

    /// <summary>From 1 at the top to 0 at the bottom.</summary>
    public float GetScrollVerticalPosition() => Scroll.FractionFromBottom;

    /// <inheritdoc cref="GetScrollVerticalPosition"/>
    public void ScrollVerticalPositionUpdate(float value) => Scroll.FractionFromBottom = value;

    /// <summary>Builds the list and waits until its first rows show everything.</summary>
    public async Task Init()
    {
        Scroll.Content.Clear();
        itemlist.Clear();
        scrollItemNo = 0;
        ScrollVerticalPositionUpdate(1);
        while (itemlist.Count < MinRows)
            AddItem();
        await ScrollViewReflesh();
    }

    /// <summary>Fills all rows again, after entries have changed.</summary>
    public Task ScrollViewReflesh()
    {
        EntryCount = GetDispLimit();
        return Refill();
    }

    /// <summary>How many entries there were at the last refresh.</summary>
    protected int EntryCount { get; private set; }

    /// <summary>The rows from top to bottom.</summary>
    protected List<TItem> itemlist { get; } = [];

    /// <summary>The entry in the first row.</summary>
    protected int scrollItemNo { get; set; }

    protected ScrollView Scroll { get; }

    /// <summary>How far the list has been scrolled.</summary>
    protected float ScrollOffset => Scroll.Content.LocalPosition.Y + Scroll.Content.Rect.Top - Node.Rect.Top;

    /// <summary>The height of all entries together.</summary>
    protected float ContentHeight
    {
        get => Scroll.Content.Size.Y;
        set => Scroll.Content.Size = Scroll.Content.Size with { Y = value };
    }

    protected abstract Task Refill();

    /// <summary>Moves rows to where the player sees them.</summary>
    protected abstract void Recycle();

    protected TItem AddItem()
    {
        var item = itemParts(Scroll.Content);
        template = item.Node.Name;
        item.Init();
        itemlist.Enqueue(item);
        return item;
    }

    /// <summary>Moves the first row to the end.</summary>
    protected TItem MoveFirstToEnd()
    {
        var item = itemlist.Dequeue();
        itemlist.Enqueue(item);
        scrollItemNo++;
        return item;
    }

    /// <summary>Moves the last row to the beginning.</summary>
    protected TItem MoveLastToStart()
    {
        var item = itemlist[^1];
        itemlist.RemoveAt(itemlist.Count - 1);
        itemlist.Insert(0, item);
        scrollItemNo--;
        return item;
    }

    /// <summary>Names a row for its entry, and hides it when there is no such entry.</summary>
    /// <returns>Whether there is one.</returns>
    protected bool PrepareRow(TItem item, int entry)
    {
        item.FillCount++;
        item.Node.Name = $"{template}{entry + 1}";
        item.Node.Active = entry < EntryCount;
        return item.Node.Active;
    }

    protected void UpdateRows()
    {
        if (itemlist.Count == 0)
            return;
        Recycle();
        // What fits into the view does not scroll.
        Scroll.Vertical = ContentHeight >= Node.Size.Y;
        if (!Scroll.Vertical)
            ScrollVerticalPositionUpdate(1);
    }
}
