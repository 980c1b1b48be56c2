using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>The theatre around the screen: red cloth above, lacquered posts at the sides, hanging lanterns.</summary>
public static class Stage
{
    /// <param name="height">Down to the lowest points of its hem.</param>
    public static void PaintValance(SKCanvas canvas, float width, float height, int folds = 7)
    {
        var step = width / folds;
        var sag = step * 0.4f;
        var hem = height - sag;
        using var cloth = Shapes.Build(b =>
        {
            b.MoveTo(-10, -10);
            b.LineTo(width + 10, -10);
            b.LineTo(width + 10, hem);
            for (var i = folds; i > 0; i--) b.QuadTo((i - 0.5f) * step, hem + 2 * sag, (i - 1) * step, hem);
            b.LineTo(-10, hem);
            b.Close();
        });
        canvas.FillBlurred(cloth, SKColors.Black.Fade(0.65f), 12);
        canvas.FillGradient(cloth, new(0x5A, 0x12, 0x10), Palette.Vermilion.Darker(0.1f), new(0x8A, 0x1E, 0x16));
        canvas.DrawClipped(cloth, () =>
        {
            for (var i = 0; i <= folds; i++)
            {
                using var fold = Shapes.Oval(i * step, height * 0.35f, step * 0.13f, height * 0.75f);
                canvas.FillBlurred(fold, Palette.Lacquer.Fade(0.55f), step * 0.1f);
            }
            canvas.DrawPattern(CutPattern.Clouds, new SKRect(0, 0, width, hem), 46, Palette.Gold.Fade(0.5f));
        });
        canvas.Stroke(cloth, Palette.Gold, 5);
        canvas.Stroke(cloth, Palette.LacquerRed, 1.4f);
        for (var i = 0; i <= folds; i++) PaintTassel(canvas, i * step, hem, step * 0.0055f);
    }

    /// <summary>Red cloth that hangs in folds.</summary>
    public static void PaintDrape(SKCanvas canvas, SKRect box, int folds)
    {
        using (var cloth = Shapes.Box(box))
        {
            canvas.FillGradient(cloth, new(0x5A, 0x12, 0x10), Palette.Vermilion.Darker(0.22f), new(0x7A, 0x1A, 0x14), new(0x3E, 0x0E, 0x0C));
            canvas.DrawClipped(cloth, () => canvas.DrawPattern(CutPattern.Clouds, box, 96, Palette.Gold.Fade(0.28f)));
        }
        for (var i = 0; i <= folds; i++)
        {
            var x = box.Left + box.Width * i / folds;
            using var fold = Shapes.Box(new(x - 13, box.Top - 40, x + 13, box.Bottom + 40));
            canvas.FillBlurred(fold, Palette.Lacquer.Fade(0.55f), 13);
            using var ridge = Shapes.Box(new(x + 30, box.Top - 40, x + 40, box.Bottom + 40));
            canvas.FillBlurred(ridge, Palette.GoldLight.Fade(0.14f), 9);
        }
    }

    /// <summary>A lacquered post along one side of the stage.</summary>
    public static void PaintPost(SKCanvas canvas, SKRect box)
    {
        using var post = Shapes.Box(box);
        using var shader = SKShader.CreateLinearGradient(new SKPoint(box.Left, 0), new SKPoint(box.Right, 0),
            [Palette.Lacquer, Palette.LacquerRed.Lighter(0.12f), Palette.Lacquer], SKShaderTileMode.Clamp);
        canvas.FillBlurred(post, SKColors.Black.Fade(0.6f), 8);
        canvas.FillWith(post, shader);
        canvas.Stroke(post, Palette.Gold.Fade(0.8f), 1.6f);
    }

    /// <param name="ropeLength">Length of the rope above the lantern.</param>
    public static void PaintLantern(SKCanvas canvas, float x, float y, float scale, float ropeLength = 214)
    {
        canvas.DrawAt(x, y, scale, () =>
        {
            using (var glow = Shapes.Circle(0, 0, 74)) canvas.FillBlurred(glow, new SKColor(0xFF, 0xA8, 0x48).Fade(0.5f), 34);
            canvas.Line(new(0, -46), new(0, -46 - ropeLength), Palette.Lacquer, 3);
            var body = Shapes.ParseCached("M-18,-42 L18,-42 C52,-30 56,30 18,42 L-18,42 C-56,30 -52,-30 -18,-42 Z");
            canvas.FillRadialGradient(body, new SKPoint(0, 6), 56, Palette.LampCore, new(0xFB, 0xB0, 0x4A), new(0xD8, 0x4A, 0x22), new(0x9A, 0x24, 0x18));
            canvas.Stroke("M-10,-42 C-30,-24 -30,24 -10,42 M10,-42 C30,-24 30,24 10,42 M0,-42 L0,42", Palette.LacquerRed.Fade(0.6f), 2);
            canvas.Stroke(body, Palette.Ink, 2.6f);
            foreach (var top in new[] { -50f, 42f })
            {
                using var cap = Shapes.Box(SKRect.Create(-20, top, 40, 9), 2);
                canvas.Fill(cap, Palette.Gold);
                canvas.Stroke(cap, Palette.Ink, 2);
            }
            PaintTassel(canvas, 0, 52, 0.55f);
        });
    }

    static void PaintTassel(SKCanvas canvas, float x, float y, float scale)
    {
        canvas.DrawAt(x, y, scale, () =>
        {
            canvas.Dot(0, 0, 10, Palette.Ink);
            canvas.Dot(0, 0, 7.5f, Palette.GoldLight);
            canvas.FillGradient(Shapes.ParseCached("M-8,8 L8,8 L13,62 L7,56 L3,66 L-3,56 L-8,66 L-13,58 Z"), Palette.GoldLight, Palette.Gold.Darker(0.25f));
            canvas.Stroke("M-8,8 L8,8 L13,62 L7,56 L3,66 L-3,56 L-8,66 L-13,58 Z", Palette.Ink, 2);
        });
    }
}
