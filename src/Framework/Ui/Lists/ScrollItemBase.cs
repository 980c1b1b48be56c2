namespace Morvesk;

/// <summary>A row of a <see cref="ScrollController"/>.</summary>
public abstract class ScrollItemBase(Node node) : PooledItem(node)
{
    /// <summary>The list that contains the row.</summary>
    public ScrollController scon => Node.GetInParents<ScrollController>()!;
}
