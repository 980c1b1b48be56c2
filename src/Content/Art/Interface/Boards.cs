using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Interface;

/// <summary>The battle board seen from straight above: whoever draws it lays these on their quads.</summary>
public static class Boards
{
    public static IEnumerable<Painting> Pictures =>
    [
        new("cell", 200, 200, (canvas, box) => Cell(canvas, box, 0.12f)),
        new("cell-dark", 200, 200, (canvas, box) => Cell(canvas, box, 0.5f)),
        new("board", 400, 400, Table) { Slice = new(60) },
        Stand("stand-own", Palette.Vermilion, Palette.GoldLight), Stand("stand-other", Palette.Indigo, Palette.Silver),
        new("stand-shadow", 120, 60, (canvas, box) =>
        {
            using var shadow = Shapes.Oval(box.MidX, box.MidY, box.Width * 0.4f, box.Height * 0.3f);
            canvas.Soft(shadow, Palette.Lacquer.Fade(0.75f), 6);
        }),
    ];

    static void Cell(SKCanvas canvas, SKRect box, float depth)
    {
        using var cell = Shapes.Box(box);
        canvas.FillDown(cell, Palette.Parchment.Mix(Palette.ParchmentDeep, depth), Palette.Parchment.Mix(Palette.ParchmentDeep, depth * 0.6f));
        canvas.Mottle(cell, 0.3f, 1.4f);
        canvas.Inside(cell, () => canvas.Line(cell, Palette.Umber.Fade(0.42f), 10));
        using var motif = Shapes.Build(b => b.AddFlower(box.MidX, box.MidY, 30, 4));
        canvas.Line(motif, Palette.Umber.Fade(0.3f), 3.6f);
    }

    static void Table(SKCanvas canvas, SKRect box)
    {
        using var table = Shapes.Box(Lacquer.Shrink(box, 3), 8);
        canvas.FillDown(table, Palette.LacquerWarm, Palette.LacquerRed.Lighter(0.06f));
        canvas.Mottle(table, 0.3f);
        canvas.Line(table, Palette.Gold, 5);
        Lacquer.Corners(canvas, Lacquer.Shrink(box, 3), 50, Palette.Gold);
    }

    /// <summary>The round base of a figure, seen from the front.</summary>
    static Painting Stand(string name, SKColor cloth, SKColor metal) => new(name, 110, 56, (canvas, box) =>
    {
        var (x, y) = (box.MidX, box.MidY - 5);
        using var side = Shapes.Oval(x, y + 8, 50, 19);
        canvas.Fill(side, cloth.Darker(0.55f));
        using var top = Shapes.Oval(x, y, 50, 19);
        canvas.FillDown(top, cloth.Darker(0.1f), cloth.Lighter(0.18f));
        canvas.Line(top, metal, 3);
    });
}
