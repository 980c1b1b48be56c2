using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>Floors for the figures and panels of a page.</summary>
public static class Grounds
{
    /// <summary>Lacquered boards that run away from the viewer.</summary>
    public static void PaintBoards(SKCanvas canvas, SKRect box)
    {
        using var floor = Shapes.Box(box);
        canvas.FillGradient(floor, Palette.LacquerRed.Lighter(0.24f), Palette.LacquerRed, Palette.LacquerWarm, Palette.Lacquer);
        canvas.Mottle(floor, 0.3f);
        using var seams = Shapes.Build(b =>
        {
            for (var i = -9; i <= 9; i++)
            {
                b.MoveTo(box.MidX + i * 62, box.Top);
                b.LineTo(box.MidX + i * 170, box.Bottom);
            }
        });
        canvas.DrawClipped(floor, () => canvas.Stroke(seams, Palette.Lacquer.Fade(0.5f), 2));
        canvas.Line(new(box.Left, box.Top), new(box.Right, box.Top), Palette.Gold, 3);
    }

    /// <summary>A woven runner over the boards, wider towards the viewer.</summary>
    public static void PaintCarpet(SKCanvas canvas, SKRect floor, SKColor cloth, SKColor trim, float farHalfWidth = 130)
    {
        var nearHalfWidth = farHalfWidth * 2.7f;
        SKPath CreateStrip(float fraction) => Shapes.Polygon(
            new(floor.MidX - farHalfWidth * fraction, floor.Top + 3), new(floor.MidX + farHalfWidth * fraction, floor.Top + 3),
            new(floor.MidX + nearHalfWidth * fraction, floor.Bottom), new(floor.MidX - nearHalfWidth * fraction, floor.Bottom));
        using var carpet = CreateStrip(1);
        canvas.FillGradient(carpet, cloth.Lighter(0.1f), cloth, cloth.Darker(0.6f));
        canvas.DrawClipped(carpet, () => canvas.DrawPattern(CutPattern.Coins, carpet.Bounds, 54, trim.Fade(0.2f)));
        canvas.Mottle(carpet, 0.3f);
        foreach (var (fraction, line) in new[] { (0.98f, 5f), (0.88f, 2f) })
        {
            using var edge = CreateStrip(fraction);
            canvas.Stroke(edge, trim.Fade(0.75f), line);
        }
    }

    /// <summary>Trodden earth, dark at the viewer's feet.</summary>
    public static void PaintEarth(SKCanvas canvas, SKRect box, SKColor far, SKColor near, Dice dice)
    {
        using var ridge = Paper.CreateRidge(box, x => box.Top + MathF.Sin(x * 0.02f) * 7 + MathF.Sin(x * 0.051f) * 4);
        Paper.PaintSheet(canvas, ridge, far, near, 1.6f);
        for (var i = 0; i < 46; i++)
        {
            var y = box.Top + 20 + MathF.Pow(dice.Next(), 1.4f) * (box.Height - 20);
            var size = 0.5f + (y - box.Top) / box.Height * 1.6f;
            canvas.DrawAt(dice.Between(box.Left, box.Right), y, size, () =>
                canvas.Stroke("M-9,0 C-6,-3 -5,-9 -7,-14 M-2,0 C-1,-5 0,-12 3,-17 M5,0 C6,-3 9,-7 13,-9", far.Lighter(0.2f).Fade(0.4f), 2));
        }
    }

    /// <summary>Darkens the picture towards its lower edge, where panels and the menu lie.</summary>
    public static void DarkenBottom(SKCanvas canvas, SKRect box, float startFraction, float strength = 0.7f)
    {
        using var veil = Shapes.Box(new SKRect(box.Left, box.Top + box.Height * startFraction, box.Right, box.Bottom));
        canvas.FillGradient(veil, Palette.Lacquer.Fade(0), Palette.Lacquer.Fade(strength));
    }
}
