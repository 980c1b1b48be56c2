using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>Sheets of cut paper, one behind the other, each lit along its upper edge and shading the sheet behind.</summary>
public static class Paper
{
    public static void PaintSheet(SKCanvas canvas, SKPath outline, SKColor top, SKColor bottom, float unit = 1)
    {
        using (var shade = outline.Moved(0, -3 * unit)) canvas.FillBlurred(shade, Palette.Lacquer.Fade(0.35f), 6 * unit);
        canvas.FillGradient(outline, top, bottom);
        canvas.Mottle(outline, 0.25f, 0.7f);
        canvas.DrawClipped(outline, () => canvas.Stroke(outline, top.Lighter(0.55f).Fade(0.8f), 2.6f * unit));
    }

    /// <summary>The ground below a ridge line, whose y is given for every x.</summary>
    public static SKPath CreateRidge(SKRect box, Func<float, float> getY)
    {
        var step = MathF.Max(2, box.Width / 160);
        return Shapes.Build(b =>
        {
            b.MoveTo(box.Left - 20, box.Bottom + 20);
            for (var x = box.Left - 20; x <= box.Right + 20; x += step) b.LineTo(x, getY(x));
            b.LineTo(box.Right + 20, box.Bottom + 20);
            b.Close();
        });
    }
}
