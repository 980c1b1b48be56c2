using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Cards;
using Morvesk.Content.Art.Interface;
using SkiaSharp;

namespace Morvesk.Content.Art.Scenery;

/// <summary>Pictures before a battle: the lamp that shows the opponents, the two halves on which leaders face each other, the boards.</summary>
public static class BattleSetupPictures
{
    const int ClanCount = 8;

    static readonly SKColor Dark = new(0x5E, 0x1E, 0x10);

    /// <summary>The line between the two halves, in a picture of 572 × 434.</summary>
    static readonly SKPoint[] DividingLine = [new(316, 0), new(266, 114), new(310, 154), new(252, 304), new(292, 334), new(256, 434)];

    public static IEnumerable<Painting> Pictures =>
    [
        new("ground-lamp", 852, 1386, PaintLamp),
        .. Enumerable.Range(0, ClanCount + 1).Select(clan => new Painting($"glyph-clan-{clan}", 460, 460, (canvas, box) =>
            canvas.Write(ClanStyle.ForClan(clan).Emblem, box.MidX, box.Top + 385, 420, Palette.Vermilion.Fade(0.17f), SKTextAlign.Center)) { ScalesUniformly = true }),
        new("duel-own", 572, 434, (canvas, box) => PaintHalf(canvas, box, isOwn: true)),
        new("duel-other", 572, 434, (canvas, box) => PaintHalf(canvas, box, isOwn: false)),
        CreateBoard("field-small", 4), CreateBoard("field-medium", 5), CreateBoard("field-large", 6),
    ];

    /// <summary>A circle of light with a stage floor; beyond it all is dark.</summary>
    static void PaintLamp(SKCanvas canvas, SKRect box)
    {
        var lamp = new SKPoint(box.MidX, box.Top + 480);
        LampScreen.Paint(canvas, box, lamp, 0.42f);
        using (var light = Shapes.Circle(lamp.X, lamp.Y, 400))
            canvas.FillRadialGradient(light, lamp, 400, Palette.LampCore, Palette.LampCore.Fade(0.8f), new SKColor(0xFF, 0xD0, 0x78).Fade(0.4f), new SKColor(0xFF, 0xB0, 0x50).Fade(0));
        using (var rays = Shapes.Star(lamp.X, lamp.Y, 900, 70, 15))
            canvas.FillRadialGradient(rays, lamp, 620, Palette.LampCore, new SKColor(0xFF, 0xC8, 0x68).Fade(0.75f), new SKColor(0xFF, 0xB0, 0x50).Fade(0));
        Grounds.PaintBoards(canvas, new(box.Left, box.Top + 742, box.Right, box.Bottom));
        using (var dusk = Shapes.Box(box))
            canvas.FillRadialGradient(dusk, new(lamp.X, lamp.Y + 20), 640, Dark.Fade(0), Dark.Fade(0), Dark.Fade(0.34f), Dark.Fade(0.8f));
        using (var pool = Shapes.Oval(lamp.X, box.Top + 770, 230, 26)) canvas.FillBlurred(pool, new SKColor(0xFF, 0xC0, 0x60).Fade(0.6f), 16);
        Grounds.DarkenBottom(canvas, box, 0.6f, 0.8f);
    }

    static void PaintHalf(SKCanvas canvas, SKRect box, bool isOwn)
    {
        var side = isOwn ? box.Left : box.Right;
        using var half = Shapes.Polygon([new(side, box.Top), .. DividingLine, new(side, box.Bottom)]);
        if (isOwn)
            canvas.FillRadialGradient(half, new(136, 184), 330, new(0xFF, 0xD0, 0x80), new(0xE8, 0x6A, 0x30),
                Palette.Vermilion.Darker(0.2f), Palette.LacquerRed);
        else
            canvas.FillRadialGradient(half, new(436, 184), 330, new(0xD8, 0xE4, 0xEC), new(0x6A, 0x8C, 0xB8), Palette.Indigo, Palette.Indigo.Darker(0.5f));
        canvas.Mottle(half, 0.16f);
        foreach (var (width, colour) in new[] { (12f, Palette.Ink), (6f, Palette.GoldLight), (2f, Palette.LampCore) })
        {
            for (var i = 1; i < DividingLine.Length; i++)
                canvas.Line(DividingLine[i - 1], DividingLine[i], colour, width);
        }
    }

    /// <summary>A battle board from above, with the rows where the two sides begin.</summary>
    static Painting CreateBoard(string name, int rows) => new(name, 132, 154, (canvas, box) =>
    {
        const int columns = 5;
        const float size = 22;
        var board = SKRect.Create(box.MidX - columns * size / 2, box.MidY - rows * size / 2, columns * size, rows * size);
        using (var table = Shapes.Box(Lacquer.Shrink(board, -7), 5))
        {
            using (var shade = table.Moved(0, 3)) canvas.FillBlurred(shade, Palette.Shade.Fade(0.6f), 3);
            canvas.Fill(table, Palette.LacquerRed);
            canvas.Stroke(table, Palette.Gold, 2.6f);
        }
        for (var i = 0; i < columns * rows; i++)
        {
            var row = i / columns;
            using var cell = Shapes.Box(SKRect.Create(board.Left + i % columns * size + 1.2f, board.Top + row * size + 1.2f, size - 2.4f, size - 2.4f), 2);
            canvas.Fill(cell, row == 0 ? Palette.Indigo.Lighter(0.25f) : row == rows - 1 ? Palette.Vermilion.Lighter(0.1f) : Palette.Parchment);
        }
    }) { ScalesUniformly = true };
}
