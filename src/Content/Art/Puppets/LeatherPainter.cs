using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Puppets;

/// <summary>Paints one piece of translucent coloured hide before the lamp: glow, grain, openings, light edge, ink contour.</summary>
public static class LeatherPainter
{
    public const float ContourWidth = 2.6f;

    public static void DrawPiece(this SKCanvas canvas, string outline, SKColor colour,
        CutPattern pattern = CutPattern.None, float size = 15, Action? paintInside = null) =>
        canvas.DrawPiece(Shapes.ParseCached(outline), colour, pattern, size, paintInside);

    public static void DrawPiece(this SKCanvas canvas, SKPath outline, SKColor colour,
        CutPattern pattern = CutPattern.None, float size = 15, Action? paintInside = null)
    {
        var box = outline.Bounds;
        var radius = MathF.Max(box.Width, box.Height) * 0.72f;
        canvas.FillRadialGradient(outline, new SKPoint(box.MidX + box.Width * 0.1f, box.MidY - box.Height * 0.1f), radius,
            GetBacklitColour(colour), colour, colour.Darker(0.3f));
        canvas.Mottle(outline, 0.55f, 0.5f);
        canvas.DrawClipped(outline, () =>
        {
            canvas.DrawPattern(pattern, box, size, GetCutoutColour(colour));
            paintInside?.Invoke();
            canvas.Stroke(outline, GetCutoutColour(colour).Fade(0.85f), ContourWidth * 2.7f);
            canvas.Stroke(outline, Palette.Ink, ContourWidth * 1.5f);
        });
        canvas.Stroke(outline, Palette.Ink, ContourWidth);
    }

    /// <summary>A strip of embroidery or metal laid on a piece.</summary>
    public static void DrawBand(this SKCanvas canvas, string outline, SKColor colour, CutPattern pattern = CutPattern.None, float size = 9)
    {
        var path = Shapes.ParseCached(outline);
        canvas.FillGradient(path, colour.Lighter(0.3f), colour, colour.Darker(0.15f));
        canvas.DrawClipped(path, () => canvas.DrawPattern(pattern, path.Bounds, size, Palette.Ink.Fade(0.75f)));
        canvas.Stroke(path, Palette.Ink, 1.6f);
    }

    /// <summary>The knotted thread that joins two pieces.</summary>
    public static void DrawKnot(this SKCanvas canvas, float x, float y, SKColor metal)
    {
        canvas.Dot(x, y, 4.2f, Palette.Ink);
        canvas.Dot(x, y, 2.6f, metal.Lighter(0.4f));
    }

    /// <summary>Where the lamp stands close behind the hide, its colour glows warmer, not paler.</summary>
    static SKColor GetBacklitColour(SKColor colour) => colour.Mix(new SKColor(0xFF, 0xB8, 0x5C), 0.2f).Lighter(0.12f);

    public static SKColor GetCutoutColour(SKColor colour) => colour.Mix(Palette.LampCore, 0.76f);
}
