using System.Numerics;

namespace Morvesk.Platform;

/// <summary>A component that can be seen or touched. Images, text, particles and boards derive from it.</summary>
public abstract class Visual(Node node) : Component(node)
{
    public Color Tint { get; set; } = Color.White;

    /// <summary>Whether it catches the pointer. If not, the pointer reaches what is behind it.</summary>
    public bool TakesInput { get; set; } = true;

    /// <summary>Whether it may be drawn a frame late while it hardly moves, which saves half of the work.</summary>
    protected internal virtual bool CanLag => false;

    internal sealed override bool IsPartOfLook => true;

    /// <summary>Adds it to the frame. Runs every frame, so it must not allocate.</summary>
    protected internal abstract void Draw(DrawList list);

    /// <summary>Whether it covers a point of the canvas.</summary>
    public virtual bool Contains(Vector2 point) => Node.Contains(point);
}
