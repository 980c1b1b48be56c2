namespace Morvesk.Platform;

public sealed partial class Node
{
    /// <summary>Copies its look to the same place, without the behaviour, for example to lift a button out of its screen.</summary>
    public Node CopyLook(Node parent)
    {
        var copy = CopyTo(parent);
        (copy.Anchor, copy.Size) = (Anchor.Middle, Size);
        copy.PlaceAt(WorldTransform);
        return copy;
    }

    Node CopyTo(Node parent)
    {
        var copy = new Node(Name, parent)
        {
            Anchor = Anchor,
            Pivot = Pivot,
            SizeDelta = SizeDelta,
            Position = Position,
            Depth = Depth,
            Scale = Scale,
            Rotation = Rotation,
        };
        foreach (var component in components)
        {
            if (component.IsPartOfLook)
                component.CopyTo(copy);
        }
        foreach (var child in children)
        {
            if (child.Active)
                child.CopyTo(copy);
        }
        return copy;
    }
}
