using System.Numerics;

namespace Morvesk.Platform;

public static class Facing
{
    /// <summary>The angles at which a node faces a point of the stage, without roll: <c>node.Turn(node.Towards(point), 0.2f)</c>.</summary>
    public static Vector3 Towards(this Node node, Vector3 point)
    {
        var way = point - node.WorldPosition;
        if (node.Parent is { } parent && Matrix4x4.Invert(parent.Inside, out var inverse))
            way = Vector3.TransformNormal(way, inverse);
        if (way.LengthSquared() < 1e-9f)
            return node.Rotation;
        var flat = new Vector2(way.X, way.Z).Length();
        return new Vector3(MathF.Atan2(-way.Y, flat), MathF.Atan2(way.X, way.Z), 0) * (180 / MathF.PI);
    }
}
