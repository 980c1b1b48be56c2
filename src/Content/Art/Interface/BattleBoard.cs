using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Interface;

/// <summary>The battle board seen from straight above: these pictures are laid on its quads.</summary>
public static class BattleBoard
{
    /// <summary>The width of a cell in the usual window.</summary>
    const float CellSize = 120;

    /// <summary>The transparent edges of a cell and of the table, a pixel wide in the usual window. Without them, slanted quads look jagged.</summary>
    internal const float CellMargin = 2.5f, TableMargin = 1.5f;

    public static IEnumerable<Painting> Pictures =>
    [
        new("cell", 200, 200, (canvas, box) => PaintCell(canvas, box, 0.12f)),
        new("cell-dark", 200, 200, (canvas, box) => PaintCell(canvas, box, 0.5f)),
        CreateTable("frame_54", 4), CreateTable("frame_55", 5), CreateTable("frame_56", 6),
        // Their names are swapped: the player is always red, and the opponent blue.
        CreateHomeRow("bounceblue", Palette.Vermilion, isOwn: true), CreateHomeRow("bouncered", Palette.Indigo.Lighter(0.2f), isOwn: false),
        new("stand-shadow", 120, 60, (canvas, box) =>
        {
            using var shadow = Shapes.Oval(box.MidX, box.MidY, box.Width * 0.4f, box.Height * 0.3f);
            canvas.FillBlurred(shadow, Palette.Lacquer.Fade(0.75f), 6);
        }),
    ];

    static void PaintCell(SKCanvas canvas, SKRect box, float darkness)
    {
        using var cell = Shapes.Box(Lacquer.Shrink(box, CellMargin));
        canvas.FillGradient(cell, Palette.Parchment.Mix(Palette.ParchmentDeep, darkness), Palette.Parchment.Mix(Palette.ParchmentDeep, darkness * 0.6f));
        canvas.Mottle(cell, 0.3f, 1.4f);
        canvas.DrawClipped(cell, () => canvas.Stroke(cell, Palette.Umber.Fade(0.42f), 10));
        using var motif = Shapes.Build(b => b.AddFlower(box.MidX, box.MidY, 30, 4));
        canvas.Stroke(motif, Palette.Umber.Fade(0.3f), 3.6f);
    }

    /// <summary>The table below five columns of cells. It reaches 0.15 of a cell beyond them on each side.</summary>
    static Painting CreateTable(string name, int rows) => new(name, 5.3f * CellSize, (rows + 0.3f) * CellSize, (canvas, box) =>
    {
        using var table = Shapes.Box(Lacquer.Shrink(box, TableMargin + 2), 3);
        canvas.FillGradient(table, Palette.LacquerWarm, Palette.LacquerRed.Lighter(0.06f));
        canvas.Mottle(table, 0.3f);
        canvas.Stroke(table, Palette.Lacquer, 4);
        using var edge = Shapes.Box(Lacquer.Shrink(box, TableMargin + 3), 3);
        canvas.Stroke(edge, Palette.Gold, 3);
        using var bed = Shapes.Box(Lacquer.Shrink(box, 0.13f * CellSize));
        canvas.Stroke(bed, Palette.Lacquer.Fade(0.6f), 3);
    });

    /// <summary>A border along the outer edge of a cell in the first or last row.</summary>
    static Painting CreateHomeRow(string name, SKColor colour, bool isOwn) => new(name, 200, 200, (canvas, box) =>
    {
        using var cell = Shapes.Box(Lacquer.Shrink(box, 3));
        canvas.FillGradient(cell, colour.Fade(isOwn ? 0 : 0.3f), colour.Fade(0.08f), colour.Fade(isOwn ? 0.3f : 0));
        var band = SKRect.Create(box.Left + 3, isOwn ? box.Bottom - 33 : box.Top + 3, box.Width - 6, 30);
        using var edge = Shapes.Box(band);
        canvas.Fill(edge, colour.Fade(0.4f));
        Lacquer.PaintKeyBand(canvas, band, colour.Darker(0.25f).Fade(0.75f));
        var line = isOwn ? band.Top : band.Bottom;
        canvas.Line(new(band.Left, line), new(band.Right, line), colour.Darker(0.1f).Fade(0.7f), 3);
    });
}
