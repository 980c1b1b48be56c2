using System.Numerics;

namespace Morvesk.Platform;

/// <summary>Points and directions with their distance from the eye in W. On the canvas, W is 1 for points and 0 for directions.</summary>
static class Perspective
{
    /// <summary>Anything nearer, or behind the eye, has no place on the canvas, so it is put far outside.</summary>
    const float Nearest = 1e-3f;

    public static Vector2 Seen(Vector4 place) => new Vector2(place.X, place.Y) / Math.Max(place.W, Nearest);

    /// <summary>
    /// How far to go right and up from a place to reach what is seen at a point. Null if the plane of these two directions is seen
    /// edge-on, or if it meets the point behind the eye.
    /// </summary>
    public static Vector2? Find(Vector2 point, Vector4 right, Vector4 up, Vector4 from)
    {
        var (a, b, way) = (Across(right), Across(up), -Across(from));
        var area = a.X * b.Y - a.Y * b.X;
        if (Math.Abs(area) < 1e-9f)
            return null;
        var found = new Vector2(way.X * b.Y - way.Y * b.X, a.X * way.Y - a.Y * way.X) / area;
        return from.W + found.X * right.W + found.Y * up.W > 0 ? found : null;

        Vector2 Across(Vector4 place) => new Vector2(place.X, place.Y) - point * place.W;
    }
}
