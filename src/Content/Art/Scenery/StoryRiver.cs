using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>A river on the story map. It starts at a spring and reaches its full width after a third of its length.</summary>
sealed class StoryRiver
{
    const float Step = 8, Brook = 0.2f, Grown = 0.35f;

    readonly List<(SKPoint Place, SKPoint Aside, float Width)> course = [];

    /// <param name="way">From the spring to the mouth.</param>
    public StoryRiver(SKPath way, float width)
    {
        using var measure = new SKPathMeasure(way);
        for (var at = 0f; at < measure.Length; at += Step)
        {
            measure.GetPositionAndTangent(at, out var place, out var along);
            course.Add((place, new(-along.Y, along.X), width * Math.Min(1, Brook + at / measure.Length * (1 - Brook) / Grown)));
        }
    }

    /// <param name="share">The share of its width to fill.</param>
    /// <param name="rim">Extra width on either side.</param>
    public void Fill(SKCanvas canvas, SKColor colour, float share = 1, float rim = 0)
    {
        using var bed = Shapes.Polygon([course[0].Place, .. course.Skip(3).Select(point => Bank(point, 1)), .. Enumerable.Reverse(course).SkipLast(3).Select(point => Bank(point, -1))]);
        canvas.Fill(bed, colour);

        SKPoint Bank((SKPoint Place, SKPoint Aside, float Width) point, int side)
        {
            var away = side * (point.Width / 2 * share + rim);
            return new(point.Place.X + point.Aside.X * away, point.Place.Y + point.Aside.Y * away);
        }
    }

    public bool IsNear(SKPoint place, float distance) => course.Exists(point => SKPoint.Distance(point.Place, place) < distance + point.Width / 2);
}
