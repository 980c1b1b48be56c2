using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

public enum BackdropKind { Mountains, River, Camp, Palace, BurningFleet, PlumBlossom, SnowPass }

/// <summary>The painted backdrops: sky, lamp or moon, then sheets of paper from far to near. Any box shape works.</summary>
public static class Backdrop
{
    public static void Paint(SKCanvas canvas, SKRect box, BackdropKind scene, int seed, bool hasShips = true)
    {
        canvas.Save();
        canvas.ClipRect(box, antialias: true);
        // A wide band shows the middle strip of a taller picture, so that peaks and halls keep their size.
        if (box.Width > box.Height * 1.7f) box = SKRect.Create(box.Left, box.MidY - box.Width * 0.33f, box.Width, box.Width * 0.58f);
        var dice = new Dice(seed * 7 + (int)scene);
        switch (scene)
        {
            case BackdropKind.Mountains: PaintMountains(canvas, box, dice); break;
            case BackdropKind.River: PaintRiver(canvas, box, dice, hasShips); break;
            case BackdropKind.Camp: PaintCamp(canvas, box, dice); break;
            case BackdropKind.Palace: PaintPalace(canvas, box, box, dice); break;
            case BackdropKind.BurningFleet: PaintBurningFleet(canvas, box, dice); break;
            case BackdropKind.PlumBlossom: PaintPlumBlossom(canvas, box, dice); break;
            case BackdropKind.SnowPass: PaintSnowPass(canvas, box, dice); break;
        }
        PaintVignette(canvas, box);
        canvas.Restore();
    }

    static void PaintSky(SKCanvas canvas, SKRect box, params SKColor[] colours)
    {
        using var sheet = Shapes.Box(box);
        canvas.FillGradient(sheet, colours);
        canvas.Mottle(sheet, 0.3f, 1.2f);
    }

    static void PaintVignette(SKCanvas canvas, SKRect box)
    {
        using var sheet = Shapes.Box(box);
        canvas.FillRadialGradient(sheet, new SKPoint(box.MidX, box.Top + box.Height * 0.42f), MathF.Max(box.Width, box.Height) * 0.72f,
            SKColors.Transparent, SKColors.Transparent, Palette.Lacquer.Fade(0.55f));
    }

    static void PaintMountains(SKCanvas canvas, SKRect box, Dice dice)
    {
        var (unit, height) = (box.Height / 400, box.Height);
        PaintSky(canvas, box, new(0xD8, 0x9C, 0x55), Palette.Parchment, Palette.LampCore);
        Landscape.PaintGlowingDisc(canvas, box.Left + box.Width * dice.Between(0.25f, 0.75f), box.Top + height * 0.24f, 36 * unit, new(0xF0, 0x8A, 0x4A));
        Landscape.PaintPeaks(canvas, box, box.Top + height * 0.62f, height * 0.36f, 5, new(0x9D, 0xB0, 0x9A), new(0xE6, 0xD2, 0xA4), dice);
        Landscape.PaintCloudBank(canvas, box.Left + box.Width * 0.2f, box.Top + height * 0.5f, 0.8f * unit, Palette.Parchment, 0.9f);
        Landscape.PaintPeaks(canvas, box, box.Top + height * 0.82f, height * 0.4f, 4, new(0x4E, 0x86, 0x78), new(0xB9, 0xBF, 0x94), dice);
        Landscape.PaintCloudBank(canvas, box.Left + box.Width * 0.78f, box.Top + height * 0.68f, unit, Palette.Parchment, 0.9f);
        Landscape.PaintPeaks(canvas, box, box.Bottom, height * 0.24f, 4, new(0x1F, 0x4E, 0x4A), new(0x16, 0x33, 0x32), dice);
    }

    static void PaintRiver(SKCanvas canvas, SKRect box, Dice dice, bool hasShips)
    {
        var (unit, height) = (box.Height / 400, box.Height);
        PaintSky(canvas, box, new(0x2C, 0x4A, 0x7C), new(0x9A, 0x72, 0x88), new(0xF6, 0xC6, 0x8C));
        Landscape.PaintGlowingDisc(canvas, box.Left + box.Width * 0.7f, box.Top + height * 0.3f, 28 * unit, Palette.LampCore);
        Landscape.PaintPeaks(canvas, box, box.Top + height * 0.6f, height * 0.28f, 5, new(0x6E, 0x8C, 0x9C), new(0xD6, 0xC0, 0x98), dice);
        Landscape.PaintWater(canvas, box, box.Top + height * 0.57f, new(0x8F, 0xB0, 0xA8), new(0x17, 0x36, 0x55));
        if (!hasShips)
            return;
        Buildings.PaintShip(canvas, box.Left + box.Width * dice.Between(0.18f, 0.32f), box.Top + height * 0.63f, 0.42f * unit,
            new(0x5A, 0x2A, 0x1E), Palette.Parchment);
    }

    static void PaintCamp(SKCanvas canvas, SKRect box, Dice dice)
    {
        var (unit, height) = (box.Height / 400, box.Height);
        PaintSky(canvas, box, new(0x7A, 0x24, 0x1C), new(0xDD, 0x6C, 0x2E), new(0xF9, 0xD0, 0x80));
        Landscape.PaintGlowingDisc(canvas, box.Left + box.Width * 0.5f, box.Top + height * 0.4f, 46 * unit, Palette.GoldLight);
        Landscape.PaintPeaks(canvas, box, box.Top + height * 0.7f, height * 0.24f, 6, new(0xA8, 0x4A, 0x2C), new(0xE8, 0xA0, 0x5A), dice);
        for (var i = 0; i < 5; i++)
            Buildings.PaintBanner(canvas, box.Left + box.Width * (0.08f + i * 0.21f), box.Top + height * dice.Between(0.76f, 0.84f), unit * 0.8f,
                Palette.Vermilion.Darker(0.15f), dice.Pick("令", "帥", "軍"));
        for (var i = 0; i < 3; i++)
            Buildings.PaintTent(canvas, box.Left + box.Width * (0.12f + i * 0.4f), box.Top + height * 0.88f, unit * 0.9f, new(0x8A, 0x3A, 0x26),
                Palette.GoldLight);
        Landscape.PaintPeaks(canvas, box, box.Bottom + 6 * unit, height * 0.1f, 5, new(0x3E, 0x18, 0x14), Palette.Lacquer, dice);
    }

    /// <param name="sky">May reach beyond the box in which the palace stands.</param>
    internal static void PaintPalace(SKCanvas canvas, SKRect sky, SKRect box, Dice dice)
    {
        var (unit, height) = (box.Height / 400, box.Height);
        PaintSky(canvas, sky, new(0x8C, 0x3A, 0x2A), new(0xE8, 0xA8, 0x52), Palette.LampCore);
        Landscape.PaintCloudBank(canvas, box.Left + box.Width * 0.15f, box.Top + height * 0.165f, unit, Palette.Parchment, 0.8f);
        Landscape.PaintCloudBank(canvas, box.Left + box.Width * 0.9f, box.Top + height * 0.12f, 0.8f * unit, Palette.Parchment, 0.7f);
        foreach (var fraction in new[] { 0.04f, 0.96f })
            Buildings.PaintHall(canvas, box.Left + box.Width * fraction, box.Top + height * 0.74f, 0.72f * unit, 2, Palette.Jade.Lighter(0.2f),
                new(0xB8, 0x52, 0x32), Palette.GoldLight);
        Buildings.PaintHall(canvas, box.MidX, box.Top + height * 0.82f, 1.25f * unit, 3, Palette.Jade.Darker(0.15f),
            Palette.Vermilion.Darker(0.2f), Palette.LampCore);
        Landscape.PaintCloudBank(canvas, box.Left + box.Width * dice.Between(0.2f, 0.35f), box.Top + height * 0.86f, 1.3f * unit,
            Palette.Parchment, 0.95f);
        Landscape.PaintCloudBank(canvas, box.Left + box.Width * 0.85f, box.Top + height * 0.92f, 1.4f * unit, Palette.ParchmentDeep, 0.95f);
    }

    static void PaintBurningFleet(SKCanvas canvas, SKRect box, Dice dice)
    {
        var (unit, height) = (box.Height / 400, box.Height);
        PaintSky(canvas, box, new(0x1C, 0x12, 0x1C), new(0x6A, 0x1C, 0x18), new(0xE8, 0x6A, 0x24), new(0xFC, 0xC0, 0x60));
        Landscape.PaintPeaks(canvas, box, box.Top + height * 0.64f, height * 0.2f, 5, new(0x4A, 0x1A, 0x1A), new(0x9A, 0x36, 0x1E), dice);
        Landscape.PaintWater(canvas, box, box.Top + height * 0.62f, new(0xD8, 0x6A, 0x2C), new(0x26, 0x12, 0x18));
        var ships = Math.Max(3, (int)(box.Width / (95 * unit)));
        for (var i = 0; i < ships; i++)
        {
            var x = box.Left + box.Width * (i + 0.5f) / ships + dice.Between(-8, 8) * unit;
            var y = box.Top + height * dice.Between(0.64f, 0.78f);
            var size = dice.Between(0.55f, 0.8f) * unit;
            Buildings.PaintShip(canvas, x, y, size, new(0x3A, 0x16, 0x14), new(0x8E, 0x2C, 0x1C), dice.Chance(0.5f));
            for (var flame = 0; flame < 3; flame++)
                Landscape.PaintFire(canvas, x + dice.Between(-40, 44) * size, y - dice.Between(10, 70) * size, size * dice.Between(0.6f, 1.2f), dice);
        }
        for (var i = 0; i < 50; i++)
            canvas.Dot(dice.Between(box.Left, box.Right), box.Top + height * dice.Between(0.05f, 0.7f), dice.Between(0.6f, 2f) * unit,
                Palette.GoldLight.Fade(dice.Between(0.4f, 1)));
    }

    static void PaintPlumBlossom(SKCanvas canvas, SKRect box, Dice dice)
    {
        var (unit, height) = (box.Height / 400, box.Height);
        PaintSky(canvas, box, new(0x1E, 0x2C, 0x52), new(0x4E, 0x5E, 0x84), new(0xC8, 0xA8, 0xA0));
        Landscape.PaintGlowingDisc(canvas, box.Left + box.Width * 0.66f, box.Top + height * 0.3f, 62 * unit, Palette.LampCore);
        Landscape.PaintPeaks(canvas, box, box.Top + height * 0.86f, height * 0.22f, 5, new(0x5E, 0x68, 0x8E), new(0xA4, 0x94, 0xA4), dice);
        Landscape.PaintCloudBank(canvas, box.Left + box.Width * 0.3f, box.Top + height * 0.8f, 1.2f * unit, new(0xD8, 0xC4, 0xC0), 0.8f);
        PlumBranch.Paint(canvas, box.Left - 12 * unit, box.Top + height * 0.72f, -0.9f, 120 * unit, new(0x2A, 0x16, 0x18), new(0xE0, 0x5A, 0x6A), dice);
        PlumBranch.Paint(canvas, box.Right + 12 * unit, box.Top + height * 0.05f, 2.6f, 84 * unit, new(0x2A, 0x16, 0x18), new(0xF0, 0x9A, 0xA0), dice);
    }

    static void PaintSnowPass(SKCanvas canvas, SKRect box, Dice dice)
    {
        var (unit, height) = (box.Height / 400, box.Height);
        PaintSky(canvas, box, new(0x5A, 0x70, 0x8C), new(0xB8, 0xC4, 0xC8), new(0xF4, 0xEC, 0xDC));
        Landscape.PaintPeaks(canvas, box, box.Top + height * 0.66f, height * 0.46f, 4, new(0xE8, 0xEC, 0xEA), new(0x9A, 0xB0, 0xBC), dice);
        Buildings.PaintGate(canvas, box.MidX, box.Top + height * 0.8f, 0.95f * unit, new(0x5C, 0x64, 0x74), new(0xDC, 0xE6, 0xE8), Palette.GoldLight);
        foreach (var side in new[] { -1, 1 })
        {
            var edge = side < 0 ? box.Left : box.Right;
            using var cliff = Paper.CreateRidge(box, x =>
            {
                var distance = MathF.Abs(x - edge) / (box.Width * 0.36f);
                return box.Top + height * (0.3f + 0.75f * MathF.Pow(distance, 1.4f)) + MathF.Sin(x / unit * 0.24f) * 5 * unit;
            });
            Paper.PaintSheet(canvas, cliff, new(0xF2, 0xF2, 0xEE), new(0x3A, 0x4A, 0x60), unit);
        }
        Landscape.PaintSnowfall(canvas, box, dice);
    }
}
