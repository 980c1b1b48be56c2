using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Scenery;
using SkiaSharp;

namespace Morvesk.Content.Art.Battle;

/// <summary>
/// The objects on cells, by the number of their record; "low" is a fire after half its time. A figure stands in front of the middle, so
/// an object must be recognisable by its far half and its edges.
/// </summary>
static class GroundObjects
{
    static readonly SKColor Wood = new(0x8A, 0x5A, 0x32), Stone = new(0x9C, 0x8E, 0x80), TentCloth = new(0xB8, 0x7A, 0x4A);

    public static IEnumerable<Painting> Pictures =>
    [
        Create("ground-1", canvas => PaintFire(canvas, 1, isOil: false)), Create("ground-1-low", canvas => PaintFire(canvas, 0.58f, isOil: false)),
        Create("ground-2", PaintPalisade), Create("ground-3", PaintMire), Create("ground-4", PaintMarsh), Create("ground-5", PaintRock),
        Create("ground-6", canvas => PaintFire(canvas, 1.08f, isOil: true)), Create("ground-6-low", canvas => PaintFire(canvas, 0.62f, isOil: true)),
        Create("ground-7", PaintTent),
    ];

    static Painting Create(string name, Action<SKCanvas> draw) => new(name, 200, 200, (canvas, box) => canvas.DrawAt(box.MidX, box.MidY, box.Width / 200, () => draw(canvas)));

    static void PaintFire(SKCanvas canvas, float heat, bool isOil)
    {
        var dice = new Dice(isOil ? 8 : 3);
        const string burnt = "M-86,-40 C-74,-82 -30,-70 0,-82 C40,-90 84,-70 86,-30 C96,10 84,66 46,80 C10,92 -40,90 -70,72 C-98,46 -94,-6 -86,-40 Z";
        canvas.FillBlurred(Shapes.ParseCached(burnt), new SKColor(0xFF, 0x7A, 0x24).Fade(0.55f * heat), 8);
        canvas.FillGradient(Shapes.ParseCached(burnt), isOil ? Palette.Lacquer.Fade(0.94f) : new SKColor(0x4A, 0x17, 0x12).Fade(0.85f), isOil ? new(0x2A, 0x1C, 0x2E) : new SKColor(0x8A, 0x2E, 0x18).Fade(0.8f));
        if (isOil)
            canvas.Stroke("M-62,48 C-30,62 20,64 60,46 M-40,66 C-10,74 20,74 40,66 M-70,10 C-66,26 -56,34 -46,36",
                new SKColor(0xA8, 0x8A, 0xD0).Fade(0.75f), 5);
        foreach (var (x, y, size) in new[] { (-56f, -22f, 0.95f), (54f, -26f, 1f), (0f, -30f, 1.1f), (-74f, 34f, 0.85f), (74f, 32f, 0.9f), (-30f, 62f, 0.8f), (34f, 66f, 0.85f) })
            Landscape.PaintFire(canvas, x, y + 12, size * heat, dice);
        for (var i = 0; i < 16; i++)
            canvas.Dot(dice.Between(-80, 80), dice.Between(-86, 84), dice.Between(1.5f, 3.6f), (isOil ? new(0xE8, 0xD0, 0xFF) : Palette.GoldLight).Fade(0.9f));
    }

    /// <summary>Sharpened stakes around the cell, open where the figure stands.</summary>
    static void PaintPalisade(SKCanvas canvas)
    {
        PaintStakeRow(canvas, -50, 11);
        foreach (var side in new[] { -1, 1 })
            foreach (var y in new[] { -16f, 16f, 48f })
                PaintStake(canvas, side * 84, y, side * 5);
        PaintStakeRow(canvas, 88, 11);
    }

    static void PaintStakeRow(SKCanvas canvas, float y, int count)
    {
        using var shade = Shapes.Box(new(-94, y - 10, 94, y + 8));
        canvas.FillBlurred(shade, Palette.Lacquer.Fade(0.55f), 6);
        for (var i = 0; i < count; i++)
            PaintStake(canvas, -84 + i * 168f / (count - 1), y, (i % 3 - 1) * 4);
        canvas.Line(new(-92, y - 18), new(92, y - 18), Palette.Ink, 11);
        canvas.Line(new(-92, y - 18), new(92, y - 18), Wood.Lighter(0.25f), 6);
    }

    static void PaintStake(SKCanvas canvas, float x, float y, float turn) => canvas.DrawAt(x, y, 1, () =>
    {
        const string stake = "M-7,4 L-7,-32 L0,-48 L7,-32 L7,4 Z";
        canvas.Stroke(stake, Palette.Ink, 5);
        canvas.FillGradient(Shapes.ParseCached(stake), Wood.Lighter(0.35f), Wood, Wood.Darker(0.35f));
    }, turn);

    /// <summary>A flooded field: blue waves over the whole cell.</summary>
    static void PaintMire(SKCanvas canvas)
    {
        using var pool = Shapes.Box(new(-96, -96, 96, 96), 12);
        canvas.FillGradient(pool, new(0x5C, 0x8C, 0xA4), new(0x2E, 0x58, 0x7C));
        canvas.Mottle(pool, 0.3f);
        canvas.DrawClipped(pool, () =>
        {
            for (var row = 0; row < 5; row++)
                canvas.DrawAt(row % 2 * 24 - 12, row * 40 - 76, 1, () =>
                {
                    const string wave = "M-130,10 C-118,-10 -100,-10 -92,4 C-84,-10 -66,-10 -58,4 C-50,-12 -26,-12 -18,6 C-10,-10 8,-10 16,4 C24,-10 42,-10 50,4 C58,-12 82,-12 90,6 C98,-10 116,-10 130,6";
                    canvas.Stroke(wave, new(0x1C, 0x3A, 0x5A), 9);
                    canvas.Stroke(wave, new(0xD8, 0xE8, 0xE4), 4);
                });
        });
        canvas.Stroke(pool, new SKColor(0x1C, 0x3A, 0x5A).Fade(0.8f), 4);
    }

    /// <summary>Green standing water with reeds and lily pads.</summary>
    static void PaintMarsh(SKCanvas canvas)
    {
        const string pond = "M-92,-30 C-86,-78 -40,-88 0,-84 C48,-92 90,-74 92,-34 C98,10 92,62 58,82 C14,94 -50,92 -78,74 C-98,50 -96,4 -92,-30 Z";
        canvas.Stroke(pond, new(0x4A, 0x3A, 0x1E), 9);
        canvas.FillGradient(Shapes.ParseCached(pond), new(0x7E, 0x8E, 0x4E), new(0x44, 0x60, 0x44));
        canvas.Mottle(Shapes.ParseCached(pond), 0.4f);
        canvas.Stroke("M-60,-20 C-40,-28 -20,-12 0,-20 M10,52 C30,44 46,58 64,50 M-66,56 C-50,48 -34,60 -20,54 M18,-52 C34,-60 50,-46 64,-52", new SKColor(0xD6, 0xDC, 0xA0).Fade(0.85f), 4.5f);
        foreach (var (x, y, size) in new[] { (-54f, 26f, 1f), (58f, 18f, 0.85f), (22f, 74f, 0.7f) })
            canvas.DrawAt(x, y, size, () =>
            {
                const string pad = "M0,0 L20,-8 A22,13 0 1 0 21,6 Z";
                canvas.Stroke(pad, new(0x22, 0x3A, 0x26), 5);
                canvas.Fill(Shapes.ParseCached(pad), new(0x6C, 0xA0, 0x58));
            });
        foreach (var (x, y, turn) in new[] { (-74f, -22f, -8f), (-58f, -30f, 3f), (-40f, -34f, -4f), (48f, -34f, 5f), (64f, -28f, -4f), (78f, -18f, 9f) })
            canvas.DrawAt(x, y, 1, () =>
            {
                canvas.Stroke("M0,0 L0,-52", new(0x22, 0x3A, 0x26), 6);
                canvas.Stroke("M0,0 L0,-52", new(0x5A, 0x82, 0x4A), 3);
                canvas.Stroke("M0,-50 L0,-34", Palette.Ink, 12);
                canvas.Stroke("M0,-50 L0,-34", new(0x9A, 0x5A, 0x2E), 7);
            }, turn);
    }

    /// <summary>Boulders that fill the cell.</summary>
    static void PaintRock(SKCanvas canvas)
    {
        using (var shade = Shapes.Oval(4, 44, 92, 46)) canvas.FillBlurred(shade, Palette.Lacquer.Fade(0.7f), 9);
        foreach (var (path, cuts, light) in new[]
        {
            ("M-74,22 L-66,-34 L-34,-82 L6,-92 L44,-62 L70,-10 L72,26 Z", "M-34,-82 L-22,-40 L-40,10 M6,-92 L18,-46 L44,-62 M18,-46 L10,0", 0.3f),
            ("M-92,64 L-88,20 L-62,-6 L-26,2 L-6,40 L-10,78 L-70,82 Z", "M-62,-6 L-50,30 L-70,60 M-50,30 L-6,40", 0.18f),
            ("M-14,80 L-4,30 L30,6 L70,14 L92,48 L86,80 Z", "M30,6 L36,40 L18,68 M36,40 L92,48", 0.08f),
        })
        {
            canvas.Stroke(path, Palette.Ink, 8);
            canvas.FillGradient(Shapes.ParseCached(path), Stone.Lighter(light + 0.3f), Stone, Stone.Darker(0.5f));
            canvas.Mottle(Shapes.ParseCached(path), 0.5f);
            canvas.Stroke(cuts, Palette.Ink.Fade(0.6f), 4);
        }
        canvas.Stroke("M-58,-30 L-34,-70 M-80,22 L-62,4 M4,32 L28,14", Palette.LampCore.Fade(0.6f), 5);
    }

    /// <summary>A soldiers' tent, shut. It fills the cell as a rock does.</summary>
    static void PaintTent(SKCanvas canvas)
    {
        using (var shade = Shapes.Oval(4, 66, 96, 30)) canvas.FillBlurred(shade, Palette.Lacquer.Fade(0.7f), 9);
        foreach (var (path, light) in new[]
        {
            ("M0,-88 C-20,-40 -52,10 -92,66 L-40,84 Z", 0.3f), ("M0,-88 C-10,-20 -24,40 -40,84 L40,84 C24,40 10,-20 0,-88 Z", 0.12f), ("M0,-88 C20,-40 52,10 92,66 L40,84 Z", 0f),
        })
        {
            canvas.Stroke(path, Palette.Ink, 8);
            canvas.FillGradient(Shapes.ParseCached(path), TentCloth.Lighter(light + 0.2f), TentCloth.Lighter(light), TentCloth.Darker(0.3f));
            canvas.Mottle(Shapes.ParseCached(path), 0.4f);
        }
        canvas.Stroke("M0,-60 L0,82", Palette.Ink.Fade(0.8f), 4);
        canvas.Stroke("M-9,-20 L9,-14 M-9,12 L9,18 M-9,44 L9,50", Palette.LampCore.Fade(0.8f), 4);
        canvas.Stroke("M-92,66 L-98,84 M92,66 L98,84", Palette.Ink, 5);
        canvas.Stroke("M0,-98 L0,-82", Palette.Ink, 9);
    }
}
