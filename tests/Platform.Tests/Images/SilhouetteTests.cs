using System.Numerics;
using SkiaSharp;

namespace Morvesk.Platform.Tests;

public sealed class SilhouetteTests
{
    /// <summary>The picture has another thing beside the part, which must not count.</summary>
    [Theory]
    [InlineData(2, 2, 38, 58, 0.5f)]
    [InlineData(38, 2, 2, 58, 0.5f)]
    [InlineData(20, 10, 20, 50, 0.2f)]
    [InlineData(0, 30, 40, 30, 0.2f)]
    public void A_silhouette_holds_all_that_is_seen_and_little_else(float fromX, float fromY, float toX, float toY, float maxFraction)
    {
        using var pen = new SKPaint { StrokeWidth = 3 };
        using var picture = Picture.Paint(100, 80, canvas =>
        {
            canvas.DrawRect(60, 0, 40, 80, pen);
            canvas.Translate(10, 15);
            canvas.DrawLine(fromX, fromY, toX, toY, pen);
        });
        var part = new Rect(10, 15, 40, 60);

        var corners = Silhouette.Of(picture, part);
        var triangles = Silhouette.Triangles.ToArray().Chunk(3).Select(indices => Array.ConvertAll(indices, corner => corners[corner])).ToList();

        Assert.InRange(triangles.Sum(triangle => Cross(triangle[0], triangle[1], triangle[2])) / 2, 1, maxFraction * part.Width * part.Height);
        for (var y = 0; y < part.Height; y++)
        {
            for (var x = 0; x < part.Width; x++)
            {
                if (picture.Bitmap.GetPixel((int)part.X + x, (int)part.Y + y).Alpha > 0)
                    Assert.Contains(triangles, triangle => Contains(triangle, new(x + 0.5f, y + 0.5f)));
            }
        }
    }

    [Fact]
    public void What_is_empty_has_no_silhouette()
    {
        using var picture = Picture.Paint(20, 20, static _ => { });
        Assert.Empty(Silhouette.Of(picture, new(0, 0, 20, 20)));
        Assert.Empty(Silhouette.Of(picture, default));
    }

    static bool Contains(Vector2[] triangle, Vector2 point) =>
        Cross(triangle[0], triangle[1], point) >= 0 && Cross(triangle[1], triangle[2], point) >= 0 && Cross(triangle[2], triangle[0], point) >= 0;

    /// <summary>Twice the area of the triangle; positive when it runs clockwise.</summary>
    static float Cross(Vector2 a, Vector2 b, Vector2 c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
}
