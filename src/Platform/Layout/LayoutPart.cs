namespace Morvesk.Platform;

/// <summary>Sets the place or size of nodes in the layout phase of every frame. Switch it off to move them by hand.</summary>
public abstract class LayoutPart : Component
{
    protected LayoutPart(Node node) : base(node) => Stage.GetOrAdd(static stage => new LayoutRunner(stage)).Add(this);

    internal abstract void Arrange();
}
