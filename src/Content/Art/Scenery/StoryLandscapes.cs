using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>Landscapes without battles: an old general's garden, a camp where the rain has put out all fires, and one where the cooks are up before the sun.</summary>
static class StoryLandscapes
{
    const float Horizon = 800;

    static readonly SKColor Leaf = new(0x3E, 0x6E, 0x48), Wood = new(0x7A, 0x4A, 0x2A);

    public static IEnumerable<Painting> Pictures =>
        [new("ground-garden", 852, 1386, PaintGarden), new("ground-rain", 852, 1386, PaintRain), new("ground-morning", 852, 1386, PaintMorning)];

    static void PaintGarden(SKCanvas canvas, SKRect box)
    {
        var land = new Countryside(canvas, new(box.Left, box.Top, box.Right, box.Top + Horizon), new(17));
        land.PaintSky(new(0x7C, 0xA8, 0x9E), new(0xD8, 0xCE, 0x9E), new(0xFA, 0xE6, 0xB4));
        land.PaintSunOrMoon(0.16f, 0.42f, 40, new(0xF8, 0xC4, 0x6C));
        land.PaintCloud(-0.62f, 0.34f, 0.9f, Palette.Parchment);
        land.PaintCloud(0.86f, 0.5f, 0.7f, Palette.Parchment);
        land.PaintHills(0.86f, 0.2f, new(0x9C, 0xB4, 0x8E), new(0xD8, 0xCC, 0x96));
        foreach (var x in new[] { 0.42f, 0.54f, 0.66f, 0.78f, 0.9f, 1.02f, 1.14f })
            PaintPoplar(land, x, 0.93f, land.Dice.Between(0.85f, 1.05f));
        Buildings.PaintHall(canvas, land.X(-0.5f), land.Y(0.97f), 0.92f * land.Unit, 1, new(0x8A, 0x62, 0x3C), new(0xD8, 0xB0, 0x78), Palette.GoldLight);
        land.PaintHills(1, 0.07f, new(0x9A, 0xA6, 0x5E), new(0x7E, 0x84, 0x46));
        PaintPond(land, 0.3f, 0.985f);
        Grounds.PaintEarth(canvas, new(box.Left, box.Top + Horizon - 10, box.Right, box.Bottom), new(0x86, 0x6A, 0x3C), Palette.LacquerRed, new(9));
        foreach (var (x, foot, size) in new[] { (-0.2f, 0.985f, 0.55f), (0.1f, 0.985f, 0.55f), (-0.74f, 1.05f, 1), (0.74f, 1.05f, 1),
            (-1.12f, 1.09f, 1.2f), (1.12f, 1.09f, 1.2f) })
            canvas.DrawAt(land.X(x), land.Y(foot), size * land.Unit, () => PaintBeans(canvas, land.Dice));
        Grounds.DarkenBottom(canvas, box, 0.62f, 0.85f);
    }

    static void PaintPoplar(Countryside land, float x, float foot, float size) => land.Canvas.DrawAt(land.X(x), land.Y(foot), size * land.Unit, () =>
    {
        land.Canvas.Stroke("M0,0 L0,-20", Wood, 4);
        Paper.PaintSheet(land.Canvas, Shapes.ParseCached("M0,-128 C12,-100 17,-60 12,-28 C8,-12 -8,-12 -12,-28 C-17,-60 -12,-100 0,-128 Z"),
            Leaf.Lighter(0.35f), Leaf);
    });

    static void PaintPond(Countryside land, float x, float y)
    {
        using var water = Shapes.Oval(land.X(x), land.Y(y), 74 * land.Unit, 7 * land.Unit);
        Paper.PaintSheet(land.Canvas, water, new(0xB8, 0xD2, 0xC6), new(0x5E, 0x94, 0x98), land.Unit);
    }

    /// <summary>Beans that climb up three sticks tied at the top.</summary>
    static void PaintBeans(SKCanvas canvas, Dice dice)
    {
        canvas.Stroke("M-24,0 L6,-112 M0,2 L0,-116 M24,0 L-6,-112", Palette.Lacquer, 5);
        canvas.Stroke("M-24,0 L6,-112 M0,2 L0,-116 M24,0 L-6,-112", Wood.Lighter(0.25f), 3);
        for (var i = 0; i < 30; i++)
        {
            var height = i * 3.4f;
            var reach = 26 * (1 - height / 116) + 5;
            canvas.DrawAt(dice.Between(-reach, reach), -4 - height, dice.Between(0.8f, 1.15f), () =>
                Paper.PaintSheet(canvas, Shapes.ParseCached("M0,0 C10,-2 13,-10 9,-17 C2,-14 -4,-9 0,0 Z"),
                    Leaf.Lighter(dice.Between(0, 0.4f)), Leaf.Darker(0.2f), 0.5f), dice.Between(-100, 60));
        }
        for (var i = 0; i < 6; i++)
            canvas.Dot(dice.Between(-14, 14), dice.Between(-88, -20), 2.6f, Palette.Vermilion.Lighter(0.15f));
    }

    static void PaintRain(SKCanvas canvas, SKRect box)
    {
        var land = new Countryside(canvas, new(box.Left, box.Top, box.Right, box.Top + Horizon), new(23));
        land.PaintSky(new(0x24, 0x2A, 0x42), new(0x4E, 0x58, 0x74), new(0x9C, 0x9A, 0x9E));
        land.PaintCloud(-0.7f, 0.28f, 1.3f, new(0x4A, 0x52, 0x6C), 1);
        land.PaintCloud(0.72f, 0.2f, 1.2f, new(0x46, 0x4E, 0x68), 1);
        land.PaintCloud(0.3f, 0.46f, 1.1f, new(0x56, 0x5E, 0x78), 1);
        land.PaintPeaks(0.94f, 0.24f, 6, new(0x54, 0x60, 0x76), new(0x8C, 0x92, 0x9A));
        foreach (var (x, size) in new[] { (-0.5f, 0.62f), (0.5f, 0.62f), (0, 0.86f), (-0.98f, 0.95f), (0.98f, 0.95f) })
        {
            Buildings.PaintBanner(canvas, land.X(x + 0.17f), land.Y(1), size * 0.9f * land.Unit, Palette.Vermilion.Darker(0.45f), "帥");
            Buildings.PaintTent(canvas, land.X(x), land.Y(1.01f), size * land.Unit, new(0x5A, 0x42, 0x4A), new(0xB8, 0xA8, 0x88));
        }
        Grounds.PaintEarth(canvas, new(box.Left, box.Top + Horizon - 8, box.Right, box.Bottom), new(0x4C, 0x42, 0x48), Palette.Lacquer, new(6));
        foreach (var (x, y, width) in new[] { (-0.66f, 1.045f, 60f), (0.2f, 1.03f, 46), (0.8f, 1.07f, 74), (-0.1f, 1.09f, 88) })
            using (var puddle = Shapes.Oval(land.X(x), land.Y(y), width * land.Unit, width * 0.1f * land.Unit))
                Paper.PaintSheet(canvas, puddle, new(0xA8, 0xB4, 0xC0), new(0x56, 0x62, 0x78), land.Unit * 0.7f);
        land.PaintStreaks(190, 30, 104, new(0xDA, 0xE2, 0xE6), 1.2f);
        Grounds.DarkenBottom(canvas, box, 0.62f, 0.85f);
    }

    static void PaintMorning(SKCanvas canvas, SKRect box)
    {
        var land = new Countryside(canvas, new(box.Left, box.Top, box.Right, box.Top + Horizon), new(31));
        land.PaintSky(new(0x6E, 0x96, 0xA8), new(0xC6, 0xCE, 0xC2), new(0xFA, 0xE2, 0xB8));
        land.PaintSunOrMoon(-0.12f, 0.6f, 44, new(0xFB, 0xD4, 0x88));
        land.PaintCloud(0.62f, 0.32f, 0.9f, Palette.Parchment);
        land.PaintCloud(-0.74f, 0.42f, 0.8f, Palette.Parchment);
        land.PaintPeaks(0.95f, 0.3f, 5, new(0x7E, 0x9E, 0xA4), new(0xD6, 0xD2, 0xBA));
        foreach (var (x, size) in new[] { (-0.34f, 0.56f), (0.34f, 0.56f), (-0.8f, 0.9f), (0.8f, 0.9f) })
            Buildings.PaintTent(canvas, land.X(x), land.Y(0.99f), size * land.Unit, new(0x8E, 0x5C, 0x40), new(0xE6, 0xD8, 0xB4));
        Grounds.PaintEarth(canvas, new(box.Left, box.Top + Horizon - 10, box.Right, box.Bottom), new(0x9A, 0x8E, 0x70), Palette.LacquerRed, new(4));
        foreach (var (x, foot, size) in new[] { (0.06f, 1.005f, 0.62f), (-0.46f, 1.05f, 0.9f), (0.52f, 1.06f, 0.9f) })
            canvas.DrawAt(land.X(x), land.Y(foot), size * land.Unit, () => PaintKettle(canvas, land.Dice));
        Grounds.DarkenBottom(canvas, box, 0.62f, 0.85f);
    }

    /// <summary>A pot over a fire, hung from three poles, and its steam.</summary>
    static void PaintKettle(SKCanvas canvas, Dice dice)
    {
        canvas.Stroke("M2,-66 C-12,-84 16,-96 2,-116 C-10,-134 14,-146 4,-168", Palette.Parchment.Fade(0.65f), 7);
        canvas.Stroke("M-34,0 L4,-72 M34,0 L-4,-72 M0,-70 L0,-44", Palette.Lacquer, 4.5f);
        Landscape.PaintFire(canvas, 0, 2, 0.42f, dice);
        Paper.PaintSheet(canvas, Shapes.ParseCached("M-22,-44 L22,-44 C24,-28 14,-20 0,-20 C-14,-20 -24,-28 -22,-44 Z"),
            new(0x5C, 0x40, 0x34), Palette.Lacquer, 0.7f);
    }
}
