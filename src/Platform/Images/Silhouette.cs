using System.Numerics;
using System.Runtime.InteropServices;

namespace Morvesk.Platform;

/// <summary>
/// Eight corners around the visible pixels in a part of a picture. Slanting or pointed shapes leave half of their rectangle empty, and
/// without a graphics card an empty pixel costs as much as any other.
/// </summary>
public static class Silhouette
{
    /// <summary>Triangle indices for <see cref="DrawList.AddMesh"/>.</summary>
    public static ReadOnlySpan<int> Triangles => [0, 2, 4, 0, 4, 6, 0, 6, 1, 0, 1, 3, 0, 3, 5, 0, 5, 7];

    /// <returns>
    /// Corners in pixels from the upper left of the part; empty if nothing is visible. Each corner is followed by the opposite one: the
    /// window uses the first ones to judge how large a picture is shown, and neighbouring corners may coincide.
    /// </returns>
    public static Vector2[] Of(Picture picture, Rect part)
    {
        var pixels = MemoryMarshal.Cast<byte, uint>(picture.Bitmap.GetPixelSpan());
        var (width, height) = ((int)part.Width, (int)part.Height);
        // The extremes of x, y, x + y and x − y.
        var (min, max) = (new Vector4(float.MaxValue), new Vector4(float.MinValue));
        for (var y = 0; y < height; y++)
        {
            var row = pixels.Slice(((int)part.Y + y) * picture.Width + (int)part.X, width);
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0)
                continue;
            // One pixel more on each side, because smoothing spreads a pixel over its neighbours.
            var (left, right) = (Math.Max(first - 1, 0), Math.Min(row.LastIndexOfAnyExcept(0u) + 2, width));
            var (top, bottom) = (Math.Max(y - 1, 0), Math.Min(y + 2, height));
            min = Vector4.Min(min, new(left, top, left + top, left - bottom));
            max = Vector4.Max(max, new(right, bottom, right + bottom, right - top));
        }
        return min.X > max.X ? [] :
        [
            new(min.Z - min.Y, min.Y), new(max.Z - max.Y, max.Y), new(max.W + min.Y, min.Y), new(min.W + max.Y, max.Y),
            new(max.X, max.X - max.W), new(min.X, min.X - min.W), new(max.X, max.Z - max.X), new(min.X, min.Z - min.X),
        ];
    }
}
