namespace Morvesk.Platform;

// Where a node hangs. The order among siblings is the drawing order.
public sealed partial class Node
{
    public Node? Parent { get; private set; }

    public IReadOnlyList<Node> Children => children;

    /// <summary>For loops of every frame: going through the interface would allocate.</summary>
    internal List<Node> ChildList => children;

    /// <summary>Place among the siblings; the last one is drawn over the others.</summary>
    public int Index
    {
        get => Parent?.children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is not { } parent)
                return;
            parent.children.Remove(this);
            parent.children.Insert(Math.Clamp(value, 0, parent.children.Count), this);
            Stage.Painting.Invalidate();
        }
    }

    public void MoveToFront() => Index = int.MaxValue;

    public void MoveToBack() => Index = 0;

    /// <summary>Hangs it under another node, as the last child.</summary>
    /// <param name="keepPlace">Whether it stays where it is seen, or takes its position along as a number.</param>
    public void MoveTo(Node parent, bool keepPlace = false)
    {
        if (IsGone)
            return;
        if (parent.IsGone)
        {
            Destroy();
            return;
        }
        if (parent == this || parent.IsBelow(this))
            throw new ArgumentException($"{Name} cannot hang below itself.", nameof(parent));

        var world = World;
        Leave();
        Enter(parent);
        if (keepPlace)
            PlaceAt(world);
    }

    /// <summary>Takes it out of its scene: it stays when the scene goes.</summary>
    public void Survive()
    {
        Stage.Scenes.Forget(this);
        if (Parent != Stage.Root)
            MoveTo(Stage.Root, keepPlace: true);
    }

    public bool IsBelow(Node other)
    {
        for (var node = Parent; node is not null; node = node.Parent)
        {
            if (node == other)
                return true;
        }
        return false;
    }

    void Enter(Node parent)
    {
        Parent = parent;
        parent.children.Add(this);
        Stage.Painting.Invalidate();
        Move();
        FollowParent();
    }

    void Leave()
    {
        Parent?.children.Remove(this);
        Parent = null;
        Stage.Painting.Invalidate();
    }
}
