namespace Morvesk.Platform;

/// <summary>Gives a node and everything below it a place in the drawing order of the whole stage. Larger numbers lie on top.</summary>
public sealed class Canvas(Node node) : Component(node)
{
    public int Order
    {
        get;
        set
        {
            field = value;
            Stage.PaintOrder.Invalidate();
        }
    }
}
