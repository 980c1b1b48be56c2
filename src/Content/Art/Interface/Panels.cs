using Morvesk.Content.Art.Basics;
using SkiaSharp;

namespace Morvesk.Content.Art.Interface;

/// <summary>Backgrounds for text, headings and list rows.</summary>
public static class Panels
{
    static readonly Borders Padding = new(8, 4, 8, 16);

    public static IEnumerable<Painting> Pictures =>
    [
        new("panel-parchment", 400, 300, (canvas, box) => Lacquer.PaintFramedParchment(canvas, Padding.Shrink(box), 11)) { Slice = new(50, 50, 50, 60) },
        new("panel-sheet", 400, 300, (canvas, box) => Lacquer.PaintParchment(canvas, box)) { Slice = new(12) },
        new("panel-lacquer", 400, 120, (canvas, box) => Lacquer.PaintBoard(canvas, Padding.Shrink(box))) { Slice = new(32, 28, 32, 38) },
        new("panel-red", 400, 84, (canvas, box) => Lacquer.PaintBoard(canvas, Padding.Shrink(box), 11, Palette.Vermilion.Darker(0.3f))) { Slice = new(32, 28, 32, 38) },
        new("panel-blue", 400, 84, (canvas, box) => Lacquer.PaintBoard(canvas, Padding.Shrink(box), 11, Palette.Indigo.Darker(0.35f))) { Slice = new(32, 28, 32, 38) },
        new("panel-inset", 400, 200, PaintInset) { Slice = new(16) },
        new("dialog", 596, 440, PaintDialog) { Slice = new(90, 80, 90, 90) },
        new("row", 600, 96, (canvas, box) => PaintRow(canvas, box, Palette.Bone, Palette.Parchment, Palette.Umber.Fade(0.7f))) { Slice = new(24) },
        new("row-selected", 600, 96, (canvas, box) => PaintRow(canvas, box, Palette.LampCore, Palette.GoldLight, Palette.Vermilion)) { Slice = new(24) },
        new("row-dark", 600, 96, (canvas, box) => PaintRow(canvas, box, Palette.LacquerRed, Palette.LacquerWarm, Palette.Gold.Fade(0.7f))) { Slice = new(24) },
        CreateMetalRow("row-gold", new(0xE8, 0xB0, 0x3C)), CreateMetalRow("row-silver", new(0xB4, 0xBE, 0xCA)),
        CreateMetalRow("row-bronze", new(0xC8, 0x84, 0x4C)),
        new("divider", 400, 12, PaintDivider) { Slice = new(24, 0, 24, 0) },
        new("tab", 200, 62, (canvas, box) => PaintTab(canvas, box, isSelected: false)) { Slice = new(24, 20, 24, 10) },
        new("tab-selected", 200, 62, (canvas, box) => PaintTab(canvas, box, isSelected: true)) { Slice = new(24, 20, 24, 10) },
        new("ribbon-red", 560, 100, (canvas, box) => PaintRibbon(canvas, box, Palette.Vermilion, Palette.GoldLight)) { Slice = new(50, 30, 50, 30) },
        new("ribbon-blue", 560, 100, (canvas, box) => PaintRibbon(canvas, box, Palette.Indigo, Palette.Silver)) { Slice = new(50, 30, 50, 30) },
        new("tooltip", 300, 100, PaintTooltip) { Slice = new(20, 20, 20, 30) },
        new("balloon", 300, 120, static (canvas, box) => PaintBalloon(canvas, box, box.Left + 32)) { Slice = new(70, 34, 40, 50) },
        new("balloon-middle", 560, 116, static (canvas, box) => PaintBalloon(canvas, box, box.MidX - 12)),
    ];

    /// <summary>A sunken dark background, for things laid out in rows.</summary>
    static void PaintInset(SKCanvas canvas, SKRect box)
    {
        using var outline = Shapes.Box(Lacquer.Shrink(box, 2), 9);
        canvas.FillGradient(outline, Palette.Lacquer.Fade(0.78f), Palette.LacquerWarm.Fade(0.62f));
        canvas.DrawClipped(outline, () =>
        {
            using var shade = outline.Moved(0, 1);
            canvas.Stroke(shade, Palette.Lacquer.Fade(0.6f), 9);
        });
        canvas.Stroke(outline, Palette.Gold.Fade(0.55f), 1.6f);
    }

    /// <summary>The sheet of a dialog; its heading reaches over the upper edge.</summary>
    static void PaintDialog(SKCanvas canvas, SKRect box)
    {
        var sheet = new Borders(8, 30, 8, 16).Shrink(box);
        Lacquer.PaintFramedParchment(canvas, sheet, 14);
        var width = MathF.Min(sheet.Width * 0.68f, 400);
        Lacquer.PaintBoard(canvas, SKRect.Create(sheet.MidX - width / 2, box.Top + 3, width, 62), 12, Palette.Vermilion.Darker(0.3f));
    }

    static Painting CreateMetalRow(string name, SKColor metal) =>
        new(name, 600, 96, (canvas, box) => PaintRow(canvas, box, metal.Lighter(0.5f), metal.Darker(0.16f), Palette.Gold.Darker(0.2f))) { Slice = new(24) };

    static void PaintRow(SKCanvas canvas, SKRect box, SKColor top, SKColor bottom, SKColor edge)
    {
        using var outline = Shapes.Plaque(new Borders(3, 2, 3, 5).Shrink(box), 8);
        using (var shade = outline.Moved(0, 2)) canvas.FillBlurred(shade, Palette.Shade.Fade(0.45f), 1.6f);
        canvas.FillGradient(outline, top, bottom);
        canvas.Mottle(outline, 0.16f, 1.1f);
        canvas.Stroke(outline, edge, 2);
    }

    static void PaintDivider(SKCanvas canvas, SKRect box)
    {
        var (y, end) = (box.MidY, box.Height * 0.45f);
        canvas.Line(new(box.Left + 14, y), new(box.Right - 14, y), Palette.Gold, 1.6f);
        foreach (var x in new[] { box.Left + 8, box.Right - 8 })
        {
            using var stud = Shapes.Polygon(new(x - end, y), new(x, y - end), new(x + end, y), new(x, y + end));
            canvas.Fill(stud, Palette.Gold);
        }
    }

    static void PaintTab(SKCanvas canvas, SKRect box, bool isSelected)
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
        if (isSelected) canvas.FillGradient(outline, Palette.LampCore, Palette.Parchment);
        else canvas.FillGradient(outline, Palette.LacquerRed.Lighter(0.1f), Palette.LacquerWarm);
        canvas.Mottle(outline, 0.15f, 0.9f);
        canvas.Stroke(outline, isSelected ? Palette.Gold : Palette.Gold.Fade(0.55f), 2.2f);
    }

    static void PaintRibbon(SKCanvas canvas, SKRect box, SKColor cloth, SKColor trim)
    {
        var band = new Borders(8, 5, 8, 14).Shrink(box);
        var cut = MathF.Min(24, band.Height * 0.3f);
        using var outline = Shapes.Polygon(new(band.Left, band.Top), new(band.Right, band.Top), new(band.Right - cut, band.MidY),
            new(band.Right, band.Bottom), new(band.Left, band.Bottom), new(band.Left + cut, band.MidY));
        using (var shade = outline.Moved(0, 4)) canvas.FillBlurred(shade, Palette.Shade.Fade(0.6f), 4);
        canvas.FillGradient(outline, cloth.Lighter(0.14f), cloth.Darker(0.1f), cloth.Darker(0.42f));
        canvas.Mottle(outline, 0.3f, 0.6f);
        canvas.Stroke(outline, trim, 3);
        foreach (var y in new[] { band.Top + 8, band.Bottom - 8 })
            canvas.Line(new(band.Left + cut + 12, y), new(band.Right - cut - 12, y), trim.Fade(0.6f), 1.4f);
    }

    static void PaintTooltip(SKCanvas canvas, SKRect box)
    {
        using var outline = Shapes.Box(new Borders(6, 3, 6, 10).Shrink(box), 10);
        using (var shade = outline.Moved(0, 3)) canvas.FillBlurred(shade, Palette.Shade.Fade(0.6f), 2.6f);
        canvas.FillGradient(outline, Palette.LacquerRed, Palette.LacquerWarm);
        canvas.Stroke(outline, Palette.GoldLight, 2);
    }

    /// <summary>The balloon for a figure's speech.</summary>
    /// <param name="tipX">Where the tail points.</param>
    static void PaintBalloon(SKCanvas canvas, SKRect box, float tipX)
    {
        var body = new Borders(6, 3, 6, 24).Shrink(box);
        using var outline = Shapes.Build(b =>
        {
            b.MoveTo(body.Left + 18, body.Top);
            b.LineTo(body.Right - 18, body.Top);
            b.QuadTo(body.Right, body.Top, body.Right, body.Top + 18);
            b.LineTo(body.Right, body.Bottom - 18);
            b.QuadTo(body.Right, body.Bottom, body.Right - 18, body.Bottom);
            b.LineTo(tipX + 30, body.Bottom);
            b.QuadTo(tipX + 18, body.Bottom + 16, tipX, body.Bottom + 18);
            b.QuadTo(tipX + 8, body.Bottom + 8, tipX + 6, body.Bottom);
            b.LineTo(body.Left + 18, body.Bottom);
            b.QuadTo(body.Left, body.Bottom, body.Left, body.Bottom - 18);
            b.LineTo(body.Left, body.Top + 18);
            b.QuadTo(body.Left, body.Top, body.Left + 18, body.Top);
            b.Close();
        });
        using (var shade = outline.Moved(0, 3)) canvas.FillBlurred(shade, Palette.Shade.Fade(0.5f), 2.2f);
        canvas.FillGradient(outline, Palette.LampCore, Palette.Parchment);
        canvas.Mottle(outline, 0.14f);
        canvas.Stroke(outline, Palette.Ink, 2.6f);
    }
}
