using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Interface;

/// <summary>The materials of the interface: lacquered boards, lamp-lit sheets, gold lines and metal corners.</summary>
public static class Lacquer
{
    /// <summary>A dark board with a thin gold line, for bars and headings.</summary>
    public static void PaintBoard(SKCanvas canvas, SKRect box, float notch = 10, SKColor? colour = null)
    {
        var wood = colour ?? Palette.LacquerWarm;
        using var outline = Shapes.Plaque(box, notch);
        using (var shade = outline.Moved(0, 4)) canvas.FillBlurred(shade, Palette.Shade.Fade(0.6f), 4);
        canvas.FillGradient(outline, wood.Lighter(0.14f), wood, wood.Darker(0.5f));
        canvas.Mottle(outline, 0.2f, 0.8f);
        using var line = Shapes.Plaque(Shrink(box, 5), notch);
        canvas.Stroke(line, Palette.Gold.Fade(0.85f), 1.6f);
        canvas.Stroke(outline, Palette.Lacquer, 2);
    }

    /// <summary>A lamp-lit sheet in a lacquer frame, the background for all text.</summary>
    public static void PaintFramedParchment(SKCanvas canvas, SKRect box, float frame = 12)
    {
        using var outline = Shapes.Box(box, 8);
        using (var shade = outline.Moved(0, 5)) canvas.FillBlurred(shade, Palette.Shade.Fade(0.6f), 5);
        canvas.FillGradient(outline, Palette.LacquerRed.Lighter(0.14f), Palette.LacquerRed, Palette.Lacquer);
        canvas.Mottle(outline, 0.25f, 0.7f);
        canvas.Stroke(outline, Palette.Lacquer, 2);
        var inner = Shrink(box, frame);
        PaintParchment(canvas, inner);
        using var gold = Shapes.Box(Shrink(box, frame - 3.5f), 4);
        canvas.Stroke(gold, Palette.Gold, 1.8f);
        PaintCorners(canvas, box, frame * 2.6f, Palette.Gold);
    }

    /// <summary>The plain lamp-lit sheet.</summary>
    public static void PaintParchment(SKCanvas canvas, SKRect box)
    {
        using var outline = Shapes.Box(box, 3);
        canvas.FillRadialGradient(outline, new SKPoint(box.MidX, box.Top + box.Height * 0.4f), MathF.Max(box.Width, box.Height) * 0.75f,
            Palette.Bone, Palette.Parchment, Palette.ParchmentDeep.Lighter(0.15f));
        canvas.Mottle(outline, 0.18f, 1.4f);
        canvas.DrawClipped(outline, () => canvas.Stroke(outline, Palette.Umber.Fade(0.35f), 5));
    }

    /// <summary>Four metal corners with a key pattern, as on old chests.</summary>
    public static void PaintCorners(SKCanvas canvas, SKRect box, float size, SKColor metal)
    {
        const string bracket = "M0,0 L60,0 C58,10 50,14 42,12 L42,20 L26,20 L26,26 L20,26 L20,42 L12,42 C14,50 10,58 0,60 Z";
        foreach (var (x, y, turn) in new[] { (box.Left, box.Top, 0), (box.Right, box.Top, 90), (box.Right, box.Bottom, 180),
            (box.Left, box.Bottom, 270) })
            canvas.DrawAt(x, y, size / 60, () =>
            {
                canvas.FillGradient(Shapes.ParseCached(bracket), metal.Lighter(0.35f), metal, metal.Darker(0.25f));
                canvas.Stroke(bracket, Palette.Ink, 2.6f);
                canvas.Stroke("M8,8 L36,8 M8,8 L8,36 M15,15 L19,15", Palette.Ink.Fade(0.7f), 2.4f);
            }, turn: turn);
    }

    /// <summary>A running key pattern, for the edges of large boards.</summary>
    public static void PaintKeyBand(SKCanvas canvas, SKRect box, SKColor colour)
    {
        using var band = Shapes.Box(box);
        canvas.DrawClipped(band, () =>
            canvas.DrawPattern(CutPattern.Meander, new SKRect(box.Left, box.MidY, box.Right, box.MidY - box.Height / 2), box.Height, colour));
    }

    /// <summary>A red seal with one or more characters.</summary>
    public static void PaintSeal(SKCanvas canvas, float x, float y, float size, string characters, float turn = -4)
    {
        canvas.DrawAt(x, y, 1, () =>
        {
            var height = size * (0.35f + characters.Length * 0.72f);
            var box = SKRect.Create(-size / 2, -height / 2, size, height);
            using var outline = Shapes.Box(box, size * 0.12f);
            canvas.Fill(outline, Palette.Vermilion);
            canvas.Mottle(outline, 0.6f, 0.3f);
            using var line = Shapes.Box(Shrink(box, size * 0.08f), size * 0.07f);
            canvas.Stroke(line, Palette.Bone.Fade(0.9f), size * 0.04f);
            canvas.WriteColumn(characters, 0, box.Top + size * 0.15f, size * 0.66f, Palette.Bone, 1.08f);
        }, turn: turn);
    }

    public static SKRect Shrink(SKRect box, float by) => new(box.Left + by, box.Top + by, box.Right - by, box.Bottom - by);
}
