using SkiaSharp;

namespace Morvesk.Content.Art.Basics;

/// <summary>Shortcuts for the few drawing steps that every painter uses.</summary>
public static class CanvasDrawing
{
    public static void Fill(this SKCanvas canvas, SKPath path, SKColor colour)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = colour };
        canvas.DrawPath(path, paint);
    }

    /// <summary>Fills with a gradient from the top of the path to its bottom.</summary>
    public static void FillGradient(this SKCanvas canvas, SKPath path, params SKColor[] colours)
    {
        var box = path.Bounds;
        using var shader = SKShader.CreateLinearGradient(
            new SKPoint(0, box.Top), new SKPoint(0, box.Bottom), colours, SKShaderTileMode.Clamp);
        canvas.FillWith(path, shader);
    }

    /// <summary>Fills with light that falls off from a centre.</summary>
    public static void FillRadialGradient(this SKCanvas canvas, SKPath path, SKPoint centre, float radius, params SKColor[] colours)
    {
        using var shader = SKShader.CreateRadialGradient(centre, radius, colours, SKShaderTileMode.Clamp);
        canvas.FillWith(path, shader);
    }

    public static void FillWith(this SKCanvas canvas, SKPath path, SKShader shader, float opacity = 1)
    {
        using var paint = new SKPaint { IsAntialias = true, Shader = shader, Color = SKColors.Black.Fade(opacity) };
        canvas.DrawPath(path, paint);
    }

    public static void Stroke(this SKCanvas canvas, SKPath path, SKColor colour, float width)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true, Color = colour, Style = SKPaintStyle.Stroke, StrokeWidth = width,
            StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round,
        };
        canvas.DrawPath(path, paint);
    }

    public static void Stroke(this SKCanvas canvas, string pathText, SKColor colour, float width) =>
        canvas.Stroke(Shapes.ParseCached(pathText), colour, width);

    public static void Line(this SKCanvas canvas, SKPoint from, SKPoint to, SKColor colour, float width)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = colour, StrokeWidth = width, StrokeCap = SKStrokeCap.Round };
        canvas.DrawLine(from, to, paint);
    }

    /// <summary>A soft patch in the form of the path: shadow when dark, glow when light.</summary>
    public static void FillBlurred(this SKCanvas canvas, SKPath path, SKColor colour, float blur)
    {
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        using var paint = new SKPaint { IsAntialias = true, Color = colour, MaskFilter = filter };
        canvas.DrawPath(path, paint);
    }

    public static void Dot(this SKCanvas canvas, float x, float y, float radius, SKColor colour)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = colour };
        canvas.DrawCircle(x, y, radius, paint);
    }

    public static void DrawClipped(this SKCanvas canvas, SKPath path, Action draw)
    {
        canvas.Save();
        canvas.ClipPath(path, SKClipOperation.Intersect, true);
        draw();
        canvas.Restore();
    }

    /// <summary>Draws with the origin moved, then turned (degrees, clockwise), then scaled.</summary>
    public static void DrawAt(this SKCanvas canvas, float x, float y, float scale, Action draw, float turn = 0, bool isMirrored = false)
    {
        canvas.Save();
        canvas.Translate(x, y);
        if (turn != 0) canvas.RotateDegrees(turn);
        canvas.Scale(isMirrored ? -scale : scale, scale);
        draw();
        canvas.Restore();
    }
}
