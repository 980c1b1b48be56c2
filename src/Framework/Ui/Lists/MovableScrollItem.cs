namespace Morvesk;

/// <summary>A row of a <see cref="MovableScrollView"/>. It may change its height while it is filled.</summary>
public abstract class MovableScrollItem(Node node) : PooledItem(node)
{
    /// <summary>The list that contains the row.</summary>
    public MovableScrollView scon => Node.GetInParents<MovableScrollView>()!;

    /// <summary>Distance from its upper edge to that of the next row.</summary>
    public virtual float GetHeight() => Node.Size.Y;
}
