using System.Numerics;

namespace Morvesk.Platform;

public static class Facing
{
    /// <summary>The angles at which a node faces a point of the stage, without roll. Pass them to <see cref="TweenExtensions.RotateTo"/>.</summary>
    public static Vector3 GetRotationTowards(this Node node, Vector3 point)
    {
        var direction = point - node.WorldPosition;
        if (node.Parent is { } parent && Matrix4x4.Invert(parent.ChildTransform, out var inverse))
            direction = Vector3.TransformNormal(direction, inverse);
        if (direction.LengthSquared() < 1e-9f)
            return node.Rotation;
        var horizontal = new Vector2(direction.X, direction.Z).Length();
        return new Vector3(MathF.Atan2(-direction.Y, horizontal), MathF.Atan2(direction.X, direction.Z), 0) * (180 / MathF.PI);
    }
}
