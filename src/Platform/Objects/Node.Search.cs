namespace Morvesk.Platform;

// Look-ups. They find inactive nodes too.
public sealed partial class Node
{
    internal List<Component> Components => components;

    public T? Get<T>() where T : class
    {
        foreach (var component in components)
        {
            if (component is T found)
                return found;
        }
        return null;
    }

    /// <summary>The nearest one on this node or above it.</summary>
    public T? GetInParents<T>() where T : class
    {
        for (var node = this; node is not null; node = node.Parent)
        {
            if (node.Get<T>() is { } found)
                return found;
        }
        return null;
    }

    /// <summary>All on this node and below, parents first.</summary>
    public IEnumerable<T> GetAllInChildren<T>() where T : class => DescendantsAndSelf().SelectMany(node => node.components.OfType<T>());

    /// <summary>The first node below with this name, or null.</summary>
    public Node? Find(string name)
    {
        foreach (var child in children)
        {
            if (child.Name == name)
                return child;
            if (child.Find(name) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>This node and all below it, in drawing order.</summary>
    public IEnumerable<Node> DescendantsAndSelf()
    {
        var waiting = new Stack<Node>([this]);
        while (waiting.TryPop(out var node))
        {
            yield return node;
            for (var i = node.children.Count - 1; i >= 0; i--)
                waiting.Push(node.children[i]);
        }
    }

    internal void Attach(Component component)
    {
        components.Add(component);
        Stage.PaintOrder.Invalidate();
    }

    internal void Detach(Component component)
    {
        components.Remove(component);
        Stage.PaintOrder.Invalidate();
    }
}
