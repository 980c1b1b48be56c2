using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>A river on the story map. It starts at a spring and reaches its full width after a third of its length.</summary>
sealed class StoryRiver
{
    const float Step = 8, SpringWidthFraction = 0.2f, GrowthFraction = 0.35f;

    readonly List<(SKPoint Position, SKPoint Normal, float Width)> course = [];

    /// <param name="path">From the spring to the mouth.</param>
    public StoryRiver(SKPath path, float width)
    {
        using var measure = new SKPathMeasure(path);
        for (var at = 0f; at < measure.Length; at += Step)
        {
            measure.GetPositionAndTangent(at, out var position, out var tangent);
            course.Add((position, new(-tangent.Y, tangent.X),
                width * Math.Min(1, SpringWidthFraction + at / measure.Length * (1 - SpringWidthFraction) / GrowthFraction)));
        }
    }

    /// <param name="widthFraction">The fraction of its width to fill.</param>
    /// <param name="rim">Extra width on either side.</param>
    public void Fill(SKCanvas canvas, SKColor colour, float widthFraction = 1, float rim = 0)
    {
        using var bed = Shapes.Polygon([course[0].Position, .. course.Skip(3).Select(point => GetBankPoint(point, 1)), .. Enumerable.Reverse(course).SkipLast(3).Select(point => GetBankPoint(point, -1))]);
        canvas.Fill(bed, colour);

        SKPoint GetBankPoint((SKPoint Position, SKPoint Normal, float Width) point, int side)
        {
            var offset = side * (point.Width / 2 * widthFraction + rim);
            return new(point.Position.X + point.Normal.X * offset, point.Position.Y + point.Normal.Y * offset);
        }
    }

    public bool IsNear(SKPoint position, float distance) => course.Exists(point => SKPoint.Distance(point.Position, position) < distance + point.Width / 2);
}
