using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>Places only in the stories: in front of a town gate in the evening, and inside a general's tent at night.</summary>
static class StoryBackgrounds
{
    static readonly SKColor Brick = new(0x7E, 0x4A, 0x38), Cloth = new(0xB4, 0x5E, 0x34), Wood = new(0x5A, 0x2E, 0x1C);

    public static IEnumerable<Painting> Pictures => [new("ground-gate", 852, 1386, PaintGate), new("ground-tent", 852, 1386, PaintTent)];

    static void PaintGate(SKCanvas canvas, SKRect box)
    {
        var foot = box.Top + box.Height * 0.6f;
        using (var sky = Shapes.Box(box)) canvas.FillGradient(sky, new(0x2A, 0x2C, 0x54), new(0x8A, 0x4A, 0x56), new(0xF0, 0xB0, 0x6A), new(0xF8, 0xD8, 0x98));
        Landscape.PaintGlowingDisc(canvas, box.MidX - 205, box.Top + 330, 46, Palette.LampCore);
        Landscape.PaintCloudBank(canvas, box.MidX + 240, box.Top + 380, 1.1f, Palette.Parchment, 0.6f);
        foreach (var side in new[] { -1, 1 })
            Buildings.PaintHall(canvas, box.MidX + side * 330, foot - 190, 1.3f, 2,
                Palette.Jade.Darker(0.4f), Palette.Vermilion.Darker(0.4f), Palette.GoldLight);
        PaintWall(canvas, new(box.Left, foot - 236, box.Right, foot + 20));
        Buildings.PaintGate(canvas, box.MidX, foot + 26, 3.1f, Brick.Lighter(0.1f), Palette.Jade.Darker(0.25f), Palette.GoldLight);
        var ground = new SKRect(box.Left, foot + 16, box.Right, box.Bottom);
        Grounds.PaintEarth(canvas, ground, new(0x8E, 0x52, 0x34), Palette.Lacquer, new Dice(12));
        // Light from the streets behind the gate falls onto the road.
        using (var light = Shapes.Polygon(new(box.MidX - 56, foot + 30), new(box.MidX + 56, foot + 30), new(box.MidX + 250, foot + 330), new(box.MidX - 250, foot + 330)))
            canvas.FillBlurred(light, Palette.GoldLight.Fade(0.3f), 22);
        foreach (var side in new[] { -1, 1 })
            Stage.PaintLantern(canvas, box.MidX + side * 148, foot - 130, 0.62f, ropeLength: 40);
        Grounds.DarkenBottom(canvas, box, 0.6f, 0.85f);
    }

    static void PaintWall(SKCanvas canvas, SKRect box)
    {
        const float merlonWidth = 44;
        using var wall = Shapes.Build(b =>
        {
            b.MoveTo(box.Left - 10, box.Bottom);
            for (var (x, isHigh) = (box.Left - 10, true); x < box.Right + 10; (x, isHigh) = (x + merlonWidth, !isHigh))
            {
                b.LineTo(x, box.Top + (isHigh ? 0 : 26));
                b.LineTo(x + merlonWidth, box.Top + (isHigh ? 0 : 26));
            }
            b.LineTo(box.Right + merlonWidth, box.Bottom);
            b.Close();
        });
        Paper.PaintSheet(canvas, wall, Brick, Brick.Darker(0.45f), 2);
        canvas.DrawClipped(wall, () =>
        {
            for (var row = 0; row < 5; row++)
            {
                var y = box.Top + 50 + row * 42;
                canvas.Line(new(box.Left, y), new(box.Right, y), Brick.Lighter(0.3f).Fade(0.4f), 2);
                for (var x = box.Left + row % 2 * 48; x < box.Right; x += 96)
                    canvas.Line(new(x, y), new(x, y + 42), Brick.Lighter(0.3f).Fade(0.4f), 2);
            }
        });
    }

    static void PaintTent(SKCanvas canvas, SKRect box)
    {
        var (top, eaves, foot) = (new SKPoint(box.MidX, box.Top + 70), box.Top + 420, box.Top + box.Height * 0.6f);
        using (var back = Shapes.Box(new(box.Left, box.Top, box.Right, foot + 20)))
            canvas.FillRadialGradient(back, new(box.MidX, eaves + 90), 640,
                new(0xF4, 0xC0, 0x74), new(0xD0, 0x7E, 0x42), Cloth.Darker(0.25f), Cloth.Darker(0.65f));
        PaintFolds(canvas, box, top, eaves, foot);
        PaintEntrance(canvas, box.MidX, eaves + 20, foot + 14);
        PaintBand(canvas, box, eaves);
        foreach (var side in new[] { -1, 1 })
        {
            var x = box.MidX + side * 262;
            canvas.Line(new(x, eaves - 96), new(x, foot + 30), Palette.Lacquer, 20);
            canvas.Line(new(x, eaves - 96), new(x, foot + 30), Wood.Lighter(0.2f), 13);
            canvas.Line(new(x - 3, eaves - 90), new(x - 3, foot + 26), Palette.GoldLight.Fade(0.35f), 3);
        }
        var floor = new SKRect(box.Left, foot + 10, box.Right, box.Bottom);
        Grounds.PaintEarth(canvas, floor, new(0x7C, 0x40, 0x28), Palette.Lacquer, new Dice(8));
        Grounds.PaintCarpet(canvas, floor with { Top = foot + 26 }, Palette.Vermilion.Darker(0.4f), Palette.Gold, farHalfWidth: 190);
        Stage.PaintLantern(canvas, box.MidX, box.Top + 300, 0.95f, ropeLength: 240);
        Grounds.DarkenBottom(canvas, box, 0.6f, 0.85f);
    }

    /// <summary>The roof runs up to the top of the pole, the walls hang straight down.</summary>
    static void PaintFolds(SKCanvas canvas, SKRect box, SKPoint top, float eaves, float foot)
    {
        for (var i = -7; i <= 7; i++)
        {
            var (x, sag) = (box.MidX + i * 74, MathF.Abs(i) * 7);
            using var fold = Shapes.Build(b =>
            {
                b.MoveTo(top.X + i * 5, top.Y);
                b.QuadTo(top.X + i * 26, eaves - 150 + sag, x, eaves);
                b.LineTo(x, foot + 20);
            });
            canvas.Stroke(fold, Palette.Lacquer.Fade(0.3f), 9);
            using var ridge = fold.Moved(8, 0);
            canvas.Stroke(ridge, Palette.LampCore.Fade(0.22f), 4);
        }
    }

    /// <summary>The tent's cloths are tied back. Outside it is night, and other fires burn.</summary>
    static void PaintEntrance(SKCanvas canvas, float x, float top, float foot)
    {
        var knot = foot - 150;
        using var door = Shapes.Box(new(x - 104, top, x + 104, foot));
        canvas.FillGradient(door, new(0x14, 0x1A, 0x38), new(0x2C, 0x34, 0x5E), new(0x7A, 0x4A, 0x50));
        var dice = new Dice(5);
        for (var i = 0; i < 13; i++)
            canvas.Dot(x + dice.Between(-84, 84), foot - dice.Between(24, 74), dice.Between(2, 5), new(0xFF, 0xB0, 0x50));
        foreach (var side in new[] { -1, 1 })
        {
            using var curtain = Shapes.Build(b =>
            {
                b.MoveTo(x, top);
                b.QuadTo(x + side * 8, knot - 40, x + side * 78, knot);
                b.QuadTo(x + side * 62, foot - 60, x + side * 66, foot);
                b.LineTo(x + side * 122, foot);
                b.LineTo(x + side * 122, top);
                b.Close();
            });
            Paper.PaintSheet(canvas, curtain, Cloth.Lighter(0.2f), Cloth.Darker(0.25f), 1.6f);
            canvas.Line(new(x + side * 76, knot), new(x + side * 122, knot - 12), Palette.Gold, 7);
        }
    }

    static void PaintBand(SKCanvas canvas, SKRect box, float eaves)
    {
        var strip = new SKRect(box.Left - 10, eaves - 30, box.Right + 10, eaves + 34);
        using var band = Shapes.Box(strip);
        canvas.FillBlurred(band, Palette.Lacquer.Fade(0.5f), 12);
        canvas.FillGradient(band, Palette.Vermilion.Darker(0.2f), Palette.Vermilion.Darker(0.45f));
        canvas.DrawClipped(band, () => canvas.DrawPattern(CutPattern.Clouds, strip, 44, Palette.Gold.Fade(0.6f)));
        canvas.Stroke(band, Palette.Gold, 3);
    }
}
