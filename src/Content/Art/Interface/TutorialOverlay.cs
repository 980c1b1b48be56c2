using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Interface;

/// <summary>Pictures that show newcomers where to tap and drag.</summary>
public static class TutorialOverlay
{
    public static IEnumerable<Painting> Pictures =>
    [
        new("guide-hand", 300, 420, (canvas, box) => canvas.DrawAt(box.Left + 24, box.Top + 21, 1.06f, () => PaintHand(canvas))) { ScalesUniformly = true },
        new("guide-ring", 110, 110, PaintRing) { ScalesUniformly = true },
        new("guide-arrow", 64, 200, PaintArrow) { Slice = new(0, 60, 0, 10) },
        new("guide-cord", 24, 700, PaintCord) { Slice = new(0, 0, 0, 30) },
    ];

    /// <summary>A puppet's hand; the tip of the finger is the origin. The rod runs from the wrist towards the puppeteer.</summary>
    static void PaintHand(SKCanvas canvas)
    {
        canvas.Line(new(104, 116), new(260, 396), Palette.Ink, 11);
        canvas.Line(new(104, 116), new(260, 396), Palette.Umber.Lighter(0.15f), 6);
        using (var shade = Shapes.ParseCached("M0,0 C8,-6 14,0 20,8 L44,38 C60,36 78,48 84,66 C88,84 78,104 60,108 C40,110 22,98 18,80 C12,70 16,58 26,54 Z").Moved(8, 12))
            canvas.FillBlurred(shade, SKColors.Black.Fade(0.6f), 8);
        canvas.DrawPiece("M50,106 L88,58 C112,70 138,96 150,124 C136,146 116,160 92,166 C82,142 68,122 50,106 Z", Palette.Vermilion, CutPattern.Clouds, 15);
        canvas.DrawPiece("M-2,-4 C6,-12 14,-8 20,0 L46,36 C62,32 82,44 90,62 C94,84 78,108 58,110 C38,108 22,96 18,80 C14,70 18,60 28,56 L-4,10 C-8,4 -7,0 -2,-4 Z",
            new(0xF6, 0xDC, 0xB4));
        canvas.Stroke("M30,58 C38,54 46,58 46,66 M24,72 C34,66 44,70 46,78 M26,86 C34,80 44,84 48,92 M46,36 C52,42 54,48 52,56", Palette.Ink, 3);
        canvas.Stroke("M54,112 C72,104 86,84 92,62", Palette.Ink, 15);
        canvas.Stroke("M54,112 C72,104 86,84 92,62", Palette.GoldLight, 9);
    }

    static void PaintRing(SKCanvas canvas, SKRect box)
    {
        using var ring = Shapes.Circle(box.MidX, box.MidY, box.Width * 0.38f);
        canvas.Stroke(ring, new SKColor(0xFF, 0x9A, 0x30).Fade(0.5f), 16);
        canvas.Stroke(ring, Palette.Ink.Fade(0.7f), 10);
        canvas.Stroke(ring, Palette.LampCore, 6);
    }

    /// <summary>Points up; its shaft is stretched to the length of the path.</summary>
    static void PaintArrow(SKCanvas canvas, SKRect box) => canvas.DrawAt(box.MidX, box.Top + 4, 1, () =>
    {
        var foot = box.Height - 8;
        using var arrow = Shapes.Polygon(new(-6, foot), new(-12, 40), new(-26, 40), new(0, 0), new(26, 40), new(12, 40), new(6, foot));
        canvas.Stroke(arrow, Palette.Ink, 7);
        canvas.FillGradient(arrow, Palette.LampCore, Palette.GoldLight, Palette.Gold.Fade(0.85f));
        canvas.Stroke(arrow, Palette.LacquerRed, 1.6f);
    });

    /// <summary>The cord from which a sheet hangs.</summary>
    static void PaintCord(SKCanvas canvas, SKRect box)
    {
        var (x, knot) = (box.MidX, box.Bottom - 14);
        canvas.Line(new(x, box.Top), new(x, knot), Palette.Ink, 8);
        canvas.Line(new(x, box.Top), new(x, knot), Palette.Vermilion, 4);
        canvas.Dot(x, knot, 10, Palette.Ink);
        canvas.Dot(x, knot, 7, Palette.GoldLight);
    }
}
