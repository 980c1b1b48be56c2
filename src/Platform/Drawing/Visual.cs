using System.Numerics;

namespace Morvesk.Platform;

/// <summary>A component that can be seen or touched. Images, text, particles and boards derive from it.</summary>
public abstract class Visual(Node node) : Component(node)
{
    public Color Tint { get; set; } = Color.White;

    /// <summary>Whether the pointer meets it. If not, it meets what lies behind.</summary>
    public bool TakesInput { get; set; } = true;

    /// <summary>Whether it may be seen a frame late while it hardly moves, which spares half of the work.</summary>
    protected internal virtual bool CanLag => false;

    internal sealed override bool IsLook => true;

    /// <summary>Adds it to the picture of the frame. Runs every frame, so it allocates nothing.</summary>
    protected internal abstract void Draw(DrawList list);

    /// <summary>Whether it covers a point of the canvas.</summary>
    public virtual bool Contains(Vector2 point) => Node.Contains(point);
}
