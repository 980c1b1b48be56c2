using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Interface;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>The stage on which card packs are opened: a wheel with the eight trigrams before a lamp, folding screens, an orb on its stand.</summary>
public static class PackStage
{
    // Lines from the rim to the hub; 0 is a broken line. Heaven is at the top, earth at the bottom.
    static readonly int[] Trigrams = [0b111, 0b110, 0b010, 0b100, 0b000, 0b001, 0b101, 0b011];

    public static IEnumerable<Painting> Pictures =>
    [
        new("ground-packs", 852, 1386, PaintGround),
        new("pack-wheel", 620, 620, (canvas, box) => PaintWheel(canvas, box, Palette.LacquerRed.Mix(Palette.Vermilion, 0.12f), Palette.Gold)) { ScalesUniformly = true },
        new("pack-wheel-golden", 620, 620, (canvas, box) => PaintWheel(canvas, box, new(0xD8, 0x92, 0x2C), Palette.GoldLight)) { ScalesUniformly = true },
        new("pack-orb", 160, 160, PaintOrb) { ScalesUniformly = true },
        new("pack-stand", 130, 80, (canvas, box) => canvas.DrawAt(box.MidX, box.Bottom - 10, 1, () =>
            canvas.DrawPiece("M-46,-58 C-24,-34 24,-34 46,-58 C56,-44 40,-28 22,-24 L18,-12 L38,0 L-38,0 L-18,-12 L-22,-24 C-40,-28 -56,-44 -46,-58 Z", new(0x6E, 0x7E, 0x50), CutPattern.Clouds, 20)))
            { ScalesUniformly = true },
        new("pack-band", 124, 56, PaintBand) { ScalesUniformly = true },
        new("pack-star", 640, 640, PaintStar) { ScalesUniformly = true },
        new("pack-hand", 110, 150, (canvas, box) => canvas.DrawAt(box.MidX - 8, box.MidY - 6, 0.9f, () => PaintHand(canvas))) { ScalesUniformly = true },
    ];

    /// <summary>The part seen on the usual canvas begins at (106, 125).</summary>
    static void PaintGround(SKCanvas canvas, SKRect box)
    {
        var (x, y) = (box.MidX, box.Top + 125);
        LampScreen.Paint(canvas, box, new(x, y + 398), 0.3f);
        foreach (var side in (int[])[-1, 1])
        {
            PaintFoldingScreen(canvas, SKRect.Create(x + side * 262 - 84, y + 80, 168, 630));
            PaintFoldingScreen(canvas, SKRect.Create(x + side * 438 - 84, y + 60, 168, 660));
        }
        Grounds.PaintBoards(canvas, new(box.Left, y + 690, box.Right, box.Bottom));
        using var dusk = Shapes.Box(box);
        canvas.FillRadialGradient(dusk, new(x, y + 398), 820,
            Palette.Shade.Fade(0), Palette.Shade.Fade(0.24f), Palette.Shade.Fade(0.62f), Palette.Shade.Fade(0.8f));
    }

    /// <summary>A folding screen beside the wheel.</summary>
    static void PaintFoldingScreen(SKCanvas canvas, SKRect box)
    {
        var half = box.Width / 2;
        for (var leaf = 0; leaf < 2; leaf++)
        {
            var (left, right) = (box.Left + leaf * half, box.Left + (leaf + 1) * half);
            var slope = leaf == 0 ? 9 : -9;
            using var outline = Shapes.Polygon(new(left, box.Top - slope), new(right, box.Top + slope), new(right, box.Bottom - slope), new(left, box.Bottom + slope));
            var dim = leaf == 0 ? 0 : 0.14f;
            canvas.FillGradient(outline, new SKColor(0xF8, 0x9A, 0x44).Darker(dim), new SKColor(0xC0, 0x54, 0x2A).Darker(dim), new SKColor(0xF8, 0x9A, 0x44).Darker(dim));
            canvas.Mottle(outline, 0.3f);
            canvas.Stroke(outline, Palette.LacquerRed, 11);
            canvas.Stroke(outline, Palette.Gold, 2);
        }
    }

    static void PaintWheel(SKCanvas canvas, SKRect box, SKColor field, SKColor metal) => canvas.DrawAt(box.MidX, box.MidY, 1.06f, () =>
    {
        using (var disc = Shapes.Circle(0, 0, 280)) canvas.FillBlurred(disc, Palette.Shade.Fade(0.7f), 10);
        using (var ground = Shapes.Circle(0, 0, 262)) canvas.FillRadialGradient(ground, new(0, 0), 262, Palette.LampCore, Palette.ParchmentDeep, Palette.Umber);
        PaintRing(canvas, 282, 262, metal);
        using (var studs = Shapes.Build(b =>
        {
            for (var i = 0; i < 48; i++)
                b.AddCircle(272 * MathF.Cos(i * MathF.Tau / 48), 272 * MathF.Sin(i * MathF.Tau / 48), 3.4f);
        }))
            canvas.Fill(studs, Palette.LacquerRed);
        PaintRing(canvas, 252, 186, field);
        for (var i = 0; i < Trigrams.Length; i++)
            canvas.DrawAt(0, 0, 1, () => PaintTrigram(canvas, Trigrams[i]), turn: i * 45);
        PaintRing(canvas, 186, 172, metal);
    });

    static void PaintTrigram(SKCanvas canvas, int lines)
    {
        for (var line = 0; line < 3; line++)
        {
            var top = -243 + line * 18;
            var isUnbroken = (lines >> (2 - line) & 1) == 1;
            foreach (var part in isUnbroken ? new[] { new SKRect(-34, top, 34, top + 11) } : [new(-34, top, -6, top + 11), new(6, top, 34, top + 11)])
            {
                using var bar = Shapes.Box(part, 2);
                canvas.FillGradient(bar, Palette.LampCore, Palette.GoldLight);
                canvas.Stroke(bar, Palette.Ink, 2);
            }
        }
        canvas.Line(new(97, -227), new(77, -190), Palette.Gold, 3);
    }

    static void PaintRing(SKCanvas canvas, float outer, float inner, SKColor colour)
    {
        using var ring = Shapes.Build(b =>
        {
            b.FillType = SKPathFillType.EvenOdd;
            b.AddCircle(0, 0, outer);
            b.AddCircle(0, 0, inner);
        });
        canvas.DrawPiece(ring, colour, CutPattern.None, 22);
    }

    static void PaintOrb(SKCanvas canvas, SKRect box)
    {
        using var orb = Shapes.Circle(box.MidX, box.MidY, 50);
        canvas.FillBlurred(orb, new SKColor(0xFF, 0xB0, 0x50).Fade(0.8f), 14);
        canvas.FillRadialGradient(orb, new(box.MidX, box.MidY + 14), 62, Palette.LampCore, new(0xFF, 0xC8, 0x60), new(0xE0, 0x70, 0x28));
        canvas.DrawClipped(orb, () => canvas.DrawPattern(CutPattern.Clouds, orb.Bounds, 30, Palette.LampCore.Fade(0.75f)));
        canvas.Stroke(orb, Palette.Ink, 4);
        using var shine = Shapes.Oval(box.MidX - 18, box.MidY - 22, 13, 8);
        canvas.FillBlurred(shine, SKColors.White, 3);
    }

    /// <summary>The red star that announces an epic card.</summary>
    static void PaintStar(SKCanvas canvas, SKRect box) => canvas.DrawAt(box.MidX, box.MidY, 1, () =>
    {
        using var star = Shapes.Build(b =>
        {
            for (var i = 0; i < 16; i++)
            {
                var (angle, radius) = (i * MathF.Tau / 16, i % 2 == 1 ? 205 : i % 4 == 0 ? 300 : 270);
                var point = new SKPoint(radius * MathF.Sin(angle), -radius * MathF.Cos(angle));
                if (i == 0)
                    b.MoveTo(point);
                else
                    b.LineTo(point);
            }
            b.Close();
        });
        canvas.FillBlurred(star, new SKColor(0xFF, 0x50, 0x20).Fade(0.8f), 14);
        canvas.FillRadialGradient(star, new(0, 0), 290, new(0xFF, 0xB0, 0x60), new(0xF0, 0x5A, 0x30), Palette.Vermilion, Palette.Vermilion.Darker(0.3f));
        canvas.DrawClipped(star, () =>
        {
            using var rays = Shapes.Star(0, 0, 330, 40, 24);
            canvas.FillRadialGradient(rays, new(0, 0), 320, Palette.LampCore.Fade(0.55f), new SKColor(0xFF, 0x90, 0x50).Fade(0.4f), new SKColor(0xFF, 0x70, 0x40).Fade(0.1f));
        });
        canvas.Stroke(star, Palette.Ink, 9);
        canvas.Stroke(star, Palette.GoldLight, 4.5f);
    });

    /// <summary>Points up, with the fingertip at (0, -54).</summary>
    static void PaintHand(SKCanvas canvas)
    {
        canvas.DrawPiece("M-12,50 L38,50 L46,78 L-20,78 Z", Palette.Vermilion, CutPattern.Clouds, 16);
        canvas.DrawPiece("M-9,-46 C-9,-57 9,-57 9,-46 L9,-10 C13,-18 25,-16 26,-7 C31,-13 41,-10 41,-1 C46,-4 54,0 53,8 L50,28 C48,42 42,48 36,54 L-6,54 C-16,44 -26,32 -34,18 C-38,9 -27,3 -20,10 L-9,21 Z",
            Palette.Parchment.Lighter(0.3f));
        canvas.Stroke("M9,-10 L9,8 M26,-7 L26,9 M41,-1 L41,11 M-4,-44 L4,-44", Palette.Ink, 3);
        canvas.Stroke("M-16,64 L42,64", Palette.GoldLight, 4);
    }

    /// <summary>Paper with a seal that keeps a sleeve closed.</summary>
    static void PaintBand(SKCanvas canvas, SKRect box)
    {
        var band = new SKRect(box.Left + 2, box.MidY - 17, box.Right - 2, box.MidY + 17);
        using (var paper = Shapes.Box(band, 2))
        {
            using (var shade = paper.Moved(0, 3)) canvas.FillBlurred(shade, Palette.Shade.Fade(0.7f), 3);
            canvas.FillGradient(paper, Palette.Parchment, Palette.ParchmentDeep, Palette.ParchmentDeep.Darker(0.2f));
            canvas.Mottle(paper, 0.2f);
            canvas.Stroke(paper, Palette.Ink, 1.8f);
        }
        foreach (var y in (float[])[band.Top + 5.5f, band.Bottom - 5.5f])
            canvas.Line(new(band.Left + 2, y), new(band.Right - 2, y), Palette.Vermilion, 1.5f);
        Lacquer.PaintSeal(canvas, box.MidX, box.MidY, 48, "封");
    }
}
