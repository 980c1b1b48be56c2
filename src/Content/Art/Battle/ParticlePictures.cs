using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Battle;

/// <summary>Particles for effects. All but the arrow and the stone are pale, so that an effect can tint them.</summary>
static class ParticlePictures
{
    static readonly SKColor Pale = new(0xFF, 0xFC, 0xF4);

    public static IEnumerable<Painting> Pictures =>
    [
        new("fx-spark", 64, 64, (canvas, box) =>
        {
            using var star = Shapes.Star(box.MidX, box.MidY, 28, 5.5f, 4);
            canvas.FillBlurred(star, Pale.Fade(0.8f), 5);
            canvas.Fill(star, Pale);
        }),
        new("fx-ember", 48, 48, (canvas, box) =>
        {
            using var disc = Shapes.Circle(box.MidX, box.MidY, 23);
            canvas.FillRadialGradient(disc, new(box.MidX, box.MidY), 23, Pale, Pale.Fade(0.85f), Pale.Fade(0.28f), Pale.Fade(0.08f), Pale.Fade(0));
        }),
        new("fx-ring", 160, 160, (canvas, box) =>
        {
            using var ring = Shapes.Circle(box.MidX, box.MidY, 66);
            using var glow = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5);
            using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 10, Color = Pale.Fade(0.7f), MaskFilter = glow };
            canvas.DrawPath(ring, paint);
            canvas.Stroke(ring, Pale, 5);
        }),
        new("fx-dust", 96, 80, PaintDust),
        new("fx-petal", 48, 48, (canvas, _) =>
        {
            const string petal = "M24,5 C38,10 44,26 35,40 C31,45 27,42 24,38 C21,42 17,45 13,40 C4,26 10,10 24,5 Z";
            canvas.FillGradient(Shapes.ParseCached(petal), Pale, Pale.Darker(0.12f));
            canvas.Stroke("M24,34 L24,18 M20,34 L15,22 M28,34 L33,22", Pale.Darker(0.4f).Fade(0.6f), 2);
            canvas.Stroke(petal, Pale.Darker(0.55f), 2);
        }),
        new("fx-shard", 48, 48, (canvas, _) =>
        {
            const string scrap = "M6,28 L13,9 L25,13 L40,7 L43,24 L34,30 L36,40 L20,36 L14,41 Z";
            canvas.FillGradient(Shapes.ParseCached(scrap), Pale, Pale.Darker(0.18f));
            canvas.Stroke("M17,17 L33,16 M15,26 L30,25", Pale.Darker(0.35f), 3);
            canvas.Stroke(scrap, Pale.Darker(0.75f), 2.6f);
        }),
        new("fx-streak", 128, 8, (canvas, box) =>
        {
            using var drop = Shapes.Polygon(new(box.Left, box.MidY), new(box.Right - 8, box.Top + 1), new(box.Right, box.MidY), new(box.Right - 8, box.Bottom - 1));
            canvas.Fill(drop, Pale);
        }),
        new("fx-slash", 256, 128, PaintSlash),
        new("fx-arrow", 128, 28, PaintArrow),
        new("fx-stone", 56, 56, (canvas, _) =>
        {
            const string stone = "M10,34 C6,20 18,7 31,8 C44,9 51,22 47,35 C43,48 17,51 10,34 Z";
            canvas.Stroke(stone, Palette.Ink, 6);
            canvas.FillGradient(Shapes.ParseCached(stone), new(0xC0, 0xA8, 0x8C), new(0x5E, 0x48, 0x3C));
            canvas.Stroke("M20,18 L29,16 M33,38 L40,30 M20,34 L25,39", Palette.Ink.Fade(0.5f), 3);
        }),
    ];

    /// <summary>A curled puff, cut from paper like the clouds.</summary>
    static void PaintDust(SKCanvas canvas, SKRect box)
    {
        const string puff = "M12,58 C0,44 14,30 26,36 C22,14 50,6 56,24 C70,12 90,26 82,42 C94,48 90,66 76,64 C66,74 50,72 46,66 C36,74 18,72 12,58 Z";
        canvas.FillGradient(Shapes.ParseCached(puff), Pale, Pale.Darker(0.1f).Fade(0.85f));
        canvas.Stroke("M28,52 C22,44 34,38 38,46 C40,52 32,56 30,51 M58,44 C54,34 68,30 70,40 C71,47 62,49 61,43", Pale.Darker(0.42f).Fade(0.7f), 3);
        canvas.Stroke(puff, Pale.Darker(0.42f).Fade(0.6f), 2.4f);
    }

    /// <summary>The path of a blade from left to right: widest and brightest where it strikes.</summary>
    static void PaintSlash(SKCanvas canvas, SKRect box)
    {
        const string stroke = "M4,112 C48,52 128,10 244,20 C252,22 252,32 244,36 C150,34 76,66 4,112 Z";
        using var shader = SKShader.CreateLinearGradient(new(0, 0), new(250, 0), [Pale.Fade(0), Pale.Fade(0.6f), Pale, Pale], SKShaderTileMode.Clamp);
        using (var glow = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 6))
        using (var paint = new SKPaint { IsAntialias = true, Shader = shader, MaskFilter = glow, Color = SKColors.Black.Fade(0.6f) })
            canvas.DrawPath(Shapes.ParseCached(stroke), paint);
        canvas.FillWith(Shapes.ParseCached(stroke), shader);
        using var hairs = SKShader.CreateLinearGradient(new(60, 0), new(230, 0), [Pale.Fade(0), Pale.Fade(0.8f)], SKShaderTileMode.Clamp);
        using var line = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 2.6f, StrokeCap = SKStrokeCap.Round, Shader = hairs };
        canvas.DrawPath(Shapes.ParseCached("M58,58 C104,22 160,6 228,9 M84,84 C124,60 170,48 226,48"), line);
    }

    /// <summary>Points to the right.</summary>
    static void PaintArrow(SKCanvas canvas, SKRect box)
    {
        canvas.Stroke("M14,14 L108,14", Palette.Ink, 7);
        canvas.Stroke("M14,14 L108,14", Palette.GoldLight, 3);
        foreach (var path in new[] { "M4,4 L26,4 L34,14 L26,24 L4,24 L12,14 Z", "M100,5 L125,14 L100,23 L105,14 Z" })
            canvas.Stroke(path, Palette.Ink, 4);
        canvas.Fill(Shapes.ParseCached("M4,4 L26,4 L34,14 L26,24 L4,24 L12,14 Z"), Palette.Vermilion.Lighter(0.2f));
        canvas.Fill(Shapes.ParseCached("M100,5 L125,14 L100,23 L105,14 Z"), Palette.Silver);
    }
}
