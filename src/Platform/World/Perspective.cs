using System.Numerics;

namespace Morvesk.Platform;

/// <summary>Points and directions with their distance from the eye in W. On the canvas, W is 1 for points and 0 for directions.</summary>
static class Perspective
{
    /// <summary>Anything nearer, or behind the eye, has no place on the canvas, so it is put far outside.</summary>
    const float MinDistance = 1e-3f;

    public static Vector2 Project(Vector4 point) => new Vector2(point.X, point.Y) / Math.Max(point.W, MinDistance);

    /// <summary>
    /// How far to go right and up from the origin to reach what is seen at a point. Null if the plane of these two directions is seen
    /// edge-on, or if it meets the point behind the eye.
    /// </summary>
    public static Vector2? Unproject(Vector2 point, Vector4 right, Vector4 up, Vector4 origin)
    {
        var (a, b, offset) = (RelativeToPoint(right), RelativeToPoint(up), -RelativeToPoint(origin));
        var area = a.X * b.Y - a.Y * b.X;
        if (Math.Abs(area) < 1e-9f)
            return null;
        var found = new Vector2(offset.X * b.Y - offset.Y * b.X, a.X * offset.Y - a.Y * offset.X) / area;
        return origin.W + found.X * right.W + found.Y * up.W > 0 ? found : null;

        Vector2 RelativeToPoint(Vector4 vector) => new Vector2(vector.X, vector.Y) - point * vector.W;
    }
}
