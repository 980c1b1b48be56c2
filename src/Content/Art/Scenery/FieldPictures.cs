using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>
/// The ten battlefields. Each is painted twice: as the ground around the board, whose far edge hides all that is low,
/// and as the scenery of close-ups, where the horizon is lower.
/// </summary>
static class FieldPictures
{
    /// <param name="Number">The number by which battlefields refer to its pictures.</param>
    /// <param name="Earth">The ground at the horizon; from there it grows darker towards the player.</param>
    sealed record Place(int Number, SKColor Earth, Action<Countryside> Paint);

    static readonly SKColor Smoke = new(0x6A, 0x1C, 0x18), Ember = new(0xE8, 0x6A, 0x24), Snow = new(0xF4, 0xF1, 0xE8), Bronze = new(0x8A, 0x5A, 0x32);

    static readonly Place[] Places =
    [
        new(1, new(0xC8, 0x92, 0x4A), PaintJulu),
        new(2, new(0x7E, 0x30, 0x1E), PaintRedCliffs),
        new(3, new(0x9A, 0x8A, 0x44), PaintWuzhang),
        new(4, new(0x6E, 0x7E, 0x58), PaintChangping),
        new(5, new(0x3E, 0x40, 0x68), PaintGaixia),
        new(6, new(0x8E, 0x94, 0x72), PaintWeiRiver),
        new(7, new(0xC4, 0xCC, 0xCE), PaintNorthernPass),
        new(8, new(0xC0, 0x86, 0x48), PaintPengcheng),
        new(9, new(0x52, 0x5C, 0x6E), PaintXiangRiver),
        new(10, new(0x4A, 0x38, 0x4E), PaintGuandu),
    ];

    public static IEnumerable<Painting> Pictures =>
    [
        .. Places.Select(place => new Painting($"stage_{place.Number}", 852, 1386, (canvas, box) => PaintSurroundings(canvas, box, place))),
        .. Places.Select(place => new Painting($"scenery_{place.Number}", 852, 1386, (canvas, box) => PaintScenery(canvas, box, place))),
    ];

    /// <summary>A wide view without the ground in front, for choosing a place.</summary>
    public static void PaintView(SKCanvas canvas, SKRect box, int pictureNumber)
    {
        var place = Places.First(place => place.Number == pictureNumber);
        using var window = Shapes.Box(box);
        canvas.DrawClipped(window, () => Paint(canvas, new(box.Left, box.Top - box.Width * 0.2f, box.Right, box.Top + box.Height * 0.86f), box, place));
    }

    /// <summary>The board hides the horizon. Below the board it is dark, since the hand lies there.</summary>
    static void PaintSurroundings(SKCanvas canvas, SKRect box, Place place)
    {
        Paint(canvas, new(box.Left, box.Top, box.Right, box.Top + 452), box, place);
        // In wide windows, flags show which end of the board is whose.
        foreach (var (distance, foot, size, cloth) in new[] { (356f, 530f, 0.9f, Palette.Indigo), (384, 590, 1.1f, Palette.Indigo), (376, 712, 1.35f, Palette.Vermilion), (410, 810, 1.6f, Palette.Vermilion) })
            foreach (var side in new[] { -1, 1 })
                canvas.DrawAt(box.MidX + side * distance, box.Top + foot, size, () => Buildings.PaintBanner(canvas, 0, 0, 1, cloth, ""), isMirrored: side > 0);
        Darken(canvas, box, 440, 745, 0.4f);
        using var sides = Shapes.Box(box);
        canvas.FillRadialGradient(sides, new(box.MidX, box.Top + 300), 640, SKColors.Transparent, SKColors.Transparent, Palette.Lacquer.Fade(0.5f));
    }

    static void PaintScenery(SKCanvas canvas, SKRect box, Place place)
    {
        Paint(canvas, new(box.Left, box.Top, box.Right, box.Top + 720), box, place);
        // A nearer hill, so that the land runs towards the viewer.
        Grounds.PaintEarth(canvas, new(box.Left, box.Top + 850, box.Right, box.Bottom),
            place.Earth.Darker(0.2f), place.Earth.Darker(0.7f), new(place.Number + 29));
        Darken(canvas, box, 860, 1250, 0.55f);
    }

    static void Paint(SKCanvas canvas, SKRect sky, SKRect box, Place place)
    {
        place.Paint(new(canvas, sky, new(place.Number * 13 - 8)));
        Grounds.PaintEarth(canvas, new(box.Left, sky.Bottom - 6, box.Right, box.Bottom), place.Earth, place.Earth.Darker(0.55f), new(place.Number + 2));
    }

    /// <summary>First red-brown, then dark: a bright land must not turn grey on its way down.</summary>
    static void Darken(SKCanvas canvas, SKRect box, float from, float to, float middleOpacity)
    {
        using var veil = Shapes.Box(new(box.Left, box.Top + from, box.Right, box.Top + to));
        canvas.FillGradient(veil, Palette.LacquerRed.Fade(0), Palette.LacquerRed.Fade(middleOpacity), Palette.LacquerWarm.Fade(0.86f), Palette.Lacquer);
        using var below = Shapes.Box(new(box.Left, box.Top + to - 1, box.Right, box.Bottom));
        canvas.Fill(below, Palette.Lacquer);
    }

    /// <summary>A plain at noon, two armies far away.</summary>
    static void PaintJulu(Countryside land)
    {
        land.PaintSky(new(0x7E, 0xA8, 0x9C), new(0xC8, 0xCC, 0xA0), Palette.LampCore);
        land.PaintSunOrMoon(0.1f, 0.56f, 44, Palette.GoldLight);
        land.PaintCloud(-0.72f, 0.5f, 0.8f, Palette.Parchment);
        land.PaintCloud(0.84f, 0.62f, 0.7f, Palette.Parchment);
        land.PaintHills(0.9f, 0.14f, new(0xA6, 0xB4, 0x86), new(0xD6, 0xC6, 0x8A));
        for (var i = 0; i < 22; i++)
        {
            var side = i < 11 ? -1 : 1;
            var x = side * (0.3f + i % 11 * 0.094f);
            Buildings.PaintBanner(land.Canvas, land.X(x), land.Y(0.95f - i % 2 * 0.02f), 0.36f * land.Unit, side < 0 ? Palette.Vermilion : Palette.Indigo, "");
        }
        land.PaintHills(1, 0.09f, new(0xD8, 0xAE, 0x58), new(0xC0, 0x88, 0x40));
    }

    /// <summary>Ships burn below the rocks.</summary>
    static void PaintRedCliffs(Countryside land)
    {
        land.PaintSky(new(0x1C, 0x12, 0x1C), Smoke, Ember, new(0xFC, 0xC0, 0x60));
        land.PaintPeaks(0.86f, 0.16f, 6, new(0x5A, 0x20, 0x1C), new(0x9A, 0x36, 0x1E));
        land.PaintWater(0.84f, new(0xD8, 0x6A, 0x2C), new(0x5A, 0x20, 0x1C));
        foreach (var (x, y, size) in new[] { (-0.44f, 0.92f, 0.5f), (0.02f, 0.9f, 0.42f), (0.42f, 0.93f, 0.52f) })
        {
            Buildings.PaintShip(land.Canvas, land.X(x), land.Y(y), size * land.Unit, new(0x3A, 0x16, 0x14), new(0x8E, 0x2C, 0x1C), x > 0);
            for (var flame = 0; flame < 4; flame++)
                Landscape.PaintFire(land.Canvas, land.X(x) + (flame * 26 - 40) * size * land.Unit, land.Y(y) - land.Dice.Between(10, 60) * size * land.Unit,
                    size * land.Unit * land.Dice.Between(0.7f, 1.3f), land.Dice);
        }
        land.PaintCliffs(0.34f, 0.95f, new(0xB4, 0x44, 0x2A), new(0x4A, 0x17, 0x12));
        land.Canvas.WriteColumn("赤壁", land.X(0.9f), land.Y(0.66f), 30 * land.Unit, Palette.GoldLight.Fade(0.75f));
        for (var i = 0; i < 70; i++)
            land.Canvas.Dot(land.X(land.Dice.Between(-1.3f, 1.3f)), land.Y(land.Dice.Between(0.2f, 0.95f)), land.Dice.Between(0.6f, 2) * land.Unit,
                Palette.GoldLight.Fade(land.Dice.Between(0.4f, 1)));
    }

    /// <summary>Steppe in an autumn gale.</summary>
    static void PaintWuzhang(Countryside land)
    {
        land.PaintSky(new(0x5C, 0x7C, 0x74), new(0xC4, 0xB4, 0x72), new(0xF6, 0xDC, 0x9A));
        foreach (var (x, y, size) in new[] { (-0.5f, 0.34f, 1.1f), (0.5f, 0.5f, 0.9f), (-0.9f, 0.6f, 0.8f) })
            land.Canvas.DrawAt(land.X(x), land.Y(y), size * land.Unit, () => land.Canvas.Stroke(
                "M-110,20 C-30,-6 40,36 120,8 C160,-8 152,-40 128,-34 C112,-30 116,-12 130,-14 M-70,38 C0,16 60,52 140,28", Palette.LampCore.Fade(0.6f), 3));
        land.PaintHills(0.92f, 0.16f, new(0x86, 0x9A, 0x62), new(0xC2, 0xB2, 0x6C));
        for (var i = 0; i < 8; i++)
        {
            var x = (i - 3.5f) * 0.3f;
            land.Canvas.DrawAt(land.X(x), land.Y(1.01f), land.Dice.Between(0.78f, 0.95f) * land.Unit, () => PaintBentBanner(land.Canvas, i % 2 == 0 ? Palette.Vermilion.Darker(0.1f) : new(0x2F, 0x62, 0x52)));
        }
        land.PaintHills(1, 0.07f, new(0xA8, 0xA0, 0x50), new(0x7E, 0x72, 0x38));
    }

    static void PaintBentBanner(SKCanvas canvas, SKColor cloth)
    {
        canvas.Stroke("M0,0 C2,-50 8,-96 24,-136", Palette.Lacquer, 4.5f);
        Paper.PaintSheet(canvas, Shapes.ParseCached("M24,-136 C48,-140 60,-122 98,-134 L86,-118 L100,-104 C66,-92 46,-108 14,-100 Z"), cloth, cloth.Darker(0.3f));
    }

    /// <summary>A narrow valley from which no way leads out.</summary>
    static void PaintChangping(Countryside land)
    {
        land.PaintSky(new(0xC0, 0x8A, 0x50), Palette.Parchment, Palette.LampCore);
        land.PaintSunOrMoon(-0.05f, 0.7f, 40, new(0xF0, 0x8A, 0x4A));
        land.PaintPeaks(0.98f, 0.42f, 6, new(0x9D, 0xB0, 0x9A), new(0xE6, 0xD2, 0xA4));
        land.PaintCloud(-0.2f, 0.88f, 0.8f, Palette.Parchment);
        land.PaintCliffs(0.12f, 1.15f, new(0x5E, 0x92, 0x80), new(0x28, 0x50, 0x4A));
        land.PaintCliffs(0.5f, 0.7f, new(0x2E, 0x62, 0x58), new(0x16, 0x33, 0x32));
        land.PaintCloud(0.62f, 0.78f, 0.9f, Palette.Parchment);
        land.PaintCloud(-0.86f, 0.72f, 0.8f, Palette.Parchment);
    }

    /// <summary>The last camp, songs from all sides.</summary>
    static void PaintGaixia(Countryside land)
    {
        land.PaintSky(new(0x14, 0x1C, 0x3E), new(0x2E, 0x40, 0x72), new(0x8A, 0x86, 0xA8));
        for (var i = 0; i < 60; i++)
            land.Canvas.Dot(land.X(land.Dice.Between(-1.3f, 1.3f)), land.Y(land.Dice.Between(0, 0.7f)), land.Dice.Between(0.6f, 1.5f) * land.Unit, Palette.LampCore.Fade(land.Dice.Between(0.3f, 0.9f)));
        land.PaintSunOrMoon(0, 0.76f, 52, Palette.LampCore);
        land.PaintHills(0.97f, 0.12f, new(0x4C, 0x56, 0x84), new(0x6E, 0x6C, 0x92));
        foreach (var (x, size) in new[] { (-1.14f, 0.9f), (-0.78f, 0.72f), (-0.42f, 0.5f), (0.42f, 0.5f), (0.78f, 0.74f), (1.14f, 0.9f) })
            Buildings.PaintTent(land.Canvas, land.X(x), land.Y(1), size * land.Unit, new(0x3C, 0x34, 0x5C), Palette.GoldLight);
        foreach (var x in new[] { -0.97f, -0.6f, 0.58f, 0.96f })
        {
            using (var glow = Shapes.Circle(land.X(x), land.Y(0.98f), 34 * land.Unit)) land.Canvas.FillBlurred(glow, new SKColor(0xFF, 0x9A, 0x3A).Fade(0.6f), 18 * land.Unit);
            Landscape.PaintFire(land.Canvas, land.X(x), land.Y(1), 0.5f * land.Unit, land.Dice);
        }
    }

    /// <summary>Reeds along a ford, mist on the water.</summary>
    static void PaintWeiRiver(Countryside land)
    {
        land.PaintSky(new(0x86, 0xA0, 0x98), new(0xC8, 0xCE, 0xB4), new(0xF0, 0xE8, 0xCC));
        land.PaintSunOrMoon(0.16f, 0.66f, 34, new(0xF8, 0xE2, 0xA8));
        land.PaintPeaks(0.86f, 0.26f, 5, new(0xA6, 0xBA, 0xAE), new(0xDA, 0xDA, 0xC0));
        land.PaintMist(0.82f, 0.16f, new(0xEE, 0xEA, 0xD2));
        land.PaintWater(0.86f, new(0xC2, 0xCE, 0xB8), new(0x7C, 0x9A, 0x8E));
        Buildings.PaintShip(land.Canvas, land.X(-0.32f), land.Y(0.9f), 0.4f * land.Unit, new(0x6E, 0x6A, 0x56), new(0xD8, 0xD0, 0xAE));
        land.PaintMist(0.93f, 0.12f, new(0xF0, 0xEC, 0xD6));
        for (var i = 0; i < 54; i++)
        {
            var side = i % 2 == 0 ? -1 : 1;
            var (x, turn) = (side * (1.33f - MathF.Pow(land.Dice.Next(), 1.3f) * 0.8f), land.Dice.Between(-9, 9));
            land.Canvas.DrawAt(land.X(x), land.Y(1.04f), land.Dice.Between(0.6f, 1.15f) * land.Unit, () => PaintReed(land.Canvas, new(0x46, 0x5E, 0x48)), turn);
        }
    }

    static void PaintReed(SKCanvas canvas, SKColor colour)
    {
        canvas.Stroke("M0,0 C2,-50 0,-90 4,-134 M0,-20 C-8,-50 -20,-64 -34,-74 M1,-40 C10,-70 22,-80 36,-84", colour, 3.4f);
        canvas.Stroke("M4,-134 L5,-108", new(0x7A, 0x4A, 0x2A), 9);
    }

    /// <summary>The wall in snow and its gate.</summary>
    static void PaintNorthernPass(Countryside land)
    {
        land.PaintSky(new(0x5A, 0x70, 0x8C), new(0xA8, 0xB8, 0xC2), new(0xF0, 0xEA, 0xDC));
        land.PaintPeaks(0.98f, 0.5f, 5, new(0xE8, 0xEC, 0xEA), new(0x9A, 0xB0, 0xBC));
        PaintWall(land, 0.9f, 0.16f, new(0x74, 0x7C, 0x8A));
        Buildings.PaintGate(land.Canvas, land.X(0), land.Y(1), 0.72f * land.Unit, new(0x5C, 0x64, 0x74), new(0xDC, 0xE6, 0xE8), Palette.GoldLight);
        land.PaintCliffs(0.56f, 0.62f, Snow, new(0x5A, 0x6C, 0x82));
        land.PaintHills(1.02f, 0.05f, Snow, new(0xC4, 0xCC, 0xCE));
        Landscape.PaintSnowfall(land.Canvas, land.Sky, land.Dice, 90);
    }

    /// <summary>A wall with battlements that climbs towards both sides, and its watch towers.</summary>
    static void PaintWall(Countryside land, float top, float climb, SKColor stone)
    {
        var unit = land.Unit;
        float GetTopY(float x) => land.Y(top) - climb * land.Sky.Height * MathF.Pow(MathF.Abs(x - land.Sky.MidX) / (land.Sky.Width / 2), 1.6f);
        using var wall = Shapes.Build(b =>
        {
            b.MoveTo(land.Sky.Left - 20, land.Sky.Bottom + 20);
            var isHigh = false;
            for (var x = land.Sky.Left - 20; x < land.Sky.Right + 20; x += 9 * unit, isHigh = !isHigh)
            {
                b.LineTo(x, GetTopY(x) - (isHigh ? 7 : 0) * unit);
                b.LineTo(x + 9 * unit, GetTopY(x) - (isHigh ? 7 : 0) * unit);
            }
            b.LineTo(land.Sky.Right + 20, land.Sky.Bottom + 20);
            b.Close();
        });
        Paper.PaintSheet(land.Canvas, wall, stone, stone.Darker(0.3f), unit);
        land.Canvas.DrawClipped(wall, () =>
        {
            for (var row = 1; row < 7; row++)
                using (var seam = Shapes.Build(b =>
                {
                    b.MoveTo(land.Sky.Left, GetTopY(land.Sky.Left) + row * 11 * unit);
                    for (var x = land.Sky.Left; x < land.Sky.Right + 20; x += 24) b.LineTo(x, GetTopY(x) + row * 11 * unit);
                }))
                    land.Canvas.Stroke(seam, stone.Lighter(0.4f).Fade(0.35f), 1.4f * unit);
        });
        foreach (var x in new[] { -0.72f, 0.72f, -1.28f, 1.28f })
            Buildings.PaintHall(land.Canvas, land.X(x), GetTopY(land.X(x)) + 6 * unit, 0.42f * unit, 1, stone.Darker(0.35f), stone, Palette.GoldLight);
    }

    /// <summary>A city behind its wall, the air full of sand.</summary>
    static void PaintPengcheng(Countryside land)
    {
        land.PaintSky(new(0x9A, 0x5E, 0x30), new(0xD8, 0x9C, 0x55), new(0xF2, 0xCE, 0x8A));
        land.PaintSunOrMoon(0.3f, 0.62f, 36, new(0xF8, 0xDC, 0x9A));
        foreach (var (x, size, storeys) in new[] { (-0.86f, 0.62f, 2), (-0.46f, 0.5f, 3), (0, 0.72f, 3), (0.5f, 0.52f, 2), (0.9f, 0.6f, 3) })
            Buildings.PaintHall(land.Canvas, land.X(x), land.Y(0.93f), size * land.Unit, storeys,
                new(0x9A, 0x6E, 0x46), new(0xC0, 0x8A, 0x54), Palette.GoldLight);
        land.PaintMist(0.8f, 0.24f, new(0xE8, 0xBA, 0x74));
        PaintWall(land, 0.88f, 0, new(0xB0, 0x78, 0x44));
        Buildings.PaintGate(land.Canvas, land.X(0), land.Y(1.02f), 0.5f * land.Unit, new(0x9A, 0x62, 0x38), new(0x7A, 0x34, 0x22), Palette.GoldLight);
        land.PaintStreaks(90, 46, -4, new(0xF8, 0xE0, 0xA8));
    }

    /// <summary>Boats wait in the rain.</summary>
    static void PaintXiangRiver(Countryside land)
    {
        land.PaintSky(new(0x2E, 0x38, 0x54), new(0x62, 0x6E, 0x86), new(0xB4, 0xB4, 0xB0));
        land.PaintCloud(-0.66f, 0.46f, 1.3f, new(0x5A, 0x64, 0x7C), 1);
        land.PaintCloud(0.62f, 0.2f, 1.3f, new(0x56, 0x60, 0x78), 1);
        land.PaintPeaks(0.88f, 0.3f, 5, new(0x6A, 0x80, 0x8A), new(0xA8, 0xB0, 0xAC));
        land.PaintWater(0.84f, new(0x8C, 0x9C, 0xA0), new(0x3C, 0x50, 0x66));
        foreach (var (x, y, size) in new[] { (-0.82f, 0.97f, 0.68f), (-0.3f, 0.91f, 0.42f), (0.28f, 0.92f, 0.46f), (0.84f, 0.98f, 0.7f) })
        {
            Buildings.PaintShip(land.Canvas, land.X(x), land.Y(y), size * land.Unit, new(0x4A, 0x36, 0x34), new(0xC4, 0xA8, 0x80), x > 0);
            Stage.PaintLantern(land.Canvas, land.X(x) + 62 * size * land.Unit * (x > 0 ? -1 : 1), land.Y(y) - 46 * size * land.Unit, 0.22f * size * land.Unit * 1.6f, ropeLength: 10);
        }
        land.PaintStreaks(150, 30, 104, new(0xDA, 0xE2, 0xE6), 1.3f);
    }

    /// <summary>A palisade under thunder clouds.</summary>
    static void PaintGuandu(Countryside land)
    {
        land.PaintSky(new(0x1E, 0x18, 0x2C), new(0x4A, 0x38, 0x58), new(0xA8, 0x7C, 0x78));
        land.Canvas.DrawAt(land.X(0.46f), land.Y(0.66f), 0.66f * land.Unit, () =>
        {
            const string bolt = "M20,-90 L-6,-28 L16,-22 L-16,40 L4,46 L-22,120 L34,30 L14,24 L42,-34 L22,-40 L44,-90 Z";
            land.Canvas.FillBlurred(Shapes.ParseCached(bolt), new(0xFF, 0xD8, 0x8A), 16);
            land.Canvas.Fill(Shapes.ParseCached(bolt), Palette.LampCore);
        });
        land.PaintCloud(-0.68f, 0.44f, 1.4f, new(0x4E, 0x40, 0x60), 1);
        land.PaintCloud(0.6f, 0.18f, 1.5f, new(0x54, 0x46, 0x68), 1);
        land.PaintHills(0.96f, 0.14f, new(0x5C, 0x46, 0x5E), new(0x7E, 0x5C, 0x64));
        foreach (var x in new[] { -0.82f, 0.82f })
            PaintTower(land.Canvas, land.X(x), land.Y(1.01f), 0.92f * land.Unit);
        for (var x = land.Sky.Left; x < land.Sky.Right; x += 15 * land.Unit)
        {
            using var stake = Shapes.ParseCached("M-7,10 L-7,-44 L0,-60 L7,-44 L7,10 Z").Moved(0, 0);
            land.Canvas.DrawAt(x, land.Y(1.02f), land.Unit * land.Dice.Between(0.8f, 0.96f), () => Paper.PaintSheet(land.Canvas, stake, Bronze.Darker(0.15f), Bronze.Darker(0.6f)), land.Dice.Between(-3, 3));
        }
        land.PaintStreaks(60, 30, 100, new(0xD0, 0xC8, 0xDC), 1.2f);
    }

    static void PaintTower(SKCanvas canvas, float x, float y, float size) => canvas.DrawAt(x, y, size, () =>
    {
        canvas.Stroke("M-26,0 L-18,-92 M26,0 L18,-92 M-24,-20 L20,-64 M24,-20 L-20,-64", new(0x3A, 0x22, 0x20), 6);
        Paper.PaintSheet(canvas, Shapes.ParseCached("M-30,-90 L30,-90 L30,-112 L-30,-112 Z"), Bronze, Bronze.Darker(0.4f));
        canvas.Stroke("M-24,-112 L-24,-134 M24,-112 L24,-134", new(0x3A, 0x22, 0x20), 4);
        Paper.PaintSheet(canvas, Shapes.ParseCached("M-44,-130 C-24,-134 -10,-146 0,-158 C10,-146 24,-134 44,-130 Z"), new(0x8A, 0x2E, 0x22), new(0x4A, 0x17, 0x12));
        canvas.Dot(0, -120, 6, Palette.GoldLight);
    });
}
