using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Cards;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Interface;

/// <summary>Frames with an open middle, for cards, faces and pictures.</summary>
public static class Frames
{
    static readonly SKColor WallLight = new(0xE2, 0xB0, 0x74);

    public static IEnumerable<Painting> Pictures =>
    [
        new("card-frame-leader", 300, 400, (canvas, box) => CardFrame.Paint(canvas, GetCardArea(box), Rarity.Epic, isLeader: true)),
        new("card-shelf", 640, 250, PaintShelf) { Slice = new(0, 0, 0, 52) },
        new("card-slot", 150, 200, PaintSlot) { Slice = new(26) },
        new("card-name", 200, 48, PaintNamePlate) { Slice = new(20, 0, 20, 0) },
        new("frame-picture", 296, 152, PaintPictureFrame) { Slice = new(28, 28, 28, 32) },
    ];

    /// <summary>The area of the card in its picture: crest and shadow reach beyond its edge.</summary>
    public static SKRect GetCardArea(SKRect box) => new Borders(box.Width * 0.02f, box.Height * 0.035f, box.Width * 0.02f, box.Height * 0.005f).Shrink(box);

    /// <summary>The area of a card's back. Small and slanted in the opponent's hand, it would look jagged without a transparent edge.</summary>
    public static SKRect GetCardBackArea(SKRect box) => new Borders(0, 0, 0, box.Height * 0.01f).Shrink(GetCardArea(box));

    /// <summary>A lit wall, and the board on which a row of cards stands: 38 high, at the lower edge.</summary>
    static void PaintShelf(SKCanvas canvas, SKRect box)
    {
        var top = box.Bottom - 38;
        using var wall = Shapes.Box(box);
        canvas.FillRadialGradient(wall, new(box.MidX, top - 100), 400, WallLight, WallLight.Mix(Palette.Umber, 0.42f), Palette.Umber.Darker(0.36f));
        canvas.Mottle(wall, 0.16f, 1.8f);
        canvas.DrawPattern(CutPattern.Lattice, box, 80, Palette.LampCore.Fade(0.05f));
        using (var shade = Shapes.Box(new(box.Left, box.Top, box.Right, box.Top + 30)))
            canvas.FillGradient(shade, Palette.Shade.Fade(0.66f), Palette.Shade.Fade(0));
        using var board = Shapes.Box(new(box.Left, top, box.Right, box.Bottom));
        canvas.FillGradient(board, Palette.LacquerRed.Lighter(0.24f), Palette.LacquerRed, Palette.LacquerWarm);
        canvas.Mottle(board, 0.3f, 0.7f);
        canvas.Line(new(box.Left, top), new(box.Right, top), Palette.Gold, 2.4f);
        canvas.Line(new(box.Left, box.Bottom - 1), new(box.Right, box.Bottom - 1), Palette.Gold.Fade(0.7f), 1.6f);
    }

    /// <summary>An empty place for a card.</summary>
    static void PaintSlot(SKCanvas canvas, SKRect box)
    {
        using var outline = Shapes.Box(Lacquer.Shrink(box, 4), 8);
        canvas.Fill(outline, Palette.Lacquer.Fade(0.38f));
        canvas.Stroke(outline, Palette.Gold.Fade(0.5f), 2);
        using var inner = Shapes.Plaque(Lacquer.Shrink(box, 12), 8);
        canvas.Stroke(inner, Palette.Gold.Fade(0.28f), 1.6f);
    }

    static void PaintNamePlate(SKCanvas canvas, SKRect box)
    {
        using var outline = Shapes.Plaque(Lacquer.Shrink(box, 3), 8);
        canvas.Stroke(outline, Palette.Ink, 5);
        canvas.FillGradient(outline, Palette.LampCore, Palette.Parchment, Palette.ParchmentDeep);
        canvas.Stroke(outline, Palette.Gold, 2);
    }

    public static void PaintRing(SKCanvas canvas, SKRect box, SKColor side, SKColor metal)
    {
        var radius = box.Width * 0.42f;
        using var disc = Shapes.Circle(box.MidX, box.MidY, radius);
        canvas.Stroke(disc, Palette.Ink, radius * 0.3f);
        canvas.Stroke(disc, side, radius * 0.2f);
        using var inner = Shapes.Circle(box.MidX, box.MidY, radius * 0.89f);
        using var outer = Shapes.Circle(box.MidX, box.MidY, radius * 1.1f);
        canvas.Stroke(inner, metal, radius * 0.05f);
        canvas.Stroke(outer, metal, radius * 0.05f);
    }

    /// <summary>The gold frame of a large picture button.</summary>
    static void PaintPictureFrame(SKCanvas canvas, SKRect box)
    {
        var edge = new Borders(8, 6, 8, 12).Shrink(box);
        using var outline = Shapes.Plaque(edge, 12);
        using var corners = Shapes.Box(Lacquer.Shrink(edge, -4), 3);
        canvas.Save();
        canvas.ClipPath(outline, SKClipOperation.Difference, true);
        using (var shade = corners.Moved(0, 3)) canvas.FillBlurred(shade, Palette.Shade.Fade(0.7f), 4);
        canvas.Fill(corners, Palette.Lacquer); // the corners of the picture would stick out there
        canvas.Restore();
        canvas.Stroke(outline, Palette.Lacquer, 8);
        canvas.Stroke(outline, Palette.Gold, 3);
    }
}
