using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>The search for an opponent: the player stands in front of the lamp, and a cloth that flies aside hides the other half of the stage.</summary>
public static class SearchStage
{
    /// <summary>One bead for each second.</summary>
    public const int BeadCount = 30;

    const float Floor = 793;

    public static IEnumerable<Painting> Pictures =>
    [
        new("ground-search", 852, 1386, PaintGround),
        new("search-cloth", 436, 830, PaintCloth),
        new("search-ring", 264, 264, PaintRing),
        new("search-beads", 264, 264, (canvas, box) => PaintBeads(canvas, box, isLit: true)),
    ];

    static void PaintGround(SKCanvas canvas, SKRect box)
    {
        var lamp = new SKPoint(302, 525);
        LampScreen.Paint(canvas, new(box.Left, box.Top, box.Right, Floor + 10), lamp, 0.08f);
        using (var rays = Shapes.Star(lamp.X, lamp.Y, 760, 90, 20))
            canvas.FillRadialGradient(rays, lamp, 560, Palette.LampCore.Fade(0.75f), Palette.GoldLight.Fade(0.3f), Palette.GoldLight.Fade(0));
        Landscape.PaintGlowingDisc(canvas, lamp.X, lamp.Y - 60, 150, Palette.LampCore);
        // Behind the cloth the lamp burns low and blue.
        using (var dusk = Shapes.Box(new(470, box.Top - 60, box.Right + 60, Floor + 60)))
            canvas.FillBlurred(dusk, Palette.Indigo.Fade(0.62f), 22);
        using (var light = Shapes.Circle(616, 480, 300))
            canvas.FillRadialGradient(light, new(616, 480), 300, new SKColor(0xE6, 0xEE, 0xF0).Fade(0.75f), new SKColor(0x9A, 0xB8, 0xD4).Fade(0.4f), new SKColor(0x7E, 0xA0, 0xC6).Fade(0));
        Grounds.PaintBoards(canvas, new(box.Left, Floor, box.Right, box.Bottom));
        foreach (var x in new[] { 302f, 604f })
        {
            using var light = Shapes.Oval(x, Floor + 44, 170, 34);
            canvas.FillBlurred(light, new SKColor(0xFF, 0xC0, 0x68).Fade(0.6f), 18);
        }
    }

    static void PaintCloth(SKCanvas canvas, SKRect box)
    {
        var edge = Shapes.ParseCached("M44,4 L436,4 L436,808 L26,808 C40,686 8,546 32,406 C48,306 28,196 44,116 Z");
        canvas.FillBlurred(edge, Palette.Lacquer.Fade(0.8f), 10);
        canvas.DrawClipped(edge, () =>
        {
            Stage.PaintDrape(canvas, new(4, 0, 446, 808), 6);
            using var dark = Shapes.Box(box);
            canvas.FillRadialGradient(dark, new(4, 526), 440, Palette.Lacquer.Fade(0.08f), Palette.Lacquer.Fade(0.46f), Palette.Lacquer.Fade(0.7f));
            using var hem = Shapes.Box(new(0, 776, box.Right, 792));
            canvas.FillGradient(hem, Palette.Gold.Darker(0.35f), Palette.Gold.Darker(0.6f));
            canvas.Stroke(hem, Palette.Ink, 2);
            for (var x = 6; x < box.Right; x += 7)
                canvas.Line(new(x, 794), new(x, 805), Palette.Gold.Darker(0.5f), 3);
        });
        canvas.Stroke(edge, Palette.Ink, 5);
        canvas.Stroke(edge, Palette.Gold.Fade(0.75f), 2.4f);
    }

    static void PaintRing(SKCanvas canvas, SKRect box)
    {
        using (var disc = Shapes.Circle(box.MidX, box.MidY, 122))
        {
            canvas.FillBlurred(disc, Palette.Lacquer.Fade(0.8f), 6);
            canvas.FillRadialGradient(disc, new(box.MidX, box.MidY), 124, Palette.LacquerWarm, Palette.Lacquer);
            canvas.Stroke(disc, Palette.Ink, 9);
            canvas.Stroke(disc, Palette.Gold, 3.4f);
        }
        using (var inner = Shapes.Circle(box.MidX, box.MidY, 87))
            canvas.Stroke(inner, Palette.Gold.Fade(0.5f), 1.8f);
        PaintBeads(canvas, box, isLit: false);
    }

    static void PaintBeads(SKCanvas canvas, SKRect box, bool isLit)
    {
        for (var i = 0; i < BeadCount; i++)
        {
            var angle = (i + 0.5f) / BeadCount * MathF.Tau - MathF.PI / 2;
            var (x, y) = (box.MidX + 105 * MathF.Cos(angle), box.MidY + 105 * MathF.Sin(angle));
            if (isLit)
            {
                using var glow = Shapes.Circle(x, y, 9);
                canvas.FillBlurred(glow, new SKColor(0xFF, 0x9A, 0x38).Fade(0.7f), 4);
            }
            canvas.Dot(x, y, 8.4f, Palette.Ink);
            canvas.Dot(x, y, 6.4f, isLit ? new(0xFF, 0xB4, 0x4E) : new(0x4E, 0x34, 0x2C));
            if (isLit)
                canvas.Dot(x - 1, y - 1, 3, Palette.LampCore);
        }
    }
}
