using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>The tent for feasts in the stories: full of lamps, with a table from one end to the other. The origin is the middle of the upper edge.</summary>
static class FeastTent
{
    /// <summary>Where the parts begin, measured from the upper edge.</summary>
    const float Eaves = 296, TableTop = 606, TableEdge = 650, Legs = 682, Dais = 734, Floor = 850;

    /// <summary>Distance between two poles.</summary>
    const float PoleSpacing = 220;

    static readonly SKRect Area = new(-426, 0, 426, 1386);

    static readonly SKColor Cloth = new(0x32, 0x68, 0x5C), Leather = new(0xB4, 0x74, 0x3C), Wood = new(0x8A, 0x3C, 0x24);

    /// <summary>
    /// The dishes between the people show that they eat here: three people leave gaps 100 to the left and right of the middle, two leave the
    /// middle and both ends. The nearer dishes come later.
    /// </summary>
    static readonly (Action<SKCanvas> PaintDish, float X, float Foot)[] Meal =
    [
        (Dishes.PaintJar, -400, 622), (Dishes.PaintFruit, -305, 622), (Dishes.PaintBird, -206, 626),
        (Dishes.PaintRice, -114, 628), (Dishes.PaintDumplings, 2, 624), (Dishes.PaintMutton, 91, 626),
        (Dishes.PaintFruit, 205, 622), (Dishes.PaintRice, 288, 628), (Dishes.PaintBird, 390, 626),
        (Dishes.PaintCup, -352, 642), (Dishes.PaintCup, -256, 642), (Dishes.PaintCup, -50, 642), (Dishes.PaintCup, 152, 642), (Dishes.PaintCup, 344, 642),
        (Dishes.PaintJar, -330, 862), (Dishes.PaintCauldron, -220, 862), (Dishes.PaintJar, -110, 862), (Dishes.PaintCauldron, 0, 862),
        (Dishes.PaintJar, 110, 862), (Dishes.PaintCauldron, 220, 862), (Dishes.PaintJar, 330, 862),
    ];

    public static IEnumerable<Painting> Pictures =>
        [new("ground-feast", Area.Width, Area.Height, static (canvas, box) => canvas.DrawAt(box.MidX, box.Top, 1, () => Paint(canvas)))];

    static void Paint(SKCanvas canvas)
    {
        PaintRoof(canvas);
        PaintWalls(canvas);
        Grounds.PaintEarth(canvas, Area with { Top = Floor - 10 }, new(0x6A, 0x3A, 0x2A), Palette.Lacquer, new(14));
        PaintTable(canvas);
        foreach (var (paintDish, x, foot) in Meal)
            canvas.DrawAt(x, foot, 1, () => paintDish(canvas));
        for (var x = -1.5f * PoleSpacing; x < Area.Right; x += PoleSpacing)
            Stage.PaintLantern(canvas, x, Eaves - 14, 0.9f);
        Grounds.DarkenBottom(canvas, Area, 0.6f, 0.85f);
    }

    /// <summary>The tent's hides run up to the ridge.</summary>
    static void PaintRoof(SKCanvas canvas)
    {
        using var hides = Shapes.Box(Area with { Bottom = Eaves + 40 });
        canvas.FillGradient(hides, Leather.Darker(0.8f), Leather.Darker(0.5f), Leather);
        for (var i = -6; i <= 6; i++)
            canvas.Line(new(i * PoleSpacing / 6, 0), new(i * PoleSpacing / 3, Eaves + 40), Palette.Lacquer.Fade(0.35f), 5);
    }

    /// <summary>The light of the lamps lies on the cloth.</summary>
    static void PaintWalls(SKCanvas canvas)
    {
        var wall = Area with { Top = Eaves + 28, Bottom = Floor };
        using var cloth = Shapes.Box(wall);
        canvas.FillGradient(cloth, Cloth.Mix(Palette.Gold, 0.5f), Cloth.Mix(Palette.Gold, 0.16f), Cloth.Darker(0.3f), Cloth.Darker(0.5f));
        canvas.DrawClipped(cloth, () => canvas.DrawPattern(CutPattern.Clouds, wall, 55, Palette.GoldLight.Fade(0.14f)));
        for (var x = -2 * PoleSpacing; x < Area.Right; x += PoleSpacing)
        {
            var seam = x + PoleSpacing / 2;
            canvas.Line(new(seam, wall.Top), new(seam, Floor), Palette.Lacquer.Fade(0.3f), 7);
            canvas.Line(new(seam + 7, wall.Top), new(seam + 7, Floor), Palette.GoldLight.Fade(0.4f), 3);
            canvas.Line(new(x, Eaves), new(x, Floor), Palette.Lacquer, 15);
            canvas.Line(new(x, Eaves), new(x, Floor), Wood.Lighter(0.15f), 10);
            canvas.DrawAt(x, Eaves, 1, () =>
            {
                Paper.PaintSheet(canvas, Shapes.ParseCached("M0,0 C50,36 170,36 220,0 L220,26 C170,84 50,84 0,26 Z"),
                    Leather.Lighter(0.15f), Leather.Darker(0.35f), 1.6f);
                canvas.Dot(0, 12, 14, Palette.Lacquer);
                canvas.Dot(0, 12, 11, Palette.Gold);
            });
        }
    }

    /// <summary>The table is low, but stands on a dais: otherwise the figures would hide it.</summary>
    static void PaintTable(SKCanvas canvas)
    {
        SKRect GetStrip(float top, float bottom) => new(Area.Left - 9, top, Area.Right + 9, bottom);

        using (var shade = Shapes.Box(GetStrip(Legs, Dais)))
            canvas.FillGradient(shade, Palette.Lacquer.Fade(0.8f), Palette.Lacquer.Fade(0.5f));
        for (var x = -355; x < Area.Right; x += 142)
            canvas.DrawAt(x, Legs, 1, () => Paper.PaintSheet(canvas, Shapes.ParseCached("M-26,0 L26,0 C12,8 10,30 16,54 L-16,54 C-10,30 -12,8 -26,0 Z"), Wood, Wood.Darker(0.5f)));
        using (var top = Shapes.Box(GetStrip(TableTop, TableEdge)))
            Paper.PaintSheet(canvas, top, Wood.Lighter(0.1f), Wood.Lighter(0.3f), 1.4f);
        using (var edge = Shapes.Box(GetStrip(TableEdge, Legs)))
        {
            canvas.FillGradient(edge, Wood, Wood.Darker(0.4f));
            canvas.DrawClipped(edge, () => canvas.DrawPattern(CutPattern.Meander, GetStrip(TableEdge + 16, Legs), 26, Palette.Gold.Fade(0.6f)));
            canvas.Stroke(edge, Palette.Gold.Fade(0.8f), 2.4f);
        }
        using var dais = Shapes.Box(GetStrip(Dais, Floor + 6));
        Paper.PaintSheet(canvas, dais, Wood.Darker(0.3f), Wood.Darker(0.6f), 1.4f);
    }
}
