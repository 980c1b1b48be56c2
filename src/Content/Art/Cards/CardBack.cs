using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Interface;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Cards;

/// <summary>The back of a card: a lacquered board with a woven ground and one medallion.</summary>
public static class CardBack
{
    public static void Paint(SKCanvas canvas, SKRect box, Sleeve sleeve)
    {
        var unit = box.Width / 300;
        var (ground, metal) = (sleeve.Ground, sleeve.Metal);
        using var outline = Shapes.Box(box, 11 * unit);
        canvas.FillBlurred(outline, SKColors.Black.Fade(0.6f), 2 * unit); // the shadow ends within the picture
        canvas.FillRadialGradient(outline, new SKPoint(box.MidX, box.MidY), box.Height * 0.62f, ground.Lighter(0.22f), ground, ground.Darker(0.55f));
        canvas.DrawClipped(outline, () => canvas.DrawPattern(sleeve.Pattern, box, 30 * unit, metal.Fade(0.28f)));
        canvas.Mottle(outline, 0.4f, 0.6f);
        foreach (var (inset, width) in new[] { (3f, 3f), (13f, 1.6f), (18f, 1.6f) })
        {
            using var line = Shapes.Box(Lacquer.Shrink(box, inset * unit), 9 * unit);
            canvas.Stroke(line, metal, width * unit);
        }
        Lacquer.PaintCorners(canvas, box, 60 * unit, metal);
        PaintMedallion(canvas, box.MidX, box.MidY, unit, ground, metal, sleeve.Sign);
    }

    static void PaintMedallion(SKCanvas canvas, float x, float y, float unit, SKColor ground, SKColor metal, string sign)
    {
        canvas.DrawAt(x, y, unit, () =>
        {
            using var petals = Shapes.Build(b =>
            {
                for (var i = 0; i < 12; i++) b.AddCircle(78 * MathF.Cos(i * MathF.Tau / 12), 78 * MathF.Sin(i * MathF.Tau / 12), 22);
            });
            canvas.Stroke(petals, Palette.Ink, 6);
            canvas.Fill(petals, ground.Darker(0.35f));
            canvas.Stroke(petals, metal, 2);
            using var disc = Shapes.Circle(0, 0, 80);
            canvas.FillRadialGradient(disc, new SKPoint(0, -20), 100, Palette.LampCore, Palette.Parchment, Palette.ParchmentDeep);
            canvas.Mottle(disc, 0.4f, 0.5f);
            canvas.Stroke(disc, Palette.Ink, 6);
            canvas.Stroke(disc, metal, 3);
            canvas.Write(sign, 0, 36, 100, ground.Darker(ground.Red > 0x80 && ground.Green > 0x80 ? 0.75f : 0.25f), SKTextAlign.Center);
        });
    }
}
