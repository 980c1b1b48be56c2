namespace Morvesk.Platform;

/// <summary>
/// An object of the stage: a named place in the tree with a rectangle and components. Screens tell nodes apart by name, and
/// names may change at run time.
/// </summary>
public sealed partial class Node : Owner
{
    readonly List<Node> children = [];
    readonly List<Component> components = [];

    public Node(string name, Node parent) : base(parent.Stage)
    {
        Name = name;
        if (parent.IsGone)
            End();
        else
            AddTo(parent);
    }

    /// <summary>Creates the root of a tree.</summary>
    internal Node(string name, Stage stage) : base(stage)
    {
        Name = name;
        ActiveInTree = true;
    }

    public string Name { get; set; }

    /// <summary>A word for finding it among all nodes of a <see cref="Stage"/>.</summary>
    public string? Tag { get; set; }

    public override string ToString() => Parent is null ? Name : $"{Parent}/{Name}";

    /// <summary>The node's own setting, which doesn't change when a parent is switched off.</summary>
    public bool Active
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            UpdateActiveInTree();
        }
    } = true;

    /// <summary>Whether it and all its parents are active: only then is it drawn, hit and updated. Its routines always run.</summary>
    public bool ActiveInTree { get; private set; }

    public void Show() => Active = true;

    public void Hide() => Active = false;

    /// <summary>Removes it with everything below it.</summary>
    public void Destroy()
    {
        if (IsGone)
            return;
        // First of all, so that no hook called below can attach anything new here.
        End();
        foreach (var child in children.ToArray())
            child.Destroy();
        foreach (var component in components.ToArray())
            component.Destroy();
        ActiveInTree = false;
        RemoveFromParent();
    }

    /// <summary>Removes it after this many seconds of game time.</summary>
    public void Destroy(float seconds) => Stage.Run(async () =>
    {
        await Wait.Seconds(seconds);
        Destroy();
    });

    void UpdateActiveInTree()
    {
        var isActive = Active && !IsGone && (Parent?.ActiveInTree ?? true);
        if (ActiveInTree == isActive)
            return;
        ActiveInTree = isActive;
        Stage.PaintOrder.Invalidate();
        // Hooks may change the lists, and may even switch this node back.
        for (var i = 0; i < components.Count && ActiveInTree == isActive; i++)
            components[i].UpdateActiveState();
        for (var i = 0; i < children.Count && ActiveInTree == isActive; i++)
            children[i].UpdateActiveInTree();
    }
}
