using System.Numerics;

namespace Morvesk;

/// <summary>Spins for as long as it is switched on.</summary>
public abstract class Rotate(Node node, Vector3 axis) : Component(node)
{
    const float SpeedFactor = 3;

    /// <summary>Degrees in a third of a second. Below 0 it turns the other way.</summary>
    public float RotateSpeed { get; set; }

    protected sealed override void OnUpdate() => Node.Rotation += axis * (RotateSpeed * SpeedFactor * Stage.Clock.Delta);
}

public sealed class Rotate_X(Node node) : Rotate(node, Vector3.UnitX);

public sealed class Rotate_Y(Node node) : Rotate(node, Vector3.UnitY);

public sealed class Rotate_Z(Node node) : Rotate(node, Vector3.UnitZ);
