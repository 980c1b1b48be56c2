using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>The tent for feasts in the stories: full of lamps, with a table from one end to the other. The origin is the middle of the upper edge.</summary>
static class FeastTent
{
    const float Eaves = 296, TableTop = 606, TableEdge = 650, Legs = 682, Dais = 734, Floor = 850;

    /// <summary>Distance between two poles.</summary>
    const float Bay = 220;

    static readonly SKRect Room = new(-426, 0, 426, 1386);

    static readonly SKColor Cloth = new(0x32, 0x68, 0x5C), Leather = new(0xB4, 0x74, 0x3C), Wood = new(0x8A, 0x3C, 0x24);

    /// <summary>
    /// The dishes between the people show that they eat here: three people leave gaps 100 to the left and right of the middle, two leave the
    /// middle and both ends. The nearer dishes come later.
    /// </summary>
    static readonly (Action<SKCanvas> Dish, float X, float Foot)[] Meal =
    [
        (Dishes.Jar, -400, 622), (Dishes.Fruit, -305, 622), (Dishes.Bird, -206, 626), (Dishes.Rice, -114, 628), (Dishes.Dumplings, 2, 624),
        (Dishes.Shoulder, 91, 626), (Dishes.Fruit, 205, 622), (Dishes.Rice, 288, 628), (Dishes.Bird, 390, 626),
        (Dishes.Cup, -352, 642), (Dishes.Cup, -256, 642), (Dishes.Cup, -50, 642), (Dishes.Cup, 152, 642), (Dishes.Cup, 344, 642),
        (Dishes.Jar, -330, 862), (Dishes.Cauldron, -220, 862), (Dishes.Jar, -110, 862), (Dishes.Cauldron, 0, 862), (Dishes.Jar, 110, 862),
        (Dishes.Cauldron, 220, 862), (Dishes.Jar, 330, 862),
    ];

    public static IEnumerable<Painting> Pictures =>
        [new("ground-feast", Room.Width, Room.Height, static (canvas, box) => canvas.At(box.MidX, box.Top, 1, () => Paint(canvas)))];

    static void Paint(SKCanvas canvas)
    {
        Roof(canvas);
        Walls(canvas);
        Grounds.Earth(canvas, Room with { Top = Floor - 10 }, new(0x6A, 0x3A, 0x2A), Palette.Lacquer, new(14));
        Table(canvas);
        foreach (var (dish, x, foot) in Meal)
            canvas.At(x, foot, 1, () => dish(canvas));
        for (var x = -1.5f * Bay; x < Room.Right; x += Bay)
            Stage.Lantern(canvas, x, Eaves - 14, 0.9f);
        Grounds.Dusk(canvas, Room, 0.6f, 0.85f);
    }

    /// <summary>The tent's hides run up to the ridge.</summary>
    static void Roof(SKCanvas canvas)
    {
        using var hides = Shapes.Box(Room with { Bottom = Eaves + 40 });
        canvas.FillDown(hides, Leather.Darker(0.8f), Leather.Darker(0.5f), Leather);
        for (var i = -6; i <= 6; i++)
            canvas.Line(new(i * Bay / 6, 0), new(i * Bay / 3, Eaves + 40), Palette.Lacquer.Fade(0.35f), 5);
    }

    /// <summary>The light of the lamps lies on the cloth.</summary>
    static void Walls(SKCanvas canvas)
    {
        var wall = Room with { Top = Eaves + 28, Bottom = Floor };
        using var cloth = Shapes.Box(wall);
        canvas.FillDown(cloth, Cloth.Mix(Palette.Gold, 0.5f), Cloth.Mix(Palette.Gold, 0.16f), Cloth.Darker(0.3f), Cloth.Darker(0.5f));
        canvas.Inside(cloth, () => canvas.Cut(CutPattern.Clouds, wall, 55, Palette.GoldLight.Fade(0.14f)));
        for (var x = -2 * Bay; x < Room.Right; x += Bay)
        {
            var seam = x + Bay / 2;
            canvas.Line(new(seam, wall.Top), new(seam, Floor), Palette.Lacquer.Fade(0.3f), 7);
            canvas.Line(new(seam + 7, wall.Top), new(seam + 7, Floor), Palette.GoldLight.Fade(0.4f), 3);
            canvas.Line(new(x, Eaves), new(x, Floor), Palette.Lacquer, 15);
            canvas.Line(new(x, Eaves), new(x, Floor), Wood.Lighter(0.15f), 10);
            canvas.At(x, Eaves, 1, () =>
            {
                Paper.Sheet(canvas, Shapes.Of("M0,0 C50,36 170,36 220,0 L220,26 C170,84 50,84 0,26 Z"), Leather.Lighter(0.15f), Leather.Darker(0.35f), 1.6f);
                canvas.Dot(0, 12, 14, Palette.Lacquer);
                canvas.Dot(0, 12, 11, Palette.Gold);
            });
        }
    }

    /// <summary>The table is low, but stands on a dais: otherwise the figures would hide it.</summary>
    static void Table(SKCanvas canvas)
    {
        SKRect Board(float top, float bottom) => new(Room.Left - 9, top, Room.Right + 9, bottom);

        using (var shade = Shapes.Box(Board(Legs, Dais)))
            canvas.FillDown(shade, Palette.Lacquer.Fade(0.8f), Palette.Lacquer.Fade(0.5f));
        for (var x = -355; x < Room.Right; x += 142)
            canvas.At(x, Legs, 1, () => Paper.Sheet(canvas, Shapes.Of("M-26,0 L26,0 C12,8 10,30 16,54 L-16,54 C-10,30 -12,8 -26,0 Z"), Wood, Wood.Darker(0.5f)));
        using (var top = Shapes.Box(Board(TableTop, TableEdge)))
            Paper.Sheet(canvas, top, Wood.Lighter(0.1f), Wood.Lighter(0.3f), 1.4f);
        using (var edge = Shapes.Box(Board(TableEdge, Legs)))
        {
            canvas.FillDown(edge, Wood, Wood.Darker(0.4f));
            canvas.Inside(edge, () => canvas.Cut(CutPattern.Meander, Board(TableEdge + 16, Legs), 26, Palette.Gold.Fade(0.6f)));
            canvas.Line(edge, Palette.Gold.Fade(0.8f), 2.4f);
        }
        using var dais = Shapes.Box(Board(Dais, Floor + 6));
        Paper.Sheet(canvas, dais, Wood.Darker(0.3f), Wood.Darker(0.6f), 1.4f);
    }
}
