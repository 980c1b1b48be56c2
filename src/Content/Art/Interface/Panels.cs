using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Interface;

/// <summary>Backgrounds for text, headings and list rows.</summary>
public static class Panels
{
    static readonly Borders Room = new(8, 4, 8, 16);

    public static IEnumerable<Painting> Pictures =>
    [
        new("panel-parchment", 400, 300, (canvas, box) => Lacquer.Panel(canvas, Room.Inside(box), 11)) { Slice = new(50, 50, 50, 60) },
        new("panel-sheet", 400, 300, (canvas, box) => Lacquer.Sheet(canvas, box)) { Slice = new(12) },
        new("panel-lacquer", 400, 120, (canvas, box) => Lacquer.Board(canvas, Room.Inside(box))) { Slice = new(32, 28, 32, 38) },
        new("panel-red", 400, 84, (canvas, box) => Lacquer.Board(canvas, Room.Inside(box), 11, Palette.Vermilion.Darker(0.3f))) { Slice = new(32, 28, 32, 38) },
        new("panel-blue", 400, 84, (canvas, box) => Lacquer.Board(canvas, Room.Inside(box), 11, Palette.Indigo.Darker(0.35f))) { Slice = new(32, 28, 32, 38) },
        new("panel-inset", 400, 200, Inset) { Slice = new(16) },
        new("dialog", 596, 440, Dialog) { Slice = new(90, 80, 90, 90) },
        new("row", 600, 96, (canvas, box) => Row(canvas, box, Palette.Bone, Palette.Parchment, Palette.Umber.Fade(0.7f))) { Slice = new(24) },
        new("row-selected", 600, 96, (canvas, box) => Row(canvas, box, Palette.LampCore, Palette.GoldLight, Palette.Vermilion)) { Slice = new(24) },
        new("row-dark", 600, 96, (canvas, box) => Row(canvas, box, Palette.LacquerRed, Palette.LacquerWarm, Palette.Gold.Fade(0.7f))) { Slice = new(24) },
        Metal("row-gold", new(0xE8, 0xB0, 0x3C)), Metal("row-silver", new(0xB4, 0xBE, 0xCA)), Metal("row-bronze", new(0xC8, 0x84, 0x4C)),
        new("divider", 400, 12, Divider) { Slice = new(24, 0, 24, 0) },
        new("tab", 200, 62, (canvas, box) => Tab(canvas, box, isSelected: false)) { Slice = new(24, 20, 24, 10) },
        new("tab-selected", 200, 62, (canvas, box) => Tab(canvas, box, isSelected: true)) { Slice = new(24, 20, 24, 10) },
        new("ribbon-red", 560, 100, (canvas, box) => Ribbon(canvas, box, Palette.Vermilion, Palette.GoldLight)) { Slice = new(50, 30, 50, 30) },
        new("ribbon-blue", 560, 100, (canvas, box) => Ribbon(canvas, box, Palette.Indigo, Palette.Silver)) { Slice = new(50, 30, 50, 30) },
        new("tooltip", 300, 100, Tooltip) { Slice = new(20, 20, 20, 30) },
        new("balloon", 300, 120, static (canvas, box) => Balloon(canvas, box, box.Left + 32)) { Slice = new(70, 34, 40, 50) },
        new("balloon-middle", 560, 116, static (canvas, box) => Balloon(canvas, box, box.MidX - 12)),
    ];

    /// <summary>A sunken dark background, for things laid out in rows.</summary>
    static void Inset(SKCanvas canvas, SKRect box)
    {
        using var outline = Shapes.Box(Lacquer.Shrink(box, 2), 9);
        canvas.FillDown(outline, Palette.Lacquer.Fade(0.78f), Palette.LacquerWarm.Fade(0.62f));
        canvas.Inside(outline, () =>
        {
            using var shade = outline.Moved(0, 1);
            canvas.Line(shade, Palette.Lacquer.Fade(0.6f), 9);
        });
        canvas.Line(outline, Palette.Gold.Fade(0.55f), 1.6f);
    }

    /// <summary>The sheet of a dialog; its heading reaches over the upper edge.</summary>
    static void Dialog(SKCanvas canvas, SKRect box)
    {
        var sheet = new Borders(8, 30, 8, 16).Inside(box);
        Lacquer.Panel(canvas, sheet, 14);
        var width = MathF.Min(sheet.Width * 0.68f, 400);
        Lacquer.Board(canvas, SKRect.Create(sheet.MidX - width / 2, box.Top + 3, width, 62), 12, Palette.Vermilion.Darker(0.3f));
    }

    static Painting Metal(string name, SKColor metal) =>
        new(name, 600, 96, (canvas, box) => Row(canvas, box, metal.Lighter(0.5f), metal.Darker(0.16f), Palette.Gold.Darker(0.2f))) { Slice = new(24) };

    static void Row(SKCanvas canvas, SKRect box, SKColor top, SKColor bottom, SKColor edge)
    {
        using var outline = Shapes.Plaque(new Borders(3, 2, 3, 5).Inside(box), 8);
        using (var shade = outline.Moved(0, 2)) canvas.Soft(shade, Palette.Shade.Fade(0.45f), 1.6f);
        canvas.FillDown(outline, top, bottom);
        canvas.Mottle(outline, 0.16f, 1.1f);
        canvas.Line(outline, edge, 2);
    }

    static void Divider(SKCanvas canvas, SKRect box)
    {
        var (y, end) = (box.MidY, box.Height * 0.45f);
        canvas.Line(new(box.Left + 14, y), new(box.Right - 14, y), Palette.Gold, 1.6f);
        foreach (var x in new[] { box.Left + 8, box.Right - 8 })
        {
            using var stud = Shapes.Polygon(new(x - end, y), new(x, y - end), new(x + end, y), new(x, y + end));
            canvas.Fill(stud, Palette.Gold);
        }
    }

    static void Tab(SKCanvas canvas, SKRect box, bool isSelected)
    {
        var tab = new SKRect(box.Left + 2, box.Top + (isSelected ? 2 : 8), box.Right - 2, box.Bottom + 2);
        using var outline = Shapes.Build(b =>
        {
            b.MoveTo(tab.Left, tab.Bottom);
            b.LineTo(tab.Left, tab.Top + 12);
            b.QuadTo(tab.Left + 12, tab.Top + 12, tab.Left + 12, tab.Top);
            b.LineTo(tab.Right - 12, tab.Top);
            b.QuadTo(tab.Right - 12, tab.Top + 12, tab.Right, tab.Top + 12);
            b.LineTo(tab.Right, tab.Bottom);
            b.Close();
        });
        if (isSelected) canvas.FillDown(outline, Palette.LampCore, Palette.Parchment);
        else canvas.FillDown(outline, Palette.LacquerRed.Lighter(0.1f), Palette.LacquerWarm);
        canvas.Mottle(outline, 0.15f, 0.9f);
        canvas.Line(outline, isSelected ? Palette.Gold : Palette.Gold.Fade(0.55f), 2.2f);
    }

    static void Ribbon(SKCanvas canvas, SKRect box, SKColor cloth, SKColor trim)
    {
        var band = new Borders(8, 5, 8, 14).Inside(box);
        var cut = MathF.Min(24, band.Height * 0.3f);
        using var outline = Shapes.Polygon(new(band.Left, band.Top), new(band.Right, band.Top), new(band.Right - cut, band.MidY),
            new(band.Right, band.Bottom), new(band.Left, band.Bottom), new(band.Left + cut, band.MidY));
        using (var shade = outline.Moved(0, 4)) canvas.Soft(shade, Palette.Shade.Fade(0.6f), 4);
        canvas.FillDown(outline, cloth.Lighter(0.14f), cloth.Darker(0.1f), cloth.Darker(0.42f));
        canvas.Mottle(outline, 0.3f, 0.6f);
        canvas.Line(outline, trim, 3);
        foreach (var y in new[] { band.Top + 8, band.Bottom - 8 })
            canvas.Line(new(band.Left + cut + 12, y), new(band.Right - cut - 12, y), trim.Fade(0.6f), 1.4f);
    }

    static void Tooltip(SKCanvas canvas, SKRect box)
    {
        using var outline = Shapes.Box(new Borders(6, 3, 6, 10).Inside(box), 10);
        using (var shade = outline.Moved(0, 3)) canvas.Soft(shade, Palette.Shade.Fade(0.6f), 2.6f);
        canvas.FillDown(outline, Palette.LacquerRed, Palette.LacquerWarm);
        canvas.Line(outline, Palette.GoldLight, 2);
    }

    /// <summary>The balloon for a figure's speech.</summary>
    /// <param name="tip">Where the tail points.</param>
    static void Balloon(SKCanvas canvas, SKRect box, float tip)
    {
        var bag = new Borders(6, 3, 6, 24).Inside(box);
        using var outline = Shapes.Build(b =>
        {
            b.MoveTo(bag.Left + 18, bag.Top);
            b.LineTo(bag.Right - 18, bag.Top);
            b.QuadTo(bag.Right, bag.Top, bag.Right, bag.Top + 18);
            b.LineTo(bag.Right, bag.Bottom - 18);
            b.QuadTo(bag.Right, bag.Bottom, bag.Right - 18, bag.Bottom);
            b.LineTo(tip + 30, bag.Bottom);
            b.QuadTo(tip + 18, bag.Bottom + 16, tip, bag.Bottom + 18);
            b.QuadTo(tip + 8, bag.Bottom + 8, tip + 6, bag.Bottom);
            b.LineTo(bag.Left + 18, bag.Bottom);
            b.QuadTo(bag.Left, bag.Bottom, bag.Left, bag.Bottom - 18);
            b.LineTo(bag.Left, bag.Top + 18);
            b.QuadTo(bag.Left, bag.Top, bag.Left + 18, bag.Top);
            b.Close();
        });
        using (var shade = outline.Moved(0, 3)) canvas.Soft(shade, Palette.Shade.Fade(0.5f), 2.2f);
        canvas.FillDown(outline, Palette.LampCore, Palette.Parchment);
        canvas.Mottle(outline, 0.14f);
        canvas.Line(outline, Palette.Ink, 2.6f);
    }
}
