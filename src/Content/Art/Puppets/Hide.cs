using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Puppets;

/// <summary>Paints one piece of translucent coloured hide before the lamp: glow, grain, openings, light edge, ink contour.</summary>
public static class Hide
{
    public const float Contour = 2.6f;

    public static void Piece(this SKCanvas canvas, string outline, SKColor colour,
        CutPattern pattern = CutPattern.None, float size = 15, Action? inside = null) =>
        canvas.Piece(Shapes.Of(outline), colour, pattern, size, inside);

    public static void Piece(this SKCanvas canvas, SKPath outline, SKColor colour,
        CutPattern pattern = CutPattern.None, float size = 15, Action? inside = null)
    {
        var box = outline.Bounds;
        var radius = MathF.Max(box.Width, box.Height) * 0.72f;
        canvas.FillRound(outline, new SKPoint(box.MidX + box.Width * 0.1f, box.MidY - box.Height * 0.1f), radius,
            LampBehind(colour), colour, colour.Darker(0.3f));
        canvas.Mottle(outline, 0.55f, 0.5f);
        canvas.Inside(outline, () =>
        {
            canvas.Cut(pattern, box, size, LightThrough(colour));
            inside?.Invoke();
            canvas.Line(outline, LightThrough(colour).Fade(0.85f), Contour * 2.7f);
            canvas.Line(outline, Palette.Ink, Contour * 1.5f);
        });
        canvas.Line(outline, Palette.Ink, Contour);
    }

    /// <summary>A strip of embroidery or metal laid on a piece.</summary>
    public static void Band(this SKCanvas canvas, string outline, SKColor colour, CutPattern pattern = CutPattern.None, float size = 9)
    {
        var path = Shapes.Of(outline);
        canvas.FillDown(path, colour.Lighter(0.3f), colour, colour.Darker(0.15f));
        canvas.Inside(path, () => canvas.Cut(pattern, path.Bounds, size, Palette.Ink.Fade(0.75f)));
        canvas.Line(path, Palette.Ink, 1.6f);
    }

    /// <summary>The knotted thread that joins two pieces.</summary>
    public static void Knot(this SKCanvas canvas, float x, float y, SKColor metal)
    {
        canvas.Dot(x, y, 4.2f, Palette.Ink);
        canvas.Dot(x, y, 2.6f, metal.Lighter(0.4f));
    }

    /// <summary>Where the lamp stands close behind the hide, its colour glows warmer, not paler.</summary>
    static SKColor LampBehind(SKColor colour) => colour.Mix(new SKColor(0xFF, 0xB8, 0x5C), 0.2f).Lighter(0.12f);

    public static SKColor LightThrough(SKColor colour) => colour.Mix(Palette.LampCore, 0.76f);
}
