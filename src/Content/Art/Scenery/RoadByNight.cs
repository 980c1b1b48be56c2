using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>The emperor's highway at night. It bends past a milestone and climbs into the hills.</summary>
static class RoadByNight
{
    static readonly SKColor Dust = new(0xB4, 0x8A, 0x6C), Grass = new(0x52, 0x40, 0x54), Hill = new(0x3E, 0x46, 0x6C);

    public static IEnumerable<Painting> Pictures => [new("ground-road", 852, 1386, Paint)];

    static void Paint(SKCanvas canvas, SKRect box)
    {
        var horizon = box.Top + box.Height * 0.48f; // high, since the boards of the stage hide the foreground
        var land = new Countryside(canvas, box with { Bottom = horizon }, new(17));
        land.PaintSky(new(0x12, 0x18, 0x38), new(0x2C, 0x38, 0x68), new(0x74, 0x6C, 0x90), new(0xC6, 0xA0, 0x92));
        for (var i = 0; i < 50; i++)
            canvas.Dot(land.X(land.Dice.Between(-1.3f, 1.3f)), land.Y(land.Dice.Between(0, 0.5f)), land.Dice.Between(1.2f, 2.8f), Palette.LampCore.Fade(land.Dice.Between(0.3f, 0.9f)));
        Landscape.PaintGlowingDisc(canvas, land.X(-0.42f), land.Y(0.4f), 58, Palette.LampCore);
        land.PaintCloud(0.5f, 0.42f, 0.5f, new(0x8A, 0x86, 0xA6), 0.7f);
        land.PaintPeaks(0.9f, 0.3f, 6, new(0x5A, 0x64, 0x8C), new(0xA8, 0x90, 0x9A));
        land.PaintHills(1, 0.13f, Hill, Hill.Lighter(0.12f));
        PaintRoad(canvas, new(land.X(0.44f), land.Y(0.9f)), 3, new(land.X(0.04f), horizon + 14), 34, bend: 16);
        var ground = new SKRect(box.Left, horizon, box.Right, box.Bottom);
        Grounds.PaintEarth(canvas, ground, Grass, Palette.Lacquer, new(9));
        PaintRoad(canvas, new(land.X(0.04f), horizon + 3), 34, new(box.MidX + 40, box.Bottom), 560, bend: -60);
        PaintMilestone(canvas, land.X(0.82f), horizon + 92);
        Grounds.DarkenBottom(canvas, box, 0.6f, 0.85f);
    }

    /// <summary>A stretch of road that widens towards the viewer.</summary>
    static void PaintRoad(SKCanvas canvas, SKPoint far, float farHalfWidth, SKPoint near, float nearHalfWidth, float bend)
    {
        var third = (near.Y - far.Y) / 3;
        using var road = Shapes.Build(b =>
        {
            b.MoveTo(far.X - farHalfWidth, far.Y);
            b.CubicTo(far.X - farHalfWidth + bend, far.Y + third, near.X - nearHalfWidth + bend, near.Y - third, near.X - nearHalfWidth, near.Y);
            b.LineTo(near.X + nearHalfWidth, near.Y);
            b.CubicTo(near.X + nearHalfWidth + bend, near.Y - third, far.X + farHalfWidth + bend, far.Y + third, far.X + farHalfWidth, far.Y);
            b.Close();
        });
        canvas.FillGradient(road, Dust, Dust.Darker(0.25f), Dust.Darker(0.6f));
        canvas.Mottle(road, 0.3f);
    }

    static void PaintMilestone(SKCanvas canvas, float x, float y) => canvas.DrawAt(x, y, 1.1f, () =>
    {
        Paper.PaintSheet(canvas, Shapes.ParseCached("M-26,4 L-22,-92 C-20,-108 20,-108 22,-92 L26,4 Z"), new(0x9A, 0x96, 0xA4), new(0x50, 0x4C, 0x64));
        canvas.Write("里", 0, -42, 32, Palette.Lacquer.Fade(0.75f), SKTextAlign.Center);
    });
}
