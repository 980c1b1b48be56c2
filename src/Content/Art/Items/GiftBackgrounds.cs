using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Interface;
using SkiaSharp;

namespace Morvesk.Content.Art.Items;

/// <summary>Panels and discs behind rewards, and the days of a gift sheet.</summary>
public static class GiftBackgrounds
{
    public static IEnumerable<Painting> Pictures =>
    [
        new("gift", 158, 186, (canvas, box) => PaintPanel(canvas, box, Palette.Vermilion, isLit: true)) { Slice = new(16) },
        new("gift-dark", 158, 186, (canvas, box) => PaintPanel(canvas, box, Palette.LacquerWarm, isLit: false)) { Slice = new(16) },
        new("gift-disc", 240, 240, (canvas, box) => PaintDisc(canvas, box, isLit: true)),
        new("gift-disc-dark", 240, 240, (canvas, box) => PaintDisc(canvas, box, isLit: false)),
        new("day", 106, 134, (canvas, box) => PaintDay(canvas, box, Palette.LampCore, Palette.Parchment, 3)),
        new("day-taken", 106, 134, (canvas, box) => PaintDay(canvas, box, Palette.ParchmentDeep.Darker(0.12f), Palette.ParchmentDeep.Darker(0.24f), 3)),
        new("day-today", 106, 134, (canvas, box) => PaintDay(canvas, box, new(0xF0, 0x84, 0x40), Palette.Vermilion.Darker(0.05f), 5)),
        new("burst", 130, 130, (canvas, box) =>
        {
            using var burst = Shapes.Star(box.MidX, box.MidY, 60, 45, 16);
            canvas.FillRadialGradient(burst, new(box.MidX, box.MidY), 62, Palette.LampCore, Palette.GoldLight, Palette.Gold);
            canvas.Stroke(burst, Palette.Ink, 3);
        }),
    ];

    static void PaintPanel(SKCanvas canvas, SKRect box, SKColor colour, bool isLit)
    {
        using var outline = Shapes.Plaque(Lacquer.Shrink(box, 4), 9);
        canvas.FillRadialGradient(outline, new(box.MidX, box.Top + box.Height * 0.42f), box.Height * 0.75f, colour.Lighter(0.1f), colour, colour.Darker(0.6f));
        if (isLit)
            canvas.DrawClipped(outline, () => PaintRays(canvas, new(box.MidX, box.Top + box.Height * 0.42f), box.Height, 14, Palette.LampCore.Fade(0.28f)));
        canvas.Mottle(outline, 0.2f, 0.7f);
        canvas.Stroke(outline, isLit ? Palette.Gold : Palette.Gold.Fade(0.5f), isLit ? 5 : 2);
        if (!isLit)
            return;
        canvas.Stroke(outline, Palette.Ink, 1.4f);
        using var line = Shapes.Plaque(Lacquer.Shrink(box, 9), 9);
        canvas.Stroke(line, Palette.GoldLight.Fade(0.8f), 1.4f);
    }

    /// <summary>One day on a gift sheet.</summary>
    static void PaintDay(SKCanvas canvas, SKRect box, SKColor top, SKColor bottom, float edge)
    {
        using var tile = Shapes.Plaque(Lacquer.Shrink(box, 3), 8);
        canvas.FillGradient(tile, top, bottom);
        canvas.Mottle(tile, 0.2f);
        canvas.Stroke(tile, Palette.Ink, edge);
        canvas.Stroke(tile, Palette.Gold, 1.6f);
    }

    static void PaintDisc(SKCanvas canvas, SKRect box, bool isLit)
    {
        var (centre, radius) = (new SKPoint(box.MidX, box.MidY), box.Width * 0.43f);
        using var disc = Shapes.Circle(centre.X, centre.Y, radius);
        canvas.FillBlurred(disc, isLit ? new SKColor(0xFF, 0x9A, 0x38) : Palette.Shade.Fade(0.6f), isLit ? 9 : 5);
        if (isLit)
            canvas.FillRadialGradient(disc, centre, radius, new(0xFF, 0xA0, 0x48), Palette.Vermilion, Palette.LacquerRed);
        else
            canvas.FillRadialGradient(disc, centre, radius, Palette.LacquerRed.Lighter(0.16f), Palette.LacquerRed, Palette.LacquerWarm);
        if (isLit)
            canvas.DrawClipped(disc, () => PaintRays(canvas, centre, radius, 16, Palette.GoldLight.Fade(0.35f)));
        canvas.Stroke(disc, Palette.Ink, isLit ? 9 : 7);
        canvas.Stroke(disc, isLit ? Palette.GoldLight : Palette.Gold, isLit ? 4 : 2.6f);
    }

    static void PaintRays(SKCanvas canvas, SKPoint centre, float length, int count, SKColor light)
    {
        for (var i = 0; i < count; i++)
        {
            var (from, to) = (MathF.Tau * i / count, MathF.Tau * (i + 0.5f) / count);
            using var ray = Shapes.Polygon(centre, GetPoint(from), GetPoint(to));
            canvas.Fill(ray, light);
        }

        SKPoint GetPoint(float angle) => new(centre.X + length * MathF.Cos(angle), centre.Y + length * MathF.Sin(angle));
    }
}
