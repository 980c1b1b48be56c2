namespace Morvesk.Platform;

// The tree of nodes. The order among siblings is the drawing order.
public sealed partial class Node
{
    public Node? Parent { get; private set; }

    public IReadOnlyList<Node> Children => children;

    /// <summary>Used by loops that run every frame, because enumerating the interface would allocate.</summary>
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
            Stage.PaintOrder.Invalidate();
        }
    }

    public void MoveToFront() => Index = int.MaxValue;

    public void MoveToBack() => Index = 0;

    /// <summary>Makes it the last child of another node. If that one is gone, this one is destroyed.</summary>
    /// <param name="keepWorldTransform">Whether it stays in the same place on the screen. If not, it keeps the same position values.</param>
    public void SetParent(Node parent, bool keepWorldTransform = false)
    {
        if (IsGone)
            return;
        if (parent.IsGone)
        {
            Destroy();
            return;
        }
        if (parent == this || parent.IsDescendantOf(this))
            throw new ArgumentException($"{Name} cannot hang below itself.", nameof(parent));

        var world = WorldTransform;
        RemoveFromParent();
        AddTo(parent);
        if (keepWorldTransform)
            PlaceAt(world);
    }

    /// <summary>Takes it out of its scene, so that it stays when the scene is removed.</summary>
    public void KeepAcrossScenes()
    {
        Stage.Scenes.Forget(this);
        if (Parent != Stage.Root)
            SetParent(Stage.Root, keepWorldTransform: true);
    }

    public bool IsDescendantOf(Node other)
    {
        for (var node = Parent; node is not null; node = node.Parent)
        {
            if (node == other)
                return true;
        }
        return false;
    }

    void AddTo(Node parent)
    {
        Parent = parent;
        parent.children.Add(this);
        Stage.PaintOrder.Invalidate();
        InvalidatePlacement();
        UpdateActiveInTree();
    }

    void RemoveFromParent()
    {
        Parent?.children.Remove(this);
        Parent = null;
        Stage.PaintOrder.Invalidate();
    }
}
