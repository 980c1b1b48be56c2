using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Interface;
using SkiaSharp;

namespace Morvesk.Content.Art.Items;

/// <summary>Grounds on which rewards lie.</summary>
public static class Gifts
{
    public static IEnumerable<Painting> Pictures =>
    [
        new("gift", 158, 186, (canvas, box) => Gift(canvas, box, Palette.Vermilion, isLit: true)) { Slice = new(16) },
        new("gift-dark", 158, 186, (canvas, box) => Gift(canvas, box, Palette.LacquerWarm, isLit: false)) { Slice = new(16) },
    ];

    static void Gift(SKCanvas canvas, SKRect box, SKColor colour, bool isLit)
    {
        using var outline = Shapes.Plaque(Lacquer.Shrink(box, 4), 9);
        canvas.FillRound(outline, new(box.MidX, box.Top + box.Height * 0.42f), box.Height * 0.75f, colour.Lighter(0.1f), colour, colour.Darker(0.6f));
        if (isLit)
            canvas.Inside(outline, () => Rays(canvas, new(box.MidX, box.Top + box.Height * 0.42f), box.Height, 14, Palette.LampCore.Fade(0.28f)));
        canvas.Mottle(outline, 0.2f, 0.7f);
        canvas.Line(outline, isLit ? Palette.Gold : Palette.Gold.Fade(0.5f), isLit ? 5 : 2);
        if (!isLit)
            return;
        canvas.Line(outline, Palette.Ink, 1.4f);
        using var line = Shapes.Plaque(Lacquer.Shrink(box, 9), 9);
        canvas.Line(line, Palette.GoldLight.Fade(0.8f), 1.4f);
    }

    static void Rays(SKCanvas canvas, SKPoint centre, float length, int count, SKColor light)
    {
        for (var i = 0; i < count; i++)
        {
            var (from, to) = (MathF.Tau * i / count, MathF.Tau * (i + 0.5f) / count);
            using var ray = Shapes.Polygon(centre, At(from), At(to));
            canvas.Fill(ray, light);
        }

        SKPoint At(float angle) => new(centre.X + length * MathF.Cos(angle), centre.Y + length * MathF.Sin(angle));
    }
}
