using System.Collections.Concurrent;
using SkiaSharp;

namespace Morvesk.Content.Art.Basics;

/// <summary>Makes outlines: from path text (parsed once), from points, and the usual simple forms.</summary>
public static class Shapes
{
    static readonly ConcurrentDictionary<string, SKPath> Parsed = new();

    /// <summary>The path is shared: don't change it or dispose of it.</summary>
    public static SKPath ParseCached(string pathText) => Parsed.GetOrAdd(pathText, static text =>
    {
        var path = SKPath.ParseSvgPathData(text) ?? throw new ArgumentException($"No path: {text}");
        _ = path.Bounds; // fills the lazy cache before other threads read it
        return path;
    });

    public static SKPath Build(Action<SKPathBuilder> build)
    {
        using var builder = new SKPathBuilder();
        build(builder);
        return builder.Detach();
    }

    public static SKPath Circle(float x, float y, float radius) => Build(b => b.AddCircle(x, y, radius));

    public static SKPath Oval(float x, float y, float radiusX, float radiusY) =>
        Build(b => b.AddOval(new SKRect(x - radiusX, y - radiusY, x + radiusX, y + radiusY)));

    public static SKPath Box(SKRect box, float radius = 0) => Build(b => b.AddRoundRect(box, radius, radius));

    public static SKPath Polygon(params SKPoint[] points) => Build(b => b.AddPoly(points, true));

    /// <summary>A box whose corners are notched inward, the basic form of lacquered boards and plates.</summary>
    public static SKPath Plaque(SKRect box, float notch) => Build(b =>
    {
        b.MoveTo(box.Left + notch, box.Top);
        b.LineTo(box.Right - notch, box.Top);
        b.ArcTo(notch, notch, 0, SKPathArcSize.Small, SKPathDirection.CounterClockwise, box.Right, box.Top + notch);
        b.LineTo(box.Right, box.Bottom - notch);
        b.ArcTo(notch, notch, 0, SKPathArcSize.Small, SKPathDirection.CounterClockwise, box.Right - notch, box.Bottom);
        b.LineTo(box.Left + notch, box.Bottom);
        b.ArcTo(notch, notch, 0, SKPathArcSize.Small, SKPathDirection.CounterClockwise, box.Left, box.Bottom - notch);
        b.LineTo(box.Left, box.Top + notch);
        b.ArcTo(notch, notch, 0, SKPathArcSize.Small, SKPathDirection.CounterClockwise, box.Left + notch, box.Top);
        b.Close();
    });

    public static SKPath Star(float x, float y, float outer, float inner, int points) => Build(b =>
    {
        for (var i = 0; i < points * 2; i++)
        {
            var radius = i % 2 == 0 ? outer : inner;
            var angle = MathF.PI * i / points - MathF.PI / 2;
            var corner = new SKPoint(x + radius * MathF.Cos(angle), y + radius * MathF.Sin(angle));
            if (i == 0) b.MoveTo(corner); else b.LineTo(corner);
        }
        b.Close();
    });

    public static SKPath Moved(this SKPath path, float x, float y)
    {
        var moved = new SKPath();
        path.Transform(SKMatrix.CreateTranslation(x, y), moved);
        return moved;
    }

    /// <summary>A flower of round petals around a centre.</summary>
    public static void AddFlower(this SKPathBuilder builder, float x, float y, float radius, int petals = 5)
    {
        for (var i = 0; i < petals; i++)
        {
            var angle = MathF.Tau * i / petals - MathF.PI / 2;
            builder.AddCircle(x + radius * 0.58f * MathF.Cos(angle), y + radius * 0.58f * MathF.Sin(angle), radius * 0.42f);
        }
    }
}
