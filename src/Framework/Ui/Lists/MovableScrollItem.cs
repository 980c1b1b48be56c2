namespace Morvesk;

/// <summary>A row of a <see cref="MovableScrollView"/>. It may give itself another height while it is filled.</summary>
public abstract class MovableScrollItem(Node node) : PooledItem(node)
{
    /// <summary>The list in which it stands.</summary>
    public MovableScrollView scon => Node.GetAbove<MovableScrollView>()!;

    /// <summary>From its upper edge to that of the next row.</summary>
    public virtual float GetHeight() => Node.Size.Y;
}
