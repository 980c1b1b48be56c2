using System.Numerics;

namespace Morvesk.Platform;

/// <summary>
/// Small pictures that fly off and fade. They end by themselves. On an <see cref="Upright"/> node, or below one, they face the player;
/// anywhere else in a world they lie in the plane of their node.
/// </summary>
public sealed class Particles : Visual
{
    public Particles(Node node, Recipe recipe) : base(node) => (Recipe, TakesInput) = (recipe, false);

    public Recipe Recipe { get; }

    /// <summary>Whether none is left.</summary>
    public bool IsOver => true;

    /// <summary>Lets one load off. Several may fly at a time.</summary>
    /// <param name="at">Counted from the node's pivot.</param>
    public void Burst(Vector2 at = default)
    {
    }

    protected internal override void Draw(DrawList list)
    {
    }
}
